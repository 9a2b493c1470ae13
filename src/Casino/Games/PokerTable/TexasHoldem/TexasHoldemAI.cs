/*
 * Picks the computer players for a Texas Hold'em table and decides their moves and raises. A level
 * sets the mix of characters and shifts their IQ; in play, the type settles how much of the board
 * goes into the ranking of both hands. A character that feels ahead goes through PlayOn, the
 * others give up. No state is kept between calls.
 */
using Casino.Games.PokerTable.Computers;
using Casino.Games.PokerTable.Engine;
using static Casino.Games.PokerTable.Computers.Stud5AiCharacterType;
using static Casino.Games.PokerTable.Engine.Stud5Action;

namespace Casino.Games.PokerTable.TexasHoldem;

/// <summary>The computer players of Texas Hold'em. All see their opponent's cards; they differ in how much of the board they foresee.</summary>
public static class TexasHoldemAI
{
    /// <summary>
    /// Indexed by the round, so the round must be 0 to 3; the value grows as more of the board lies
    /// open.
    /// </summary>
    static readonly double[] _confidences = [.3, .5, .6, .8];

    static CharacterPool Pool => CharacterPool.Holdem;

    /// <summary>The characters from seat 1 on.</summary>
    /// <param name="aiLevel">From 1, the weakest, to 9; 0 leaves them to chance.</param>
    public static List<Stud5AiCharacter> GetRandomCharacter(int playerCount, int aiLevel)
    {
        int tries = playerCount == GameSetting.OMAHA_MAX_PLAYER ? 2 : 1;
        if (aiLevel == 0) return Pool.LineUp(playerCount, 40, 20, tries);
        // The types are drawn anew at each call of the lambda, so one table can mix tiers.
        var lineUp = Pool.LineUp(playerCount, aiLevel > 5 ? 40 : 0, aiLevel > 5 ? 0 : 20, tries, () => Pool.Draw(TypesFor(aiLevel)));
        // Level 1 takes 8 off the IQ, level 5 leaves it and level 9 adds 8. The with expression
        // makes copies, so the drawn characters themselves stay unchanged.
        return lineUp.ConvertAll(character => character with { IQ = character.IQ + 2 * aiLevel - 10 });
    }

    /// <param name="board">All five cards, also those that are not dealt yet.</param>
    public static Stud5Action CalculateAction(Stud5Player player, Stud5Player com, IReadOnlyList<int> board, IReadOnlyList<Stud5Action> possibleActions, int round)
    {
        var choice = new Choice(com.ComCharacterInfo!, possibleActions, _confidences[round]);
        // Normal players count the dealt board: 0, 3, 4, then 5 cards. Smart counts 3, 4, 5 and 6,
        // one card ahead after the flop, and Take stops at the fifth. The other types know the
        // whole board from the start.
        int seen = choice.Character.Type switch
        {
            Smart => round + 3,
            Normal or NormalSeeOnlyFaceUp => round == 0 ? 0 : round + 2,
            _ => board.Count,
        };
        int own = RankOf(com);
        var action = choice.Character.FeelsAhead(own, RankOf(player)) ? PlayOn(choice, own > CardHandRank.FLUSH_RANK) : choice.GiveUp();
        return round == 0 ? choice.ThinkOver(action) : action;

        int RankOf(Stud5Player seat) => CardHandRanker.CalculateHandRankFromListCardID([.. seat.Cards, .. board.Take(seen)]).HandRank;
    }

    public static decimal CalculateRaiseMoney(Stud5Player com, decimal minRaise, int round) =>
        (com.MoneyLeft - minRaise) * com.ComCharacterInfo!.IQ / 100 * HoldemAI.StreetFactor(round) + minRaise;

    static IReadOnlyList<Stud5AiCharacterType> TypesFor(int aiLevel)
    {
        // The argument falls from 24 at level 4 to 4 at level 9, while the one for GodTier below
        // rises from 12 to 27.
        if (aiLevel <= 3 || CharacterPool.Happens(40 - 4 * aiLevel)) return Pool.TrashTier;
        if (CharacterPool.Happens(3 * aiLevel)) return Pool.GodTier;
        return aiLevel <= 8 ? Pool.Common : [ExtremeHacker];
    }

    /// <summary>Here a raise comes before an all-in, which is dared half as often.</summary>
    static Stud5Action PlayOn(Choice choice, bool isSure)
    {
        // Each chain is an order of preference: a null hands over to the next choice, and First or
        // Second closes it.
        return choice.Character.Type switch
        {
            ExtremeHacker => Press() ?? choice.Take(ALL_IN) ?? choice.First,
            Smart => Press() ?? choice.Take(ALL_IN) ?? choice.Second,
            Hacker => (choice.IsBold(choice.Confidence, isSure) ? Press() ?? choice.Dare(ALL_IN, choice.Confidence) : choice.Take(CHECK)) ?? choice.Second,
            Stupid => PressIfBold() ?? choice.Second,
            Normal or NormalSeeOnlyFaceUp => PressIfBold() ?? choice.First,
            _ => choice.Take(BET) ?? choice.Take(RAISE) ?? choice.Second,
        };

        Stud5Action? PressIfBold() => choice.IsBold(1, isSure) ? Press() ?? choice.Take(ALL_IN) : choice.Take(CHECK);

        Stud5Action? Press() => Raise() ?? choice.Take(CALL) ?? choice.Take(BET) ?? choice.Take(RAISE);

        // When no raise is offered, this gives null without trying an all-in, and Press goes on to
        // a call or a bet.
        Stud5Action? Raise() => choice.Offered.Contains(RAISE) ? choice.Dare(RAISE, 1) ?? choice.Dare(ALL_IN, choice.Confidence / 2) : null;
    }
}
