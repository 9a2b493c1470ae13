using Casino.Games.PaiGow.HouseWays;
using Casino.Games.PaiGow.SideBets;

namespace Casino.Games.PaiGow;

/// <summary>The cards of a hand, and the side bets that the deal has decided.</summary>
/// <param name="NoPushCards">The extra cards that decide a split result, where the variant has them.</param>
/// <param name="MustUseHouseWay">Unequal wagers on the two hands leave the player no choice.</param>
public sealed record PaiGowDeal(
    SetHand User, HouseWaySetting Dealer, (int User, int Dealer)? NoPushCards, bool MustUseHouseWay,
    PaiGowSideBetResult EmperorChallenge, PaiGowSideBetResult Insurrance, PaiGowSideBetResult Lucky8s, PaiGowSideBetResult Jokolo);
