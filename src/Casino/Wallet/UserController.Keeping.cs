/*
 * Holds what the wallet remembers between runs and restores the chips from the last save.
 * GetInstance passes Init to Run.Current, and Init fills the fields from MyPlayerDataSaver; later
 * the getters answer from those fields, while the setters of stored values update field and store
 * together. LoadChips sets Money, _bankRoll and _currentSessionMoney, on which the booking of
 * stakes and payouts then works. Best and worst hands have no fields and are compared with the
 * store directly.
 */
using System.Globalization;

namespace Casino.Wallet;

// What the wallet remembers beside the chips.
public sealed partial class UserController
{
    readonly decimal[] _lastBets = new decimal[10];
    int _lastBetPaiGow;
    int _timeRefillMoneyFree;
    decimal _chipFromFreeBankroll;
    string _customCardBackName = "";
    string _userID = "";

    public decimal LastBet { get => GetLastBet(0); set => SetLastBet(0, value); }

    public decimal LastBet1 { get => GetLastBet(1); set => SetLastBet(1, value); }

    public decimal LastBet2 { get => GetLastBet(2); set => SetLastBet(2, value); }

    public decimal LastBet3 { get => GetLastBet(3); set => SetLastBet(3, value); }

    public decimal LastBet4 { get => GetLastBet(4); set => SetLastBet(4, value); }

    public decimal LastBet5 { get => GetLastBet(5); set => SetLastBet(5, value); }

    public decimal LastBet6 { get => GetLastBet(6); set => SetLastBet(6, value); }

    public decimal LastBet7 { get => GetLastBet(7); set => SetLastBet(7, value); }

    public decimal LastBet8 { get => GetLastBet(8); set => SetLastBet(8, value); }

    public decimal LastBet9 { get => GetLastBet(9); set => SetLastBet(9, value); }

    public int LastBetPaiGow
    {
        get => _lastBetPaiGow;
        set => MyPlayerDataSaver.SetInt(PlayerPrefKey.UserLastBetPaiGow, _lastBetPaiGow = value);
    }

    /// <summary>Free refills left today.</summary>
    public int TimeRefillMoney
    {
        get => _timeRefillMoneyFree;
        set => MyPlayerDataSaver.SetInt(PlayerPrefKey.UserRefillMoneyCount, _timeRefillMoneyFree = value);
    }

    /// <summary>Chips received for watching ads in this run; a rise tells the player.</summary>
    public decimal ChipFromFreeBankroll
    {
        get => _chipFromFreeBankroll;
        set
        {
            // The field takes the new value before the check, so a fall is kept silently. Going
            // from 500 to 700 announces 200.
            decimal received = value - _chipFromFreeBankroll;
            _chipFromFreeBankroll = value;
            if (received <= 0) return;
            DialogManager.Show($"You have received {Utility.ConvertMoneyNormal(received)} chip", GameSetting.DEFAULT_TIME_AUTO_HIDE_DIALOG,
                null, false, null, GameSetting.DefaultDialogItemFontSize);
        }
    }

    public string CustomCardBackName
    {
        get => _customCardBackName;
        set => MyPlayerDataSaver.SetString(PlayerPrefKey.CustomCardBackName, _customCardBackName = value);
    }

    public string UserID
    {
        get => _userID;
        set => MyPlayerDataSaver.SetString(PlayerPrefKey.UserID, _userID = value);
    }

    /// <summary>The last bet of a spot, counted from 0; where there was none, the usual one.</summary>
    public decimal GetLastBet(int spot) => _lastBets[spot] > 0 ? _lastBets[spot] : GameSetting.DEFAULT_BET_MONEY;

    /// <summary>
    /// A negative bet is kept as 1. Zero is kept as 0, which GetLastBet then answers with the
    /// default bet.
    /// </summary>
    public void SetLastBet(int spot, decimal value) => MyPlayerDataSaver.SetDecimal(LastBetKey(spot), _lastBets[spot] = value < 0 ? 1 : value);

    public bool IsLoggedIn() => UserID != "";

    /// <summary>
    /// Adds to the field directly, past the property's setter, so no dialog appears.
    /// </summary>
    public void IncChipFromFreeBankroll(decimal value) => _chipFromFreeBankroll += value;

    public void RechargeRefillMoney() => TimeRefillMoney = GameSetting.DEFAULT_REFILL_TIME;

    public bool DidPlayOtherGame() => MyPlayerDataSaver.GetInt(PlayerPrefKey.DidPlayOtherGame, 0) == 1;

    public void SetDidPlayOtherGame() => MyPlayerDataSaver.SetInt(PlayerPrefKey.DidPlayOtherGame, 1);

    /// <summary>
    /// True once more than two minutes have passed since the stored time; with none stored, the
    /// comparison is with tick 0.
    /// </summary>
    public bool CanShowMoreGameGuide() =>
        Utility.DailyClockNow().Ticks - MyPlayerDataSaver.GetLong(PlayerPrefKey.LastTimeShowMoreGame, 0) > 2 * TimeSpan.TicksPerMinute;

    /// <summary>Keeps the best hand of a game; an equal one changes nothing.</summary>
    public void LogHighestHand(IReadOnlyList<int> listCard, int handRank, GameType gameType)
    {
        // The game's name starts both keys, so records of different games stay apart. With no
        // record the rank to beat is 0, so a first hand must rank at least 1 to be kept.
        string game = Utility.GetGameNameFromGameType(gameType);
        if (handRank > MyPlayerDataSaver.GetInt(game + PlayerPrefKey.PokerHighestHandRank, 0))
            LogHand(game + PlayerPrefKey.PokerHighestHandRank, game + PlayerPrefKey.PokerHighestHandCard, listCard, handRank);
    }

    /// <summary>Keeps the worst hand of a game.</summary>
    public void LogLowestHand(IReadOnlyList<int> listCard, int handRank, GameType gameType)
    {
        // With no record the mark is 99999, so a first hand below that is kept. An equal rank
        // changes nothing.
        string game = Utility.GetGameNameFromGameType(gameType);
        if (handRank < MyPlayerDataSaver.GetInt(game + PlayerPrefKey.PokerLowestHandRank, 99999))
            LogHand(game + PlayerPrefKey.PokerLowestHandRank, game + PlayerPrefKey.PokerLowestHandCard, listCard, handRank);
    }

    static void LogHand(string rankKey, string cardKey, IReadOnlyList<int> listCard, int handRank)
    {
        MyPlayerDataSaver.SetInt(rankKey, handRank);
        // Each card has its own entry, numbered from 0 after cardKey.
        for (int i = 0; i < listCard.Count; i++) MyPlayerDataSaver.SetInt($"{cardKey}{i}", listCard[i]);
    }

    /// <summary>
    /// Assigns the fields rather than the properties, so loading does not write the values back.
    /// LoadChips goes first because StartGameMoney copies the bankroll it sets.
    /// </summary>
    void Init()
    {
        LoadChips();
        HighestMoney = MyPlayerDataSaver.GetDecimal(PlayerPrefKey.HighestUserMoney, GameSetting.DEFAULT_MONEY);
        StartGameMoney = _bankRoll;
        // Has to precede the loop: spot 0 is stored under this very key, and the loop reads it as
        // a decimal.
        KeepWholeNumberAsText(PlayerPrefKey.UserLastBet, GameSetting.DEFAULT_BET_MONEY);
        for (int i = 0; i < _lastBets.Length; i++) _lastBets[i] = MyPlayerDataSaver.GetDecimal(LastBetKey(i), GameSetting.DEFAULT_BET_MONEY);
        _lastBetPaiGow = MyPlayerDataSaver.GetInt(PlayerPrefKey.UserLastBetPaiGow, GameSetting.DEFAULT_BET_MONEY);
        _timeRefillMoneyFree = MyPlayerDataSaver.GetCount(PlayerPrefKey.UserRefillMoneyCount);
        _customCardBackName = MyPlayerDataSaver.GetString(PlayerPrefKey.CustomCardBackName, GameSetting.DEFAULT_CARD_BACK_NAME);
        _userID = MyPlayerDataSaver.GetString(PlayerPrefKey.UserID, "");
    }

    /// <summary>The total is stored beside its two parts, so one of the three that is missing or damaged follows from the others.</summary>
    void LoadChips()
    {
        KeepWholeNumberAsText(PlayerPrefKey.UserMoney, GameSetting.DEFAULT_MONEY);
        decimal total = MyPlayerDataSaver.GetDecimal(PlayerPrefKey.UserMoney, 0);
        decimal atTable = MyPlayerDataSaver.GetDecimal(PlayerPrefKey.UserBankRoll, 0);
        // The -1 marks a missing amount and makes the next line derive it. In the all-in-one app
        // the amount is 0, so nothing is derived.
        decimal offTable = Utility.IsAllInOneApp() ? 0 : MyPlayerDataSaver.GetDecimal(PlayerPrefKey.UserMoneyOffTable, -1);
        // Floor removes the half chip that rounding may have added to the total: 399.5 at the
        // table and 600 off it are stored as 1000, and 1000 - 399.5 = 600.5 gives 600 again. Max
        // keeps the result from going negative when the table holds more than the total.
        if (offTable < 0) offTable = Math.Max(0, Math.Floor(total - atTable));
        decimal parts = atTable + offTable;
        Money = total >= 1 ? total : Math.Round(parts);
        // With less than one chip in all, the player starts anew with the default at the table and
        // nothing off it. Otherwise a table amount of at least 1 is taken as stored. Failing that,
        // all chips go to the table: a total of 1000 with 1000.5 off the table gives a bankroll of
        // 1000.5.
        if (Money < 1) Money = _bankRoll = GameSetting.DEFAULT_MONEY;
        else if (atTable >= 1) (_bankRoll, _currentSessionMoney) = (atTable, offTable);
        else _bankRoll = offTable > 0 && Math.Round(parts) >= Money ? parts : Money; // the parts know of a half chip
    }

    /// <summary>Earlier versions kept these amounts as whole numbers.</summary>
    static void KeepWholeNumberAsText(string key, int defaultValue)
    {
        // A result equal to the default is left alone, since it may only mean that nothing is
        // stored. Any other number is rewritten as text under the same key.
        int number = MyPlayerDataSaver.GetInt(key, defaultValue);
        if (number != defaultValue) Run.Current.Preferences.Set(key, number.ToString(CultureInfo.InvariantCulture));
    }

    /// <summary>
    /// Spot 0 uses the bare key; spot 3 uses the key followed by 3.
    /// </summary>
    static string LastBetKey(int spot) => spot == 0 ? PlayerPrefKey.UserLastBet : $"{PlayerPrefKey.UserLastBet}{spot}";
}
