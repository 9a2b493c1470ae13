namespace Casino.Games.HoldemDealer;

/// <summary>
/// A hand of Three Card Hold'em from the first decision until both hands lie open, at either of the tables that play it.
/// The table deals, and shows what was won.
/// </summary>
public sealed class ThreeCardHoldemShow(BaseGameScene scene, ThreeCardHoldemServer server)
{
    public required ThreeCardHoldemPace Pace { get; init; }

    public required (CardRow Hand, CardRow Board, CardRow Dealer) Rows { get; init; }

    public required (BetSpot Ante, BetSpot Turn, BetSpot River) Spots { get; init; }

    public required (HandRankItem User, HandRankItem Dealer) Captions { get; init; }

    /// <summary>The word on the button that raises.</summary>
    public required string Raise { get; init; }

    /// <summary>Shows the settled hand, played or folded, to its end.</summary>
    public required Func<ThreeCardHoldemGameResultModel, IEnumerable<Wait>> End { get; init; }

    /// <summary>The game whose best hand so far may be one of these.</summary>
    public GameType? Record { get; init; }

    /// <summary>A hand's cards are lit one after another, and only those that could be part of it are dimmed.</summary>
    public bool LightsCardByCard { get; init; }

    static GameType Game => Utility.GetCurrentGameType();

    Furniture Table => scene.Furniture;

    public (BetSpot, BetResult)[] BetsOf(ThreeCardHoldemGameResultModel result) =>
        [(Spots.Ante, result.Ante), (Spots.Turn, result.Turn), (Spots.River, result.River)];

    public IEnumerable<Wait> AskFirst(CardHand userHand)
    {
        Table.Trail.MoveToPos(Spots.Turn);
        yield return Play(ShowUserHand(userHand));
        Ask(new("Fold", () => Finish(server.RequestFold())), Spots.Turn);
    }

    /// <summary>The last card, the player's hand, the jackpot and the dealer's hand.</summary>
    public IEnumerable<Wait> Showdown(ThreeCardHoldemGameResultModel result)
    {
        Rows.Board.TurnUp();
        yield return Pause(Pace.LastCard);
        yield return Play(ShowUserHand(result.UserHandRank));
        yield return Pause(Pace.LastCard);
        yield return AnimWinJackpot();
        yield return Play(ShowDealerHand(result.DealerHandRank));
        yield return Pause(Pace.Verdict + (result.UserHandRank.HandRank == result.DealerHandRank.HandRank ? Pace.CloseVerdict : 0));
    }

    public Sequence AnimWinJackpot() => Table.JackpotBet.AnimWin(server.GetPokerJackpotType(), server.GetJackpotCards());

    public IEnumerable<Wait> ShowDealerHand(CardHand hand)
    {
        Rows.Dealer.TurnUp();
        yield return Pause(Pace.DealerCards);
        if (LightsCardByCard)
        {
            Table.Cards.ResetHightLight();
            LightCardByCard(hand, Rows.Dealer, isWin: false);
        }
        else Table.Cards.ShowHighestThreeCards(hand, isWin: false);
        yield return Pause(Pace.DealerName);
        Captions.Dealer.ShowPokerHandRank(hand, Game, isMyUserRank: false, isThreeCard: true);
    }

    IEnumerable<Wait> ShowUserHand(CardHand hand)
    {
        if (LightsCardByCard) LightCardByCard(hand, Rows.Hand, isWin: true);
        else Table.Cards.ShowHighestThreeCards(hand, isWin: true, Record);
        yield return Pause(Pace.Name);
        Captions.User.ShowPokerHandRank(hand, Game, isMyUserRank: true, isThreeCard: true);
    }

    void LightCardByCard(CardHand hand, CardRow holeCards, bool isWin) =>
        Table.Cards.AnimShowHighestThreeCard(hand, isWin, [.. holeCards.Cards, .. Rows.Board.Cards.Where(card => !card.IsCardBack())]);

    IEnumerable<Wait> AskSecond(CardHand userHand)
    {
        Table.ButtonBar.HideAll();
        Table.Trail.MoveToPos(Spots.River);
        Rows.Board.TurnUp(..2);
        yield return Pause(Pace.SecondCard);
        yield return Play(ShowUserHand(userHand));
        yield return Pause(Pace.Question);
        Ask(new("Check", () => Finish(server.RequestCheck())) { IsWayOut = true }, Spots.River);
    }

    void Ask(TableAction other, BetSpot spot) =>
        Table.ButtonBar.ShowDecision(other, new(Raise, () => OnBetButtonClick(spot), Spots.Ante.Amount, IsGold: true));

    void OnBetButtonClick(BetSpot spot)
    {
        if (server.RequestBet() is not { } answer)
        {
            BaseDealerScene.Refuse(Spots.Ante.Amount);
            return;
        }
        Table.Croupier.Stake(spot, Spots.Ante.Amount);
        if (answer.Result is null) Play(AskSecond(answer.UserHand));
        else Finish(answer.Result);
    }

    void Finish(ThreeCardHoldemGameResultModel? result)
    {
        if (result is null) return;
        Table.ButtonBar.HideAll();
        Table.Trail.Dissmiss();
        Play(End(result));
    }

    Sequence Play(IEnumerable<Wait> steps) => scene.Timeline.Play(steps);

    Wait Pause(double seconds) => Wait.Seconds(scene.Speed * seconds);
}
