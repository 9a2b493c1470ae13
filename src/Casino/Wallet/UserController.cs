namespace Casino.Wallet;

/// <summary>
/// The player's wallet, and the only place where chips change. <see cref="BankRoll"/> are the chips at the table,
/// <see cref="Money"/> is all the player has.
/// </summary>
public sealed partial class UserController
{
    /// <summary>Amounts end here, so that no sum of a few of them can overflow.</summary>
    internal const decimal Cap = 2640938750475477919784798344.5m;

    /// <summary>Debts below this are forgiven.</summary>
    const decimal Floor = -3456;

    decimal _bankRoll;

    /// <summary>Chips kept off the table.</summary>
    decimal _currentSessionMoney;

    /// <summary>Chips debited since the hand began that have not come back yet.</summary>
    decimal _debited;

    public static UserController GetInstance() => Run.Current.Get<UserController>(x => x.Init());

    /// <summary>All the player's chips.</summary>
    public decimal Money { get; private set; }

    /// <summary>
    /// The chips at the table: a stake lowers them, a payout raises them. Above a billion moderate wins shrink;
    /// chips debited since the hand began come back whole.
    /// </summary>
    public decimal BankRoll
    {
        get => _bankRoll;
        set
        {
            decimal rise = Limit(value) - _bankRoll;
            decimal returned = Math.Clamp(rise, 0, _debited);
            _debited += rise < 0 ? -rise : -returned;
            decimal before = _bankRoll;
            Book(value, returned);
            Played += _bankRoll - before;
            Withheld += value - _bankRoll;
        }
    }

    /// <summary>What stakes and payouts have moved the bankroll by in this run; refills are no part of it.</summary>
    public decimal Played { get; private set; }

    /// <summary>What payouts were shrunk by in this run.</summary>
    public decimal Withheld { get; private set; }

    /// <summary>The most the player ever had.</summary>
    public decimal HighestMoney { get; private set; }

    /// <summary>The chips the hand began with; what the player got meanwhile without winning it is added.</summary>
    public decimal StartGameMoney { get; private set; }

    /// <summary>Hands begun in this run: what may happen once a hand tells hands apart by it.</summary>
    public int HandCount { get; private set; }

    /// <summary>The bankroll that was chosen last.</summary>
    public decimal StartBankroll { get; set; }

    /// <summary>The player plays with less than all the chips.</summary>
    public bool EnableBankroll { get; set; }

    /// <summary>Marks the start of a hand; called before its stakes are debited.</summary>
    public void BeginHand()
    {
        HandCount++;
        StartGameMoney = BankRoll;
        _debited = 0;
    }

    /// <param name="amount">The stake.</param>
    /// <param name="promised">Chips that lie on the table and are still to be debited.</param>
    public bool CanStake(decimal amount, decimal promised = 0) => amount >= 0 && amount <= BankRoll - promised;

    /// <summary>Debits a stake. False when the chips do not suffice: nothing has changed then.</summary>
    public bool Stake(decimal amount, decimal promised = 0)
    {
        if (!CanStake(amount, promised)) return false;
        BankRoll -= amount;
        return true;
    }

    /// <summary>Adds chips that were not won in the hand: refills, the slot machine.</summary>
    public void Refill(decimal amount)
    {
        decimal before = BankRoll;
        Book(before + amount, 0);
        StartGameMoney += BankRoll - before;
    }

    /// <summary>Chooses how many of the player's chips go to the table. All of them means also the half chip that <see cref="Money"/> rounds away.</summary>
    public void SetBankRoll(decimal value)
    {
        decimal before = BankRoll, all = _currentSessionMoney + before;
        decimal brought = Limit(value >= Money ? all : Math.Min(value, all));
        _currentSessionMoney = all - brought;
        StoreBankRoll(brought);
        StartGameMoney += BankRoll - before;
        StartBankroll = value;
    }

    /// <summary>The last save of a run.</summary>
    public void Save()
    {
        StatController.SaveStat();
        MyPlayerDataSaver.Save();
    }

    /// <param name="value">The new bankroll.</param>
    /// <param name="returned">How much of its rise are stakes that come back.</param>
    void Book(decimal value, decimal returned)
    {
        StoreBankRoll(Shrink(_bankRoll + returned, Limit(value)));
        Money = Math.Round(Shrink(Money + returned, Limit(_currentSessionMoney + _bankRoll)));
        MyPlayerDataSaver.SetDecimal(PlayerPrefKey.UserMoney, Money);
        if (Money <= HighestMoney) return;
        HighestMoney = Money;
        MyPlayerDataSaver.SetDecimal(PlayerPrefKey.HighestUserMoney, HighestMoney);
    }

    /// <summary>Both parts are written together: the rounded total cannot tell the next run how many chips are off the table.</summary>
    void StoreBankRoll(decimal value)
    {
        MyPlayerDataSaver.SetDecimal(PlayerPrefKey.UserBankRoll, _bankRoll = value);
        MyPlayerDataSaver.SetDecimal(PlayerPrefKey.UserMoneyOffTable, _currentSessionMoney);
    }

    static decimal Limit(decimal value) => value < Floor ? 0 : Math.Min(value, Cap);

    /// <summary>Above a billion, a win of less than a thirtieth counts only in part.</summary>
    static decimal Shrink(decimal from, decimal to)
    {
        (decimal percent, decimal least) = to switch
        {
            > GameSetting.OneQuintillion => (88, GameSetting.OneTrillion),
            > GameSetting.OneQuadrillion => (90, GameSetting.OneBillion),
            > GameSetting.OneTrillion => (93, GameSetting.OneMillion),
            > GameSetting.OneBillion => (95, GameSetting.OneMillion),
            _ => (100m, 0m),
        };
        decimal win = to - from;
        return win > least && win < from / 30 ? from + (win * percent / 100) : to;
    }
}
