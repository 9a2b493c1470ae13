using Avalonia;
using Avalonia.Controls;

namespace Casino.Stats.Pages;

/// <summary>The best or the lowest hand that the player has held in a game; hidden while there is none.</summary>
public sealed class RecordHand : StackPanel
{
    const int NoLowHand = 99999;

    readonly SectionHeading _heading = new() { Height = 44 };
    readonly JackpotCards _cards = new();
    readonly SerifText _name = new() { Margin = new Thickness(0, 10, 0, 0) };

    public RecordHand() => Children.AddRange([_heading, _cards, _name]);

    /// <summary>Gaps and lettering follow the width of the cards.</summary>
    public double CardWidth
    {
        get => _cards.CardWidth;
        set
        {
            bool isSmall = value < 70;
            (_cards.CardWidth, _cards.Gap) = (value, isSmall ? 3 : 9.5);
            (_heading.FontSize, _name.FontSize) = isSmall ? (18, 18) : (21, 26);
            _cards.Margin = new Thickness(0, isSmall ? 0 : 10, 0, 0);
            _heading.Height = isSmall ? 38 : 44;
        }
    }

    public void ShowHighestCards(GameType gameType)
    {
        string game = Utility.GetGameNameFromGameType(gameType);
        IsVisible = MyPlayerDataSaver.GetInt(game + PlayerPrefKey.PokerHighestHandRank, 0) > 0;
        if (!IsVisible) return;
        var cards = InReadingOrder(Cards(game + PlayerPrefKey.PokerHighestHandCard));
        // The stored value is on the game's own scale; five cards name themselves.
        Show("Best hand", cards, cards.Count == 5 ? Utility.GetRankStringFromInt(CardHandRanker.CalculateHandRankFromListCardID(cards).HandRank, true) : null);
    }

    public void ShowLowestCards(GameType gameType)
    {
        string game = Utility.GetGameNameFromGameType(gameType);
        int rank = MyPlayerDataSaver.GetInt(game + PlayerPrefKey.PokerLowestHandRank, NoLowHand);
        IsVisible = rank < NoLowHand;
        if (IsVisible) Show("Low hand", Cards(game + PlayerPrefKey.PokerLowestHandCard), $"{rank}");
    }

    /// <summary>A four-card game stores only four.</summary>
    static List<int> Cards(string key) =>
        [.. Enumerable.Range(0, 5).Select(i => MyPlayerDataSaver.GetInt($"{key}{i}", -1)).Where(card => card is >= 0 and < 52)];

    /// <summary>Cards of one rank first, then from the highest down.</summary>
    static List<int> InReadingOrder(List<int> cards) =>
    [
        .. from card in cards
           group card by CardUtils.GetCardRankNumber(card, true) into rank
           orderby rank.Count() descending, rank.Key descending
           from card in rank
           select card,
    ];

    void Show(string heading, List<int> cards, string? name)
    {
        (_heading.Text, _cards.Cards, _name.Text) = (heading, cards, name);
        _name.IsVisible = name is not null;
    }
}
