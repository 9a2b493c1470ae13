/*
 * Checks the wanderer, which presses whatever a table offers until enough hands are played, and
 * the failures it reports. The tables are a scene known to the tests alone, one whose server adds
 * chips, one that deals nothing and one that breaks at a set time. The last test feeds a failure
 * back in as a hand file.
 */
using Avalonia.Controls;
using Casino.Tests.Table.SmallTable;
using HandPlayer;
using HandPlayer.Wandering;

namespace Casino.Tests.Hands;

public class WandererTests
{
    [Fact]
    public void PlaysATableThatOnlyATestKnows() =>
        Assert.Contains(": 3 hands", new Wander(SceneName.Velmaro) { Hands = 3, Make = () => new HighestCardScene() }.Play());

    [Fact]
    public void NoticesAServerThatMintsChips() => Assert.Contains("moved by 1000 more than the table showed",
        Assert.Throws<HandFailure>(new Wander("Mint") { Hands = 3, Make = () => new HighestCardScene(minted: 1000) }.Play).Message);

    [Fact]
    public void FailsWhereNoHandIsDealt() =>
        Assert.Contains("no hand was dealt", Assert.Throws<HandFailure>(new Wander("Dead") { Make = () => new Dead() }.Play).Message);

    [Fact]
    public void ItsFailureIsAHandFileThatLeadsToTheSamePlace()
    {
        static SceneControl BreaksAfterTwoMinutes()
        {
            // After 120 seconds the break puts the bankroll of that moment into its message.
            new Timeline(Run.Current.Clock, TimeBase.Real).After(120, () => throw new HandFailure($"expect chips {UserController.GetInstance().BankRoll}"));
            return Casino.Games.TableList.All[SceneName.Velmaro]();
        }
        string failure = Assert.Throws<HandFailure>(new Wander(SceneName.Velmaro) { Make = BreaksAfterTwoMinutes }.Play).Message;
        // The first line of the failure ends with the expectation, behind the last colon.
        string expectation = failure.Split('\n')[0].Split(": ")[^1];

        // Had the bankroll not moved, the replay would prove nothing.
        Assert.NotEqual("expect chips 250000", expectation);
        // The last line of the failure gives way to the expectation. The replay has no timer that
        // throws, so it passes if the written steps lead to the same bankroll.
        Hand.Play(new HandFile("replay.hand", $"{failure[..failure.LastIndexOf('\n')]}\n{expectation}"), null);
    }

    sealed class Dead : SceneControl
    {
        /// <summary>
        /// The button has no handler, so pressing it starts no hand.
        /// </summary>
        public Dead() => Content = new Button { Content = "Deal" };
    }
}
