namespace Casino.Games.PaiGow.HouseWays;

/// <summary>How a house way sets seven cards.</summary>
/// <param name="Given">The cards as they lay before.</param>
/// <param name="Highest7CardHand">The hand that the rule went by.</param>
/// <param name="Rules">The rule that was applied, and the one it refers to.</param>
public sealed record HouseWaySetting(
    PaiGowAiType AiType, SetHand Given, SetHand Set, CardHand Highest7CardHand, IReadOnlyList<(string Name, string Text)> Rules)
{
    /// <summary>Empty when the cards lay by the house way already.</summary>
    public IReadOnlyList<PaiGowMove> ListMove => Given.MovesTo(Set);
}
