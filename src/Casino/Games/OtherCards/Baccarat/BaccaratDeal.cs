namespace Casino.Games.OtherCards.Baccarat;

/// <summary>Both hands as they end, third cards included.</summary>
public sealed record BaccaratDeal(IReadOnlyList<int> UserCards, IReadOnlyList<int> BankerCards);
