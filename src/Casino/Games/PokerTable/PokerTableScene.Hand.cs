/*
 * Plays one hand as nested iterators, each yielding the waits between its steps. AnimHand leads
 * from the forced bets through the betting rounds to the showdown, the payment and the sweep, and
 * ends in CloseHand. The server decides turns, rounds and winners; this code asks it for the next
 * step and shows the answer. A turn leaves its result in _response, which AnimActionResponse then
 * shows. Derived tables supply the dealing, folding and winner scenes. A user who has folded may
 * cut the hand short through OnClickRestartNow, which goes straight to the sweep.
 */
using Casino.Games.PokerTable.Computers;
using Casino.Games.PokerTable.Engine;
using static Casino.Games.PokerTable.Engine.Stud5Action;
using static Casino.Games.PokerTable.Stud5Constant;
using static Platform.Time.Wait;

namespace Casino.Games.PokerTable;

// A hand as it is seen, from the deal to the empty table.
public abstract partial class PokerTableScene
{
    /// <summary>Seconds after which a computer player acts once the user has folded.</summary>
    const double Hurried = .15;

    /// <summary>What the pot shows while a round is being bet.</summary>
    protected virtual decimal PotInRound => Server.PotMoney;

    protected virtual bool ShowsEmoticons => true;

    /// <summary>The user can leave a hand that he has folded.</summary>
    protected virtual bool HasRestart => false;

    protected virtual double TimeDelayBetweenPotWin => .3;

    /// <summary>The forced bets and the first cards.</summary>
    protected abstract IEnumerable<Wait> AnimStartGame();

    /// <summary>The cards of the round that begins.</summary>
    protected abstract IEnumerable<Wait> AnimDealCard();

    protected abstract double CalculateTimeComThink(Stud5Action action);

    /// <summary>
    /// Called once the fold has been shown at the seat. It returns no wait, so its movements have
    /// to fit the pause that AnimActionResponse makes afterwards.
    /// </summary>
    protected abstract void FoldCardAtSeat(Stud5Player player);

    /// <summary>Turns a player's cards up at the showdown.</summary>
    protected abstract void UpdatePlayerCard(Stud5Player player);

    /// <summary>Names a hand: the user's beside his cards, the others' at their seats.</summary>
    protected void ShowPlayerHandRank(Stud5Player player, CardHand hand)
    {
        string name = Utility.GetRankStringFromInt(hand.HandRank, true);
        if (player.IsUser) Caption.ShowCustom(name);
        else Seats[player.ID].ShowHandRank(name);
    }

    /// <summary>The cards of a new round lie on the table.</summary>
    protected virtual void ShowUserHand()
    {
        // AnimConcludeRound dismisses the caption, so the hand is named afresh in each round that
        // is bet.
        if (!Server.User.HasFolded) ShowPlayerHandRank(Server.User, Server.GetHand(Server.User));
    }

    /// <summary>A player's cards lie open at the showdown.</summary>
    protected virtual void ShowHandAtShowdown(Stud5Player player)
    {
        // Reads the hand stored on the player, which must have been set by the time of the
        // showdown.
        ShowPlayerHandRank(player, player.Hand);
        if (player.IsUser) LogHighestHand(player.Hand);
    }

    /// <summary>What is shown before a pot that was won at the showdown is paid.</summary>
    protected virtual IEnumerable<Wait> AnimWinner(Stud5PotPlayer win, bool isFirst) => [];

    /// <summary>The user has won a pot.</summary>
    protected virtual void RecordWin(Stud5PotPlayer win) => Record.ReportBiggestWin(win.Stack);

    /// <summary>The cards are swept away and the seats left.</summary>
    protected virtual IEnumerable<Wait> AnimClearTable()
    {
        // Worked out before the cards leave the table. The loop below spreads this time evenly
        // over the seats, so with six seats each waits a sixth of it, and the seats are dismissed
        // after the whole sweep.
        double sweep = Cards.CardsOnTable.Count * TimeWaitBetweenEachCardDeal + TimeCardMove;
        Cards.AnimMoveAllCardToPot();
        Caption.Dissmiss();
        Pot.Dismiss();
        foreach (var seat in Seats) seat.MoveActionItemToPot(Pot.Middle);
        foreach (var seat in Seats)
        {
            seat.DismissAllEffect();
            yield return Pause(sweep / Seats.Count);
        }
        foreach (var seat in Seats) seat.Dismiss();
    }

    protected static void LogHighestHand(CardHand hand) => Wallet.LogHighestHand(hand.GetListCardID(), hand.HandRank, Utility.GetCurrentGameType());

    /// <summary>Deals so many of their cards to all seats in turn, the user's face up.</summary>
    protected IEnumerable<Wait> AnimDealFirstCards(int count)
    {
        // One card goes round the table before the next: two cards for three seats go 0, 1, 2, 0,
        // 1, 2. Each player must hold at least this many cards.
        for (int index = 0; index < count; index++)
            foreach (var player in Server.Players)
            {
                Seats[player.ID].Hand.Add(player.Cards[index], isFaceUp: player.IsUser);
                yield return Pause(TimeWaitBetweenEachCardDeal);
            }
        yield return Pause(TimeCardMove);
    }

    IEnumerable<Wait> AnimHand()
    {
        yield return Play(AnimStartGame());
        yield return Play(AnimBettingRound());
        while (Server.RequestNextRound())
        {
            yield return Play(AnimDealCard());
            // In a run-out nobody bets any more, so the remaining cards follow after a short
            // pause, without naming the user's hand or opening a betting round.
            if (Server.IsRunOut)
            {
                yield return Pause(.2);
                continue;
            }
            yield return Pause(TimeCardMove + TimeCardShowUp);
            ShowUserHand();
            yield return Play(AnimBettingRound());
        }

        if (Server.IsRunOut) yield return Seconds(1);
        // With a single player left the pot is paid without cards being turned up or a winner
        // scene.
        bool isShowdown = Server.GetListPlayingPlayer().Count > 1;
        if (isShowdown) yield return Play(AnimShowdown());
        // The server settles the hand only when the iterator gets here, after the showdown has
        // been shown.
        yield return Play(AnimEndGame(Server.HandleEndGame()!, isShowdown));
        yield return Play(AnimClearTable());
        CloseHand(isStopped: false);
    }

    IEnumerable<Wait> AnimBettingRound()
    {
        // A null turn ends the round. If there is none at all, the round is still concluded below.
        while (Server.HandleNextTurn() is { } turn)
        {
            yield return Play(turn.Seat == 0 ? AskUser(turn) : AnimComputer(turn));
            // Read after the turn has finished playing, as AskUser or AnimComputer must first have
            // stored the response.
            yield return Play(AnimActionResponse(_response!));
        }
        yield return Play(AnimConcludeRound());
    }

    IEnumerable<Wait> AnimComputer(Turn turn)
    {
        Seats[turn.Seat].ShowTimeline(_turnDuration);
        ShowEmoticon(turn.Seat, EmoticonType.COM_PRE_ACTION);
        // Chosen before the wait because the thinking time depends on the action, but given to the
        // server only after it.
        var (action, money) = Server.RequestComAutoAction();
        yield return Seconds(Server.User.HasFolded ? Hurried : CalculateTimeComThink(action));
        _response = Server.RequestAction(turn.Seat, action, money);
    }

    IEnumerable<Wait> AnimActionResponse(ActionResponse response)
    {
        var (player, seat, action) = (Server.Players[response.PlayerID], Seats[response.PlayerID], response.Action);
        seat.UpdateStackLeft(player.MoneyLeft);
        seat.ShowAction(action, response.StackAmount);
        if (player.IsUser) ShowUserAction(response);
        else ShowEmoticon(player.ID, Moods.GetEmoTypePostActionComForOtherCom(action));
        yield return Pause(2.3 * TimeFadeActionItem);

        // The action label gets its time first; then the cards go and the seat shows the fold,
        // before the pot is updated.
        if (action == FOLD)
        {
            yield return Pause(.39);
            FoldCardAtSeat(player);
            seat.ShowFoldEffect();
            yield return Pause(TimePotMoneyItemMove);
        }
        if (action == ALL_IN) seat.ShowAllin();
        Pot.UpdateMoney(PotInRound, doAnim: true);
    }

    void ShowUserAction(ActionResponse response)
    {
        Money.ShowStake(response.Paid);
        for (int com = 1; com < Seats.Count; com++) ShowEmoticon(com, Moods.GetEmoTypePostActionComForPlayer(response.Action));
        // The rest is for a fold alone: it is recorded, and where the table allows it the user may
        // leave the hand.
        if (response.Action != FOLD) return;
        Record.ReportFold();
        if (HasRestart) Ask(new TableAction("Restart", OnClickRestartNow) { Cell = CellOf(0).WithWidth(160) });
    }

    IEnumerable<Wait> AnimConcludeRound()
    {
        yield return Pause(TimeDelayConcludeRound);
        // An unmatched part of a bet goes back before the bets slide to the pot: 100 against a
        // lone caller all in for 60 returns 40.
        if (Server.CalculatePotEndRound() is { } returned)
        {
            ShowArrived(returned);
            Seats[returned.ID].ShowReturned(returned.Stack);
            yield return Pause(TimeAnimReturnStack + .5);
        }
        foreach (var seat in Seats) seat.MoveActionItemToPot(Pot.Middle);
        yield return Pause(TimePotMoneyItemMove + TimeFadeActionItem);

        // The bets have now been gathered, so the pot shows the server's settled amount instead of
        // PotInRound.
        Pot.UpdateMoney(Server.PotMoney, doAnim: true);
        Caption.Dissmiss();
        foreach (var player in Server.Players)
        {
            Seats[player.ID].DismissAllEffect();
            // Judged anew from the stack, so a seat with less than one chip, such as .5, counts as
            // all in, and one that got chips back does not.
            Seats[player.ID].ShowAllin(player.MoneyLeft < 1);
        }
        yield return Pause(1);
    }

    IEnumerable<Wait> AnimShowdown()
    {
        // One player at a time: the cards turn up first, and the hand is named once they lie open.
        foreach (var player in Server.GetListPlayingPlayer())
        {
            UpdatePlayerCard(player);
            yield return Pause(TimeCardShowUp);
            ShowHandAtShowdown(player);
            yield return Pause(TimeWaitShowdownEachPlayer);
        }
        yield return Pause(TimeWaitEndGameAfterShowdown);
    }

    /// <summary>
    /// The list has an entry for each payment, so one seat may come up several times, for instance
    /// with a high and a low win.
    /// </summary>
    IEnumerable<Wait> AnimEndGame(IReadOnlyList<Stud5PotPlayer> wins, bool isShowdown)
    {
        foreach (var (index, win) in wins.Index())
        {
            if (isShowdown) yield return Play(AnimWinner(win, isFirst: index == 0));
            if (win.ID == 0) RecordWin(win);
            yield return Pot.MoveMoneyFromPotToSeat(win.Stack, Seats[win.ID]);
            Seats[win.ID].AnimEatMoneyWin();
            ShowArrived(win);
            yield return Pause(TimeDelayBetweenPotWin);
        }
        Buttons.HideAll();
        // Counted once a hand, however many payments there were; a share in any pot makes it a
        // win.
        if (wins.Any(win => win.ID == 0)) Record.ReportWin(1);
        else Record.ReportLose(1);
        yield return Pause(2);
    }

    /// <summary>The user has folded, so nothing that is still to come could pay him.</summary>
    void OnClickRestartNow()
    {
        // The running animation stops before the server leaves the hand, so that it asks for no
        // further turns. AnimStopNow then does the sweep and the closing in its place.
        Timeline.Stop();
        Server.RequestStopGame();
        // AnimEndGame, which would have counted the loss, is not reached on this path.
        Record.ReportLose(1);
        Answer(AnimStopNow());

        IEnumerable<Wait> AnimStopNow()
        {
            yield return Play(AnimClearTable());
            CloseHand(isStopped: true);
        }
    }

    /// <summary>
    /// Serves both returned bets and winnings. The seat has chips again, so its all-in mark is
    /// taken off.
    /// </summary>
    void ShowArrived(Stud5PotPlayer chips)
    {
        Seats[chips.ID].UpdateStackLeft(chips.MoneyLeft);
        Seats[chips.ID].ShowAllin(false);
        if (chips.ID == 0) Money.ShowReturn(chips.Stack);
    }

    void ShowEmoticon(int seat, EmoticonType type)
    {
        if (ShowsEmoticons) Seats[seat].ShowEmoticon(type);
    }
}
