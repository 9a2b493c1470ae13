namespace Casino.Games.HorseRace;

/// <summary>The rules of the horse race. The four aces are the horses; every other card moves the ace of its suit.</summary>
public sealed class HorseRaceServer : BaseGameServer
{
    public const int CardsToWin = 8;

    /// <summary>With more start cards a suit would have too few left to reach the finish.</summary>
    const int StartCards = 7, MostStartCardsOfASuit = 4;

    HorseRaceDeal? _race;
    KeyValuePair<CardSuit, decimal>[] _bets = [];
    decimal _betMoney;

    /// <summary>From the top lane down.</summary>
    public static IReadOnlyList<CardSuit> Horses { get; } = [CardSuit.Spades, CardSuit.Clubs, CardSuit.Diamonds, CardSuit.Hearts];

    protected override decimal RefillAmount => GameSetting.DEFAULT_ADS_MONEY + 3 * (_betMoney = OrLastBet(_betMoney));

    /// <summary>What a horse with so many start cards pays to 1.</summary>
    public static int GetPayoutOfCount(int count) => count switch { 1 => 2, 2 => 3, 3 => 5, 4 => 7, _ => 1 };

    /// <summary>Draws the start cards and the whole race. Nothing is staked yet.</summary>
    public HorseRaceDeal? RequestStartGame()
    {
        if (_race is not null) return null;
        List<int> start, race = [];
        do
        {
            GenerateCard(1);
            Shoe.RemoveAll(card => card < Horses.Count);
            start = Draw(StartCards);
        } while (MostOfASuit(start) > MostStartCardsOfASuit);
        do race.Add(GetCardFromList(1));
        while (MostOfASuit(race) < CardsToWin);
        return _race = new HorseRaceDeal(start, race);
    }

    /// <summary>Takes the stakes, once a race; false when there are none or they do not fit.</summary>
    public bool RequestBet(IReadOnlyDictionary<CardSuit, decimal> bets)
    {
        if (_race is null || bets.Values.Sum() <= 0 || !OpenHand([.. bets.Values])) return false;
        _bets = [.. bets];
        return true;
    }

    /// <summary>Settles the bets in the order in which they were made.</summary>
    public IReadOnlyList<HorseRaceResult>? RequestResult()
    {
        if (_race is not { } race || !TryCloseHand()) return null;
        _race = null;
        var won = new PayRow("Win", race.GetPayoutOfSuit(race.WinningSuit));
        return [.. _bets.Select(bet => new HorseRaceResult(bet.Key, Settle(bet.Value, bet.Key == race.WinningSuit ? won : PayRow.Lost)))];
    }

    static int MostOfASuit(List<int> cards) => cards.CountBy(CardUtils.GetCardSuit).Max(suit => suit.Value);
}
