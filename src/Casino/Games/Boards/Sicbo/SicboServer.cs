using static Casino.Games.Boards.Sicbo.SicboBetSlotType;
using static Casino.Games.Boards.Sicbo.SicboPayTables;

namespace Casino.Games.Boards.Sicbo;

/// <summary>The rules of Sic Bo. A stake leaves the bankroll as it is laid, and can be taken back until the throw.</summary>
public sealed class SicboServer : BaseGameServer
{
    /// <summary>Winners are listed and paid in this order.</summary>
    static readonly SicboBetSlotType[] _slots = [BIG, SMALL, EVEN, ODD, .. Enum.GetValues<SicboBetSlotType>().Where(slot => slot is > EVEN and < NONE)];

    readonly Dictionary<SicboBetSlotType, decimal> _stakes = [];

    protected override decimal RefillAmount => 2 * GameSetting.DEFAULT_ADS_MONEY;

    public static IReadOnlyList<SicboBetSlotType> GetListBetSlotWinFromDices(IReadOnlyList<int> listDice) => [.. _slots.Where(slot => CanWinSlot(slot, listDice))];

    public static int GetMoneyWinFactorOfBetSlot(SicboBetSlotType slot, IReadOnlyList<int> listDice) =>
        FacesOf(slot) is [var face] && listDice.Contains(face) ? SingleDice[listDice.Count(dice => dice == face) - 1] : FactorOf(slot);

    /// <summary>Takes so much more for a slot. False when the chips do not suffice.</summary>
    public bool RequestBet(SicboBetSlotType slot, decimal money)
    {
        if (money <= 0 || !Wallet.CanStake(money)) return false;
        if (_stakes.Count == 0) Wallet.BeginHand();
        _stakes[slot] = _stakes.GetValueOrDefault(slot) + money;
        return Wallet.Stake(money);
    }

    /// <summary>Gives a slot's stake back and tells it.</summary>
    public decimal RequestTakeBack(SicboBetSlotType slot) => _stakes.Remove(slot, out decimal stake) ? Settle(stake, PayRow.Push).Back : 0;

    /// <summary>Throws the dice and settles all that was laid. Null without a stake.</summary>
    public SicboThrow? RequestStartGame()
    {
        if (_stakes.Count == 0) return null;
        int[] listDice = [.. Enumerable.Range(0, 3).Select(_ => Run.Current.Chance.Number(1, 7))];
        var winning = GetListBetSlotWinFromDices(listDice);
        var wins = winning.Where(_stakes.ContainsKey)
            .ToDictionary(slot => slot, slot => Settle(_stakes[slot], new PayRow($"{slot}", GetMoneyWinFactorOfBetSlot(slot, listDice))));
        _stakes.Clear();
        return new SicboThrow(listDice, wins, winning);
    }

    static bool CanWinSlot(SicboBetSlotType slot, IReadOnlyList<int> listDice) => slot switch
    {
        BIG => listDice.Sum() is >= LeastBig and <= MostBig,
        SMALL => listDice.Sum() is >= LeastSmall and < LeastBig,
        ODD => listDice.Sum() % 2 == 1,
        EVEN => listDice.Sum() % 2 == 0,
        TRIPLE_ANY => listDice.Distinct().Count() == 1,
        _ when TotalOf(slot) is { } total => listDice.Sum() == total,
        _ => FacesOf(slot).CountBy(face => face).All(wanted => listDice.Count(dice => dice == wanted.Key) >= wanted.Value),
    };
}
