namespace Casino.Table;

/// <summary>
/// The base of a table's rules: deals, ranks, settles and answers at once. It knows no control, place or time, so it
/// can be tested alone.
/// </summary>
public abstract class BaseGameServer
{
    /// <summary>The shoe: the cards still to be drawn, in no particular order.</summary>
    protected List<int> Shoe { get; private set; } = [];

    protected static UserController Wallet => UserController.GetInstance();

    /// <summary>The poker jackpot that the current hand wins.</summary>
    public virtual PokerJackpotType GetPokerJackpotType() => PokerJackpotType.Flush;

    /// <summary>The cards that decide the poker jackpot.</summary>
    public virtual IReadOnlyList<int> GetPokerJackpotCards() => [];

    public virtual BlackjackJackPot GetBlackjackJackpotType() => BlackjackJackPot.NONE;

    /// <summary>Grants a refill that is large enough for what waits to be decided.</summary>
    public abstract void RequestGetMoneyAfterWatchAds();

    /// <summary>The player leaves in mid-hand: bets that the cards have decided, but that wait to be shown, are paid.</summary>
    public virtual void SettleRest()
    {
    }

    /// <summary>Replaces the shoe with complete decks.</summary>
    public void GenerateCard(int deckCount) => Shoe = CardUtils.GenerateRandomDeck(deckCount);

    /// <summary>Draws one card; an empty shoe is filled first.</summary>
    public int GetCardFromList(int deckCount)
    {
        if (Shoe.Count == 0) GenerateCard(deckCount);
        return CardUtils.GetCardFromList(Shoe);
    }

    /// <summary>Forgets what belongs to the last hand.</summary>
    public virtual void ResetStartGame()
    {
    }

    /// <summary>Remembers the bankroll before any stake of this hand.</summary>
    protected static void LogStartGameMoney() => Wallet.BeginHand();

    /// <summary>Grants chips that the player asked for, and tells the table.</summary>
    protected static void GrantRefill(decimal amount)
    {
        Wallet.Refill(amount);
        Wallet.ChipFromFreeBankroll += amount;
        Messenger.Broadcast(MessengerDefine.RequestGetMoneyAfterWatchAds);
    }
}
