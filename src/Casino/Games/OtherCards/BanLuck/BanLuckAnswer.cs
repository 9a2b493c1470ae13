namespace Casino.Games.OtherCards.BanLuck;

/// <summary>How a hand stands after a request: the banker's cards, and the seats that it has settled.</summary>
/// <param name="IsFinish">The hand is over.</param>
public sealed record BanLuckAnswer(BanLuckHandInfo UserHandInfo, IReadOnlyList<BanLuckComResult> ListComResult, bool IsFinish);
