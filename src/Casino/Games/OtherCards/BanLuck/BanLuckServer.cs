using static Casino.Games.OtherCards.BanLuck.BanLuckHandRanker;

namespace Casino.Games.OtherCards.BanLuck;

/// <summary>
/// The rules of Ban Luck, where the player is the banker against six seats. No stake leaves the bankroll: a settlement
/// is only reckoned, and moves the money when the table asks for it to be paid.
/// </summary>
public sealed class BanLuckServer : BaseGameServer
{
    /// <summary>A seat stakes the wager and up to as much again, in so many steps.</summary>
    const int StakeSteps = 1_000_000;

    readonly List<BanLuckComResult> _unpaid = [];

    public IReadOnlyList<BLComHandInfo> ListComHandInfo { get; private set; } = [];

    public BanLuckHandInfo UserHandInfo { get; private set; } = GetHandInfo([]);

    static GameRandom Chance => Run.Current.Chance;

    IEnumerable<BLComHandInfo> OpenSeats => ListComHandInfo.Where(seat => seat.CanBeChecked);

    public decimal GetBetMoneyOfCom(int seat) => ListComHandInfo[seat].BetMoney;

    /// <summary>The seats stake and play their whole hands; then the banker gets two cards.</summary>
    public BanLuckAnswer? RequestStartGame(decimal anteMoney)
    {
        if (anteMoney <= 0 || _unpaid.Count > 0 || !OpenHand()) return null;
        GenerateCard(1);
        ListComHandInfo = [.. Enumerable.Range(0, GameSetting.BAN_LUCK_MAX_COM).Select(seat => new BLComHandInfo(seat, DrawStake(anteMoney), DrawComCard()))];
        UserHandInfo = GetHandInfo(Draw(2));
        return UserHandInfo.IsComplete ? EndGame() : HandleUserDontHaveBB();
    }

    public BanLuckAnswer? RequestHit()
    {
        if (!IsInHand) return null;
        UserHandInfo = WithAnotherCard(UserHandInfo);
        return UserHandInfo.IsComplete ? EndGame() : Answer([]);
    }

    /// <summary>A seat that is revealed alone plays for one stake, whatever it holds.</summary>
    public BanLuckAnswer? RequestReveal(int comID) =>
        IsInHand && OpenSeats.FirstOrDefault(seat => seat.ComID == comID) is { } seat ? Answer([SettleSeat(seat, 1)]) : null;

    public BanLuckAnswer? RevealAll() => IsInHand ? EndGame() : null;

    /// <summary>Ends a hand in which the banker has nothing to decide, for all seats were settled at its start.</summary>
    public BanLuckAnswer? RequestStand() => RevealAll();

    /// <summary>With 15 points the banker may give the hand up: the open seats neither win nor lose.</summary>
    public bool RequestEscape() => UserHandInfo.HandRank == BLHandRank.FreeHand && TryCloseHand();

    /// <summary>Moves the money of a settlement, once. A seat wins no more than the banker has left.</summary>
    /// <returns>What the banker has gained; below zero for a loss.</returns>
    public decimal Pay(BanLuckComResult result)
    {
        if (!_unpaid.Remove(result)) return 0;
        decimal change = -Math.Min(result.MoneyChanged, Math.Max(0, Wallet.BankRoll));
        Wallet.BankRoll += change;
        return change;
    }

    static decimal DrawStake(decimal anteMoney)
    {
        float factor = 1 + (float)Chance.Number(0, StakeSteps + 1) / StakeSteps;
        return Utility.RoundDecial((decimal)(factor * (float)anteMoney), 0);
    }

    /// <summary>A seat stands on 16 or more, and every other time on 15 without an ace.</summary>
    BanLuckHandInfo DrawComCard()
    {
        var hand = GetHandInfo(Draw(2));
        while (!hand.IsComplete && hand.Point <= 15 && !KeepsFreeHand(hand)) hand = WithAnotherCard(hand);
        return hand;

        static bool KeepsFreeHand(BanLuckHandInfo hand) => hand.HandRank == BLHandRank.FreeHand && !IsHaveAce(hand.Cards) && Chance.Number(0, 100) % 2 == 0;
    }

    BanLuckHandInfo WithAnotherCard(BanLuckHandInfo hand) => GetHandInfo([.. hand.Cards, GetCardFromList(1)]);

    /// <summary>Seats that need not wait for the banker are settled by their own factor. The hand goes on, even if none is left.</summary>
    BanLuckAnswer HandleUserDontHaveBB() => Answer(
    [
        .. from seat in OpenSeats
           where seat.HandInfo.HandRank is BLHandRank.FreeHand or BLHandRank.BanLuck or BLHandRank.BanBan
           select SettleSeat(seat, seat.HandInfo.Factor),
    ], canFinish: false);

    /// <summary>All open seats win or lose by the banker's factor.</summary>
    BanLuckAnswer EndGame() => Answer([.. OpenSeats.Select(seat => SettleSeat(seat, UserHandInfo.Factor))]);

    BanLuckComResult SettleSeat(BLComHandInfo seat, int factor)
    {
        seat.CanBeChecked = false;
        int stakes = CompareHand(UserHandInfo, seat.HandInfo) switch
        {
            _ when seat.HandInfo.HandRank == BLHandRank.FreeHand => 0,
            BanLuckHandCompareResult.WIN => -factor,
            BanLuckHandCompareResult.LOSE => factor,
            _ => 0,
        };
        return new BanLuckComResult(seat.ComID, seat.HandInfo, stakes * seat.BetMoney);
    }

    BanLuckAnswer Answer(IReadOnlyList<BanLuckComResult> settled, bool canFinish = true)
    {
        _unpaid.AddRange(settled);
        if (canFinish && !OpenSeats.Any()) CloseHand();
        return new BanLuckAnswer(UserHandInfo, settled, IsFinish: !IsInHand);
    }
}
