using Casino.Games;
using HandPlayer;

namespace Casino.Tests.Hands;

public class WanderTests
{
    public static TheoryData<string> Tables => [.. TableList.All.Keys];

    /// <summary>Whatever is pressed, no table throws, sticks or loses chips. Longer: <c>HandPlayer --wander</c>.</summary>
    [Theory]
    [MemberData(nameof(Tables))]
    public void NoTableBreaks(string scene) => Wanderer.Wander(scene, seed: 1, minutes: 2);

    [Theory]
    [MemberData(nameof(Tables))]
    public void NoTableBreaksAlone(string scene) => Wanderer.Wander(scene, seed: 2, minutes: 1, isSingleGame: true);
}
