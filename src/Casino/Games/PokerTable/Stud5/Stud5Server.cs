using Casino.Games.PokerTable.Engine;

namespace Casino.Games.PokerTable.Stud5;

/// <summary>Five Card Stud: an ante, and betting on two, three, four and five cards. Every round begins with the user.</summary>
public sealed class Stud5Server : PokerTableServer
{
    public Stud5Variants Variant { get; private set; }

    /// <summary>The cards that each player in the hand has by now.</summary>
    public int CardsDealt => Round + 2;

    /// <summary>The card of this round is one that only its owner sees.</summary>
    public bool IsCardHidden => CardsDealt == GameSetting.STUD5_MAX_CARD && Variant == Stud5Variants.ONE_DOWN_THREE_UP_ONE_DOWN;

    protected override int ForcedStakes => 1;

    protected override int CardsPerPlayer => GameSetting.STUD5_MAX_CARD;

    protected override (int Below, int From, int To) ComputerRefill => (50, 70, 174);

    /// <summary>False while a hand runs, or when the user cannot pay the ante.</summary>
    public bool RequestStartGame(int playerCount, long stake, Stud5Variants gameVariant)
    {
        if (!OpenHand(stake)) return false;
        Variant = gameVariant;
        ResetPlayerStartGame(Stud5AI.GetRandomCharacter(playerCount));
        TakeAntes();
        return true;
    }

    public override CardHand GetHand(Stud5Player player) => CardHandRanker.CalculateHandRank(new CardHand(player.Cards.Take(CardsDealt)));

    protected override BettingRound MakeBettingRound() => new(Players, Stake, Players.Count - 1, Round == LAST_ROUND_INDEX ? int.MaxValue : 1);

    protected override Stud5Action CalculateAction(Stud5Player opponent, Stud5Player com, IReadOnlyList<Stud5Action> possibleActions) =>
        Stud5AI.CalculateAction(opponent, com, possibleActions, Round, Variant);

    protected override decimal CalculateActionMoney(Stud5Player com, Stud5Action action) => Stud5AI.CalculateActionMoney(com, action, Betting.MinRaise, Round);
}
