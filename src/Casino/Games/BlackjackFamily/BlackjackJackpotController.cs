/*
 * Sets up the jackpot panel for aces with its key, rule text, prizes and best hand; the prize
 * filter relies on the numeric order of BlackjackJackPot, dropping keys below THREE_A_DIFF_SUIT.
 */
namespace Casino.Games.BlackjackFamily;

/// <summary>The jackpot for aces.</summary>
public sealed class BlackjackJackpotController : BaseJackpotPanelController
{
    public BlackjackJackpotController() => (JackPotKey, Rule) = (ServerDataKey.Blackjack, "Based on the aces in one of your hands. Every split costs 2 chips again.");

    /// <summary>Two aces win nothing at any table.</summary>
    protected override IEnumerable<JackpotPrize> Prizes =>
        JackpotPrize.Blackjack.Where(prize => prize.Key >= BlackjackJackPot.THREE_A_DIFF_SUIT).Select(prize => prize.Value);

    protected override IReadOnlyList<int> BestHand => [3, 2, 3, 2];
}
