/*
 * Holds the settings of the shoe games in two instances, one for Spanish 21 and one for the other
 * tables. Both offer the same choices, but save them under different keys and differ in the usual
 * number of redoubles. Tables put the settings into their option lists and turn them into server
 * rules by reading Rules.
 */
using Casino.Games.BlackjackFamily.SideBets;
using static Casino.Wallet.PlayerPrefKey;

namespace Casino.Games.BlackjackFamily;

/// <summary>The settings of the tables that deal from a shoe. Spanish 21 keeps its own; the others share theirs.</summary>
public sealed class Spanish21SettingPanel
{
    /// <summary>
    /// The flag picks a separate key for each setting, so a change at one kind of table leaves the
    /// other alone. The constructor is private, which keeps it to the two instances below.
    /// </summary>
    Spanish21SettingPanel(bool isBlackjack)
    {
        var usual = new BlackjackRules(RedoubleCount: isBlackjack ? 0 : 2);
        // Range(4, 5) means five values from 4 on, so 4 to 8 decks.
        DeckCount = new("Decks", () => isBlackjack ? BlackjackDeckCount : Spanish21DeckCount,
            [.. Enumerable.Range(4, 5).Select(decks => (decks, $"{decks}"))], usual.DeckCount);
        // The saved value is a percentage in steps of 5, from 5 to 75; 0 stands for a shuffle
        // after each hand.
        ShuffleMode = new("Shuffle", () => isBlackjack ? BlackjackShuffleMode : Spanish21ShuffleMode,
            [(0, "After each hand"), .. Enumerable.Range(1, 15).Select(step => (5 * step, $"After {5 * step}% cards"))], usual.ShuffleMode);
        // Redoubling is off at first for the blackjack tables and allowed twice in Spanish 21.
        RedoubleCount = new("Redouble", () => isBlackjack ? BlackjackRedoubleCount : Spanish21RedoubleCount,
            [(0, "No"), (1, "1 time"), (2, "2 times")], usual.RedoubleCount);
        Hit17 = new("Dealer hits soft 17", isBlackjack ? BlackjackHit17 : Spanish21Hit17, usual.Hit17);
        AlwayShowDealerCard = new("Always show the dealer's card", isBlackjack ? BlackjackAlwayShowDealerCard : Spanish21AlwayShowDealerCard, isOnAtFirst: false);
        MatchDealerUp = BlackjackPayTables.MatchDealer("Match Up", isBlackjack ? BlackjackEnableMatchDealer : Spanish21EnableMatchDealer);
        MatchDealerDown = BlackjackPayTables.MatchDealer("Match Down", isBlackjack ? BlackjackEnableMatchDealerDown : Spanish21EnableMatchDealerDown);
    }

    public static Spanish21SettingPanel Blackjack { get; } = new(isBlackjack: true);

    public static Spanish21SettingPanel Spanish21 { get; } = new(isBlackjack: false);

    public SettingChoice DeckCount { get; }

    public SettingChoice ShuffleMode { get; }

    public SettingChoice RedoubleCount { get; }

    public SettingSwitch Hit17 { get; }

    public SettingSwitch AlwayShowDealerCard { get; }

    public SettingSideBet MatchDealerUp { get; }

    public SettingSideBet MatchDealerDown { get; }

    /// <summary>The rows that every such table offers.</summary>
    public IReadOnlyList<Setting> Options => [SettingList.AutoRebet, DeckCount, ShuffleMode, Hit17, AlwayShowDealerCard];

    /// <summary>
    /// Each read builds new rules from the present values. Rules handed out earlier do not follow a
    /// later change, so the holder must be given new ones.
    /// </summary>
    public BlackjackRules Rules => new(DeckCount.Value, ShuffleMode.Value, Hit17.IsOn, RedoubleCount.Value);
}
