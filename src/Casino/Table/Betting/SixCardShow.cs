namespace Casino.Table.Betting;

/// <summary>How the Six Card Bonus is settled before the player's eyes. Seconds are those of normal speed.</summary>
public sealed record SixCardShow
{
    /// <summary>From the marker's move to the sixth card.</summary>
    public double BeforeCard { get; init; } = 1;

    public double BeforeLight { get; init; } = .65;

    public double BeforeName { get; init; } = .75;

    /// <summary>Cards that are swept away before the sixth one comes.</summary>
    public IReadOnlyList<Card> Swept { get; init; } = [];

    /// <summary>Names the hand beside its cards; if null, the band does.</summary>
    public HandRankItem? Caption { get; init; }

    /// <summary>False where the dealer's cards are among the six: a royal flush that the caption names is then not the player's.</summary>
    public bool IsUsersHand { get; init; } = true;

    public BetShow Bet { get; init; } = new()
    {
        LostText = "No six card bonus win",
        CountsStake = true,
        IsAmountFirst = true,
        BeforeWin = 0,
        Between = 1,
        BeforeCollect = 2.95,
        AfterCollect = .75,
        AfterWin = 1.55,
        AfterLoss = 1.45,
    };

    /// <summary>The steps for the scene to play; there are none without a stake.</summary>
    /// <param name="hand">The row beside which a sixth card is dealt, when the server has drawn one.</param>
    public IEnumerable<Wait> Steps(BaseGameScene scene, BetSpot spot, SixCardBonusResult result, CardRow hand)
    {
        if (result.Hand is not { } six) yield break;
        var table = scene.Furniture;
        List<Card> counting = [.. BaseCardController.Find(result.CardIds, table.Cards.CardsOnTable)];
        table.Trail.MoveToPos(spot);
        yield return Pause(BeforeCard);
        table.HideResult();
        if (result.SixCardId is { } id)
        {
            yield return table.Cards.AnimSixCard(Swept, hand, id);
            counting.Add(hand.Cards[^1]);
        }
        yield return Pause(BeforeLight);
        foreach (var card in table.Cards.CardsOnTable.Except(counting)) card.DoBlackoutEffect(true);
        yield return table.Cards.AnimShowHighestCardStandardPoker(six, result.IsWin, counting, Utility.GetCurrentGameType());
        yield return Pause(BeforeName);
        if (Caption is null) yield return table.Croupier.ShowPokerBet(spot, result, Bet);
        else
        {
            Caption.ShowPokerHandRank(six, Utility.GetCurrentGameType(), isMyUserRank: IsUsersHand, isThreeCard: false);
            yield return Pause(.75);
            yield return table.Croupier.ShowBet(spot, result, Bet);
            Caption.Dissmiss();
        }
        table.Trail.Dissmiss();
        if (result.SixCardId is not null) yield return table.Cards.MoveListCardToPot([hand.Cards[^1]]);

        Wait Pause(double seconds) => Wait.Seconds(scene.Speed * seconds);
    }
}
