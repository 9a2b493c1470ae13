using Avalonia;
using Casino.Games.BlackjackFamily.Hands;

namespace Casino.Games.BlackjackFamily;

/// <summary>
/// The base of the tables where hands are hit, doubled and split: the hands and the dealer on the felt, and the parts
/// of the show that all of them have. A table calls <see cref="LayHands"/> once its markup is loaded.
/// </summary>
public abstract class BaseBlackjackScene : BaseDealerScene
{
    readonly HandRankItem _shuffled = new() { EndsAt = new Point(1590, 158) };

    protected PlayerHands Hands { get; private set; } = null!;

    protected DealerHand Dealer { get; private set; } = null!;

    /// <param name="hands">How many the player is dealt.</param>
    protected void LayHands(int hands = 1)
    {
        (Hands, Dealer) = (new PlayerHands(Furniture, hands), new DealerHand(Furniture));
        Furniture.Texts.Add(_shuffled);
    }

    /// <summary>Puts a decision to the player on the pad beside the hands.</summary>
    /// <inheritdoc cref="BlackjackPad.Lay"/>
    protected void AskOnPad(params IReadOnlyList<TableAction?> cells) => Ask(BlackjackPad.Lay(Hands.Layout.PadX, cells));

    protected void AskForInsurance(decimal price, Action<bool> answer) =>
        AskOnPad(new("Continue", () => answer(false)) { IsWayOut = true }, new("Insurance", () => answer(true), price, IsGold: true));

    protected IEnumerable<Wait> ShowHoleCard(double beforeRank, double after)
    {
        Dealer.ShowDealerCard();
        yield return Pause(beforeRank);
        Dealer.ShowRank();
        yield return Pause(after);
    }

    /// <summary>Two cards to each hand, then to the dealer; all but the hole card are turned up.</summary>
    protected IEnumerable<Wait> DealFirstCards(IReadOnlyList<int> dealerCards, params IReadOnlyList<IReadOnlyList<int>> hands)
    {
        foreach (var (row, cards) in Hands.InPlay.Select(hand => hand.Row).Zip(hands).Append((Dealer.Row, dealerCards)))
        {
            row.Count = cards.Count; // so the first card flies to its place at once
            yield return row.Deal(cards, Cards.TimeCardMove / 2);
            row.Count = 0;
        }
        yield return Pause(.325);
        foreach (var hand in Hands.InPlay)
        {
            yield return hand.Row.TurnUp();
            yield return Pause(.2);
        }
        Dealer.Row.TurnUp(..1);
    }

    /// <summary>Says so when the server has shuffled for the cards that are dealt now.</summary>
    protected void TellOfShuffle()
    {
        if (Server is BaseGameServerBlackjack server && server.TakeShuffleNews()) _shuffled.ShowCustom("The deck was shuffled", 2.15 * Speed);
    }

    /// <summary>A natural is paid in two stacks: even money, and the rest at its right.</summary>
    protected void LayBlackjackWin(PlayerHand hand, BetResult result)
    {
        Croupier.LayBeside(hand.Ring, result.Stake);
        Furniture.Chips.Join(hand.Ring, Furniture.Chips.AddChipWin(result.Win - result.Stake, hand.Ring.Stacks[0].Moved(new Vector(Hands.Layout.Apart, 0))));
    }

    /// <summary>Each hand with three aces or more wins its prize, where the jackpot is for aces and its bet was taken.</summary>
    protected IEnumerable<Wait> AnimWinJackpot()
    {
        if (Furniture.Jackpot is not BlackjackJackpotController || !Furniture.JackpotBet.IsPlaced) yield break;
        foreach (var hand in Hands.InPlay)
        {
            var type = BaseGameServerBlackjack.GetJackpotType(hand.CardIds);
            if (type == BlackjackJackPot.NONE) continue;
            Card[] aces = [.. hand.Row.Cards.Where(card => BlackjackHandRanker.IsAceCard(card.ID))];
            Cards.Light([], isWin: true);
            yield return Wait.Seconds(.5);
            Cards.Light(aces, isWin: true);
            yield return Pause(1.5);
            yield return Furniture.JackpotBet.AnimWin(type, [.. aces.Take(4).Select(card => card.ID)]);
            Cards.ResetHightLight();
            foreach (var lost in Hands.InPlay.Where(each => each.IsOut)) lost.Darken();
        }
    }

    /// <summary>The bets are collected: labels and cards go, and the rings close up.</summary>
    protected IEnumerable<Wait> ClearHands()
    {
        Hands.HideLabels();
        yield return SweepTable();
        Hands.Reset();
    }
}
