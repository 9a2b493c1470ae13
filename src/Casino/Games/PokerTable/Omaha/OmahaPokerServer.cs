using Casino.Games.PokerTable.Computers;
using Casino.Games.PokerTable.Engine;

namespace Casino.Games.PokerTable.Omaha;

/// <summary>Omaha: four hole cards, of which exactly two count; with a pot limit and a half of each pot for low hands, or without.</summary>
public sealed class OmahaPokerServer : HoldemServer
{
    bool _isPotLimit, _isHighLow;

    public override decimal RaiseCap => _isPotLimit ? GetCurrentPotMoney() + Betting.CurrentRaise : base.RaiseCap;

    protected override bool IsPotLimit => _isPotLimit;

    protected override int CardsPerPlayer => 4;

    protected override (int Below, int From, int To) ComputerRefill => (50, 50, 144);

    /// <summary>False while a hand runs, or when the user cannot pay the big blind.</summary>
    /// <param name="stake">The small blind.</param>
    /// <param name="maxRaise">Raises in one round before the river.</param>
    public bool RequestStartGame(int playerCount, long stake, bool isPotLimit, bool isHighLow, int maxRaise)
    {
        if (!OpenHand(stake)) return false;
        (_isPotLimit, _isHighLow) = (isPotLimit, isHighLow);
        foreach (var com in Players.Skip(1)) com.MoneyLeft = Utility.RoundDecial(com.MoneyLeft, 0);
        Deal(playerCount, maxRaise, firstDealers: playerCount, () => OmahaPokerAI.GetRandomCharacter(playerCount));
        return true;
    }

    public override CardHand GetHand(Stud5Player player) => OmahaPokerHandRanker.GetHand(player.Cards, Board);

    /// <summary>A player's best low hand so far; null without one, or where none is played for.</summary>
    public CardHand? GetLowHand(Stud5Player player) => _isHighLow ? OmahaPokerHandRanker.GetLowHand(player.Cards, Board) : null;

    protected override void HandleShowDown(Stud5Player player) => (player.Hand, player.LowHand) = (GetHand(player), GetLowHand(player));

    protected override Stud5Action CalculateAction(Stud5Player opponent, Stud5Player com, IReadOnlyList<Stud5Action> possibleActions) =>
        OmahaPokerAI.CalculateAction(opponent, com, CommunityCards, possibleActions, Round, _isHighLow);

    protected override decimal CalculateActionMoney(Stud5Player com, Stud5Action action) => action == Stud5Action.BET
        ? HoldemAI.CalculateBetMoney(com, Math.Min(com.MoneyLeft - Stake, RaiseCap), Stake, Round)
        : OmahaPokerAI.CalculateRaiseMoney(com, Betting.CurrentRaise, Round, _isPotLimit ? PotMoney : null);
}
