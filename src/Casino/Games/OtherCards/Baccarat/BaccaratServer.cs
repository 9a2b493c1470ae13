namespace Casino.Games.OtherCards.Baccarat;

/// <summary>The rules of Baccarat. The wager always backs the Player hand.</summary>
/// <param name="keepsLastCards">The last cards of a shoe stay in it when fresh decks come.</param>
public sealed class BaccaratServer(bool keepsLastCards) : BaseGameServer
{
    const int Decks = 6, MostCardsOfAHand = 6;

    /// <summary>With the wager, which a tie returns, nine wagers come back.</summary>
    static readonly PayRow _tie = new("Tie", Odds.For(8));

    List<int> _listUserCard = [], _listDealerCard = [];
    decimal _currentBetMoney, _tieBetMoney;

    protected override decimal RefillAmount => GameSetting.DEFAULT_ADS_MONEY + 2 * OrLastBet(_currentBetMoney);

    /// <summary>An ace counts 1; tens and pictures count nothing.</summary>
    public static int GetPointOfCard(int cardID) => cardID / 4 + 1 is < 10 and var point ? point : 0;

    public static int GetPointOfHand(IEnumerable<int> cards) => cards.Sum(GetPointOfCard) % 10;

    /// <summary>Takes the wager, and as much again for a tie bet, and deals both hands to their end.</summary>
    public BaccaratDeal? RequestStartGame(decimal betMoney, bool isTieBet)
    {
        decimal tieBetMoney = isTieBet ? betMoney : 0;
        if (betMoney <= 0 || !OpenHand(betMoney, tieBetMoney)) return null;
        (_currentBetMoney, _tieBetMoney) = (betMoney, tieBetMoney);
        if (Shoe.Count < MostCardsOfAHand) Shoe = [.. keepsLastCards ? Shoe : [], .. CardUtils.GenerateRandomDeck(Decks)];
        (_listUserCard, _listDealerCard) = (Draw(2, Decks), Draw(2, Decks));
        DrawThirdCards(GetPointOfHand(_listUserCard), GetPointOfHand(_listDealerCard));
        return new BaccaratDeal(_listUserCard, _listDealerCard);
    }

    public BaccaratResult? RequestEndgame()
    {
        if (!TryCloseHand()) return null;
        int lead = GetPointOfHand(_listUserCard) - GetPointOfHand(_listDealerCard);
        return new BaccaratResult(
            Player: Settle(_currentBetMoney, lead switch { > 0 => PayRow.EvenMoney, 0 => PayRow.Push, _ => PayRow.Lost }),
            Tie: Settle(_tieBetMoney, lead == 0 ? _tie : PayRow.Lost));
    }

    void DrawThirdCards(int player, int banker)
    {
        if (player >= 8 || banker >= 8) return;
        if (player <= 5) _listUserCard.Add(GetCardFromList(Decks));
        // A house rule: against a Player who stands, the Banker draws on 6 too.
        bool bankerDraws = _listUserCard is [_, _, var third] ? DrawsAgainst(banker, GetPointOfCard(third)) : banker <= 6;
        if (bankerDraws) _listDealerCard.Add(GetCardFromList(Decks));
    }

    static bool DrawsAgainst(int banker, int playersThird) => banker switch
    {
        <= 2 => true,
        3 => playersThird != 8,
        4 => playersThird is >= 2 and <= 7,
        5 => playersThird is >= 4 and <= 7,
        6 => playersThird is 6 or 7,
        _ => false,
    };
}
