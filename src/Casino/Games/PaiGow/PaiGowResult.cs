using Casino.Games.PaiGow.HouseWays;
using Casino.Games.PaiGow.SideBets;

namespace Casino.Games.PaiGow;

/// <summary>A settled hand.</summary>
public sealed record PaiGowResult(
    SetHand User, PaiGowShowdown Showdown, BetResult Ante, BetResult LowHand, BetResult HighHand,
    PaiGowSideBetResult Fortune, PaigowFortuneWinType FortuneWinType, PaiGowSideBetResult PushAceHigh);
