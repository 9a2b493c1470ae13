/*
 * Adds the card exchange to the table. OnClickSwitchCard opens the panel, and Cancel or going back
 * closes it and returns to the choice between fold and bet. Done sends the marked cards to the
 * server, which takes the fee and draws; AnimSwitchCard then shows the fee, swaps the cards and
 * asks for the Bet again.
 */
using Avalonia;

namespace Casino.Games.Carnival.StudPoker;

/// <summary>Oasis Poker: the player replaces cards.</summary>
public sealed partial class PokerStudController
{
    static readonly Rect _cancelCell = new(1418, 813, 170, 62), _doneCell = new(1602, 813, 170, 62);

    public override bool GoBack()
    {
        // An open panel uses up the step back, so the player returns to the table instead of
        // leaving it.
        if (!SwitchCardPanel.IsOpen) return base.GoBack();
        OnClickCancelSwitchCard();
        return true;
    }

    void OnClickSwitchCard()
    {
        SwitchCardPanel.Show(Hand.Ids);
        Ask(new("Cancel", OnClickCancelSwitchCard) { Cell = _cancelCell, IsWayOut = true }, new("Done", OnClickDoneSwitchCard, IsGold: true) { Cell = _doneCell });
    }

    void OnClickCancelSwitchCard()
    {
        SwitchCardPanel.Dismiss();
        AskForBet();
    }

    void OnClickDoneSwitchCard()
    {
        var cards = SwitchCardPanel.GetListSwitchCardID();
        // On a refusal the panel stays open, so the player can mark other cards. With an ante of
        // 10 and no side bets, two cards need 40: a fee of 20 and 20 for the Bet. Marking none is
        // accepted without a fee, yet uses up the one switch of the hand.
        if (Server.RequestSwitchCard(cards) is not { } change)
        {
            Refuse(Server.GetMoneyToSwitch(cards.Count));
            return;
        }
        SwitchCardPanel.Dismiss();
        Answer(AnimSwitchCard(change));
    }

    IEnumerable<Wait> AnimSwitchCard(PokerStudSwitch change)
    {
        UserHandRank.Dissmiss();
        yield return Pause(.66);
        yield return Play(AnimSwitchCardFee(change.FeeCount));
        // All places are looked up before the first replacement, while the old ids are still in
        // the hand.
        int[] places = [.. change.CardsOut.Select(cardOut => Hand.Ids.TakeWhile(id => id != cardOut).Count())];
        foreach (int place in places)
        {
            Hand[place].MoveToPos(Cards.TrapPos, Speed * Cards.TimeCardMove);
            yield return Pause(.3);
        }
        // The lists are paired by position: if the cards at places 1 and 3 go out, the first new
        // card lands at 1 and the second at 3.
        foreach (var (place, cardIn) in places.Zip(change.CardsIn))
        {
            Hand.Replace(place, cardIn);
            yield return Pause(.15);
        }
        yield return Pause(.2);
        yield return Hand.TurnUp();
        yield return Pause(.95);
        ShowHighestCardPlayer(change.UserHand);
        yield return Pause(.75);
        UserHandRank.ShowPokerHandRank(change.UserHand, Game, isMyUserRank: true, isThreeCard: false);
        yield return Pause(change.ForcesBet ? 1.3 : .75);
        AskForBet(); // stays in sight when the forced Bet cannot be paid
        if (change.ForcesBet) OnClickBet();
    }

    IEnumerable<Wait> AnimSwitchCardFee(int feeCount)
    {
        for (int i = 0; i < feeCount; i++)
        {
            Croupier.Stake(SwitchFee, Ante.Amount);
            yield return Pause(.3);
        }
        // Shortens the wait as the fee grows, since each ante already took .3: no fee waits 1.11
        // in all, three antes .9 + .45 = 1.35.
        yield return Pause(1.11 - .22 * feeCount);
        Croupier.Forfeit(SwitchFee);
        yield return Pause(.5);
    }
}
