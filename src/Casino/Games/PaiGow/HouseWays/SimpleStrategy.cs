/*
 * Plays as Canterbury does, except that five aces give way to a pair of kings in front.
 */
namespace Casino.Games.PaiGow.HouseWays;

public sealed class SimpleStrategy : Canterbury
{
    public override bool AlwaysSplitsFiveAces => false;
}
