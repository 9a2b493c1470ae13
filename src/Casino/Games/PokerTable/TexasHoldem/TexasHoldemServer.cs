using Casino.Games.PokerTable.Computers;
using Casino.Games.PokerTable.Engine;

namespace Casino.Games.PokerTable.TexasHoldem;

/// <summary>Texas Hold'em: two hole cards, and the best five of them and the board.</summary>
public sealed class TexasHoldemServer : HoldemServer
{
    protected override int CardsPerPlayer => 2;

    protected override (int Below, int From, int To) ComputerRefill => (100, 200, 500);

    /// <summary>False while a hand runs, or when the user cannot pay the big blind.</summary>
    /// <param name="stake">The small blind.</param>
    /// <param name="maxRaise">Raises in one round before the river.</param>
    public bool RequestStartGame(int playerCount, long stake, TexasHoldemAiLevel level, int maxRaise)
    {
        if (!OpenHand(stake)) return false;
        int aiLevel = level == TexasHoldemAiLevel.AUTO ? 0 : Run.Current.Chance.Number(1, 2 * (int)level);
        Deal(playerCount, maxRaise, firstDealers: playerCount + 1, () => TexasHoldemAI.GetRandomCharacter(playerCount, aiLevel));
        return true;
    }

    public override CardHand GetHand(Stud5Player player) => CardHandRanker.CalculateHandRankFromListCardID([.. player.Cards, .. Board]);

    protected override Stud5Action CalculateAction(Stud5Player opponent, Stud5Player com, IReadOnlyList<Stud5Action> possibleActions) =>
        TexasHoldemAI.CalculateAction(opponent, com, CommunityCards, possibleActions, Round);

    protected override decimal CalculateActionMoney(Stud5Player com, Stud5Action action) => action == Stud5Action.BET
        ? HoldemAI.CalculateBetMoney(com, com.MoneyLeft - Stake, Stake, Round)
        : TexasHoldemAI.CalculateRaiseMoney(com, Betting.MinRaise, Round);
}
