namespace Casino.Table.Betting;

/// <summary>How the Three Card Bonus is settled before the player's eyes. Seconds are those of normal speed.</summary>
public sealed record ThreeCardShow
{
    /// <summary>From the first dimmed card to the name of the hand.</summary>
    public double BeforeName { get; init; } = .5;

    /// <summary>The cards lie unlit again.</summary>
    public double AtEnd { get; init; } = .85;

    public BetShow Bet { get; init; } = new()
    {
        LostText = "No three card bonus win",
        BeforeWin = 0,
        Between = .7,
        BeforeCollect = 1.5,
        AfterCollect = 1,
        BeforeLoss = 1,
        AfterLoss = .85,
    };

    /// <summary>The steps for the scene to play; there are none without a stake.</summary>
    public IEnumerable<Wait> Steps(BaseGameScene scene, BetSpot spot, BetResult result)
    {
        if (result.Stake == 0 || result.Hand is not { } three) yield break;
        var table = scene.Furniture;
        table.Cards.AnimShowHighestThreeCard(three, result.IsWin, table.Cards.CardsOnTable);
        yield return Pause(BeforeName);
        table.Misc.ShowPokerHand(three, result.IsWin, isFiveCard: false);
        yield return Pause(1);
        table.Payouts.HightLight(result);
        yield return Pause(.7);
        yield return table.Croupier.ShowBet(spot, result, Bet);
        table.Cards.ResetHightLight();
        yield return Pause(AtEnd);

        Wait Pause(double seconds) => Wait.Seconds(scene.Speed * seconds);
    }
}
