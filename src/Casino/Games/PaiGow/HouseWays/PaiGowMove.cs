namespace Casino.Games.PaiGow.HouseWays;

/// <summary>A card of the low hand and the card of the high hand that it changes places with.</summary>
public readonly record struct PaiGowMove(int OriginCard, int DestinationCard);
