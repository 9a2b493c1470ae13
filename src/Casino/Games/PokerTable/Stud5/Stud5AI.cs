/*
 * Decides what a computer player does in Five Card Stud, how much it stakes and how long it seems
 * to think. The character type first settles which cards count, then both hands are ranked over
 * that same range, and the character's feeling of being ahead picks between playing on and giving
 * up. It keeps no state of the hand: round, variant and players come in with each call.
 */
using Casino.Games.PokerTable.Computers;
using Casino.Games.PokerTable.Engine;
using static Casino.Games.PokerTable.Computers.Stud5AiCharacterType;
using static Casino.Games.PokerTable.Engine.Stud5Action;

namespace Casino.Games.PokerTable.Stud5;

/// <summary>The computer players of Five Card Stud. Most see hidden cards, and some those that are not dealt yet.</summary>
public static class Stud5AI
{
    const double Confidence = 1.1;

    static readonly CharacterPool _pool = new(
        [
            ExtremeHacker, Hacker, Smart, Normal, Normal, NormalSeeOnlyFaceUp, NormalSeeOnlyFaceUp, NormalSeeOnlyFaceUp, NormalSeeOnlyFaceUp,
            Reckless, RecklessOnlyCurrentRound, Stupid, Stupid,
        ],
        [ExtremeHacker, Hacker, Smart], [NormalSeeOnlyFaceUp, RecklessOnlyCurrentRound, Stupid, Stupid], LeastNormalIq: 20, RecklessIqBelow: 60);

    /// <summary>The characters from seat 1 on.</summary>
    public static List<Stud5AiCharacter> GetRandomCharacter(int playerCount) => _pool.LineUp(playerCount, 20, 20);

    public static Stud5Action CalculateAction(Stud5Player player, Stud5Player com, IReadOnlyList<Stud5Action> possibleActions, int round, Stud5Variants gameVariant)
    {
        var choice = new Choice(com.ComCharacterInfo!, possibleActions, Confidence);
        // The round starts at 0, when two cards are dealt. In round 1 Smart counts four cards, one
        // more than are dealt; Normal counts three; the 1.. range leaves out the first card, in
        // the computer's own hand too. Smart's range ends at 6 in round 3, but Take stops at the
        // fifth card.
        var seen = choice.Character.Type switch
        {
            Smart => ..(round + 3),
            Normal => ..(round + 2),
            NormalSeeOnlyFaceUp or RecklessOnlyCurrentRound => 1..(round + 2),
            _ => Range.All,
        };
        int own = RankOf(com);
        bool isSure = own > CardHandRank.FLUSH_RANK && gameVariant == Stud5Variants.ONE_DOWN_THREE_UP_ONE_DOWN;
        return choice.Character.FeelsAhead(own, RankOf(player)) ? choice.PlayOn(isSure) : choice.GiveUp();

        int RankOf(Stud5Player seat) => CardHandRanker.CalculateHandRank(new CardHand(seat.Cards.Take(seen))).HandRank;
    }

    /// <summary>The least bet or raise and a part of the chips beyond it: twice as much in a raise, and again in the last round.</summary>
    public static decimal CalculateActionMoney(Stud5Player com, Stud5Action action, decimal minRaise, int round) =>
        minRaise + (com.MoneyLeft - minRaise) * (round == PokerTableServer.LAST_ROUND_INDEX ? 1 : .5m) * com.ComCharacterInfo!.IQ / (action == BET ? 200 : 100);

    /// <summary>Seconds that it seems to think.</summary>
    public static double CalculateTimeComThink(Stud5Action lastAction, Stud5Action currentAction, int round)
    {
        double reading = lastAction switch { CHECK => .5, BET => 1, CALL => 1.5, RAISE => 2, _ => 0 };
        double deciding = currentAction switch { CHECK => Between(.5, 1.05), CALL => 1, BET => Between(1.5, 2.5), ALL_IN => Math.Round(Between(2, 3)), _ => 2 };
        // A call after a bet gives (1 + 1) * .6 = 1.2 seconds. Hesitation is .049 in round 0 and
        // .245 in the last round, so the whole comes to about 1.3 and at most 1.83 seconds.
        double time = (reading + deciding) * .6, hesitation = Math.Max(round / (2.0 * PokerTableServer.LAST_ROUND_INDEX), .1) * .49;
        return time + hesitation * (time + 2 * Between(.25, .69));

        static double Between(double least, double most) => double.Lerp(least, most, Run.Current.Chance.Fraction());
    }
}
