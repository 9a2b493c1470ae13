/*
 * Runs a hand in two calls. RequestStartGame takes the stakes, deals three cards to each side and
 * settles Ace Plus from the player's cards alone; RequestRaise then closes the hand and settles
 * Ante and Play against the dealer. The bet and both card lists stay in fields between the calls,
 * so a raise depends on the start before it.
 */
using static Casino.Games.BlackjackFamily.BlackjackHandRanker;

namespace Casino.Games.BlackjackFamily.ThreeCard;

/// <summary>The rules of Three Card Blackjack: no card is drawn, nobody busts, and the dealer must qualify.</summary>
public sealed class ThreeCardBlackjackServer : BaseGameServer
{
    const int QualifiesWith = 17;

    List<int> _listUserCard = [], _listDealerCard = [];
    decimal _currentBetMoney;

    protected override decimal RefillAmount => GameSetting.DEFAULT_ADS_MONEY + OrLastBet(_currentBetMoney);

    /// <summary>Takes the stakes, deals from a fresh deck and settles Ace Plus.</summary>
    public ThreeCardBlackjackDeal? RequestStartGame(decimal betMoney, Wager acePlus)
    {
        if (!OpenHand(betMoney, acePlus.Amount)) return null;
        GenerateCard(1);
        (_currentBetMoney, _listUserCard, _listDealerCard) = (betMoney, Draw(3), Draw(3));
        var hand = GetHandRank(_listUserCard);
        return new ThreeCardBlackjackDeal(_listUserCard, _listDealerCard, hand, Settle(acePlus, hand.AcePlusWinType));
    }

    /// <summary>Plays for one more ante, or folds.</summary>
    public ThreeCardBlackjackResult? RequestRaise(bool isRaise)
    {
        decimal play = isRaise ? _currentBetMoney : 0;
        if (!TryCloseHand(play)) return null;
        ThreeCardBlackjackHandRank user = GetHandRank(_listUserCard), dealer = GetHandRank(_listDealerCard);
        // The cases below are tried in order: a fold loses whatever the cards, a player's
        // blackjack wins without a comparison, and only then does the dealer's 17 matter.
        bool isQualified = dealer.Point >= QualifiesWith;
        var result = !isRaise ? BlackjackResult.LOSE
            : user.IsBlackjack ? BlackjackResult.WIN
            : isQualified ? CompareHand(user, dealer)
            : BlackjackResult.DRAW;
        var row = PayRow.Of(result.ToCompareResult());
        // Play is pushed whenever the dealer fails to qualify, even if Ante wins: a player's
        // blackjack against a dealer's 16 wins Ante and pushes Play.
        return new ThreeCardBlackjackResult(result, dealer, isQualified, Settle(_currentBetMoney, row), Settle(play, isQualified ? row : PayRow.Push));
    }

    static ThreeCardBlackjackHandRank GetHandRank(List<int> cards)
    {
        // Of equal hands the one that is listed first counts.
        int[][] choices = [[cards[0], cards[2]], [cards[0], cards[1]], [cards[1], cards[2]], [.. cards]];
        var best = choices.Select(choice => GetHandInfo(choice)).Aggregate((kept, next) => CompareHand(kept, next) == BlackjackResult.LOSE ? next : kept);
        return new ThreeCardBlackjackHandRank(best) { AcePlusWinType = GetAcePlusType(cards) };
    }

    /// <summary>
    /// Narrow cases stand before wide ones: two aces with a ten stop at (2, 1), and without a ten
    /// they fall to (2, _).
    /// </summary>
    static ThreeCardBlackjackAcePlusWinType GetAcePlusType(List<int> cards) => (CountAce(cards), CardUtils.CountContainsCardRankValue(10, cards)) switch
    {
        (3, _) => ThreeCardBlackjackAcePlusWinType.AAA,
        (2, 1) => ThreeCardBlackjackAcePlusWinType.AAT,
        (2, _) => ThreeCardBlackjackAcePlusWinType.AAx,
        (1, 2) => ThreeCardBlackjackAcePlusWinType.ATT,
        (1, 1) => ThreeCardBlackjackAcePlusWinType.ATx,
        (1, _) => ThreeCardBlackjackAcePlusWinType.Axx,
        _ => ThreeCardBlackjackAcePlusWinType.No_Ace,
    };
}
