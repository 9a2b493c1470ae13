/*
 * Plays out the end of a hand on the screen. AnimEndGame first gets the whole result from the
 * server, then shows the jackpot, the busted hands, the dealer's turn and the remaining hands in
 * the order of play. Winning bets are gathered in a list while the hands are shown, and the
 * croupier collects them together after the last one.
 */
using Casino.Games.BlackjackFamily.Hands;
using Casino.Games.BlackjackFamily.MultiHand;

namespace Casino.Games.BlackjackFamily.Spanish21;

// The dealer's turn and the payment of each hand.
public sealed partial class Spanish21Cllient
{
    const int SuperBonusStacks = 10;

    protected override IEnumerable<Wait> AnimEndGame()
    {
        // The server answers null unless it is the dealer's turn, so this must not run earlier.
        var result = Server.RequestEndGame()!;
        yield return Play(AnimWinJackpot());
        yield return Play(AnimBustedHands(result.Pots));
        yield return Play(AnimDealersTurn(result));
        if (result.IsDealerPush22)
        {
            Misc.ShowNoWinObject("Dealer pushes on 22");
            yield return Pause(1.5);
        }
        Record.ReportBiggestWin(result.Pots.Sum(pot => Math.Max(0, pot.Bet.Win)));
        yield return Pause(.5);

        List<(BetSpot Spot, BetResult Bet)> won = [];
        // Hands and pots are paired by position, so the filter has to come after Zip. Busted hands
        // were shown above, surrendered ones when they gave up.
        foreach (var (hand, pot) in Hands.InPlay.Zip(result.Pots).Where(pair => pair.Second is { IsBust: false, IsSurrender: false }))
        {
            hand.Label.ShowWinLose(pot.CompareResult);
            if (pot.Bet.IsWin)
            {
                won.Add((hand.Ring, pot.Bet));
                yield return Play(AnimWin(hand, pot));
                // The sum runs on from hand to hand: backs of 20 and 30 are shown as 20, then 50.
                Misc.ShowWinObject(won.Sum(each => each.Bet.Back), "You win");
                yield return Pause(1.35);
                Report(pot);
            }
            else
            {
                yield return Pause(.5);
                ReportAndCollectNoWin(hand, pot);
            }
            yield return Pause(1.05);
        }
        yield return Pause(1);
        Misc.Hide();
        Croupier.Collect(won);
        yield return Play(ClearHands());
        FinishHand(beforeRebet: .75);
    }

    IEnumerable<Wait> AnimDealersTurn(Spanish21Result result)
    {
        // The hole card stays down only if the dealer did not play, the setting is off and no
        // Match Down bet depends on it.
        if (!result.DidDealerPlay && !House.AlwayShowDealerCard.IsOn && result.MatchDealerDown.Stake == 0) yield break;
        yield return Play(ShowHoleCard(.9, result.DidDealerPlay ? 1 : .9));
        yield return Play(AnimMatchDealer(MatchDown, result.MatchDealerDown, before: 1.5));
        yield return Play(AnimDealerDraws(result.Dealer.Cards, beforeRank: .8));
    }

    IEnumerable<Wait> AnimWin(PlayerHand hand, BlackjackPotResult pot)
    {
        var bonus = (pot as Spanish21PotResult)?.Bonus21Type ?? Spanish21BonusType.None;
        if (bonus != Spanish21BonusType.None)
        {
            Misc.ShowTextWin($"{pot.Bet.Row.Name}\npay {pot.Bet.Row.Odds}");
            yield return Pause(1.18);
        }
        if (Furniture.Chips.ReturnTokens(hand.Ring)) yield return Pause(.5);
        // A super bonus of 1000 is laid out as ten stacks of 100.
        if (pot.Rank.IsBlackjack) LayBlackjackWin(hand, pot.Bet);
        else if (bonus == Spanish21BonusType.Suited777Dealer7) yield return Croupier.LayOutStacks(hand.Ring, pot.Bet.Win / SuperBonusStacks, SuperBonusStacks);
        else yield return Croupier.LayWins((hand.Ring, pot.Bet));
    }
}
