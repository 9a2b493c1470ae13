namespace Casino.Games.OtherCards.HiLo;

/// <summary>A decided call.</summary>
/// <param name="DealCards">All that were drawn for it: those of the face-up card's rank, then the one that decides.</param>
/// <param name="CardsAfterAK">Those drawn to replace a deciding ace or king; the last one lies face up next.</param>
/// <param name="IsHigh">The deciding card was the higher one.</param>
/// <param name="WinMoney">What this call has added to the running amount, in whole chips.</param>
public sealed record HiLoCall(IReadOnlyList<int> DealCards, IReadOnlyList<int> CardsAfterAK, bool IsHigh, bool IsWin, decimal WinMoney);
