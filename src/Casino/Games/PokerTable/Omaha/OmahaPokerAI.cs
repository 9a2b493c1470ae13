using Casino.Games.PokerTable.Computers;
using Casino.Games.PokerTable.Engine;
using static Casino.Games.PokerTable.Computers.Stud5AiCharacterType;

namespace Casino.Games.PokerTable.Omaha;

/// <summary>The computer players of Omaha. All see their opponent's cards and the whole board from the start.</summary>
public static class OmahaPokerAI
{
    /// <summary>Stands for no low hand, and so counts as better than any: the computer players get this wrong.</summary>
    const int NoLow = -1;

    static readonly double[] _confidences = [.5, .6, .7, 1];
    static readonly CharacterPool _pool = CharacterPool.Holdem with { GodTier = [ExtremeHacker, Hacker, Hacker] };

    /// <summary>The characters from seat 1 on.</summary>
    public static List<Stud5AiCharacter> GetRandomCharacter(int playerCount) => _pool.LineUp(playerCount, 40, 20);

    /// <param name="board">All five cards, also those that are not dealt yet.</param>
    public static Stud5Action CalculateAction(
        Stud5Player player, Stud5Player com, IReadOnlyList<int> board, IReadOnlyList<Stud5Action> possibleActions, int round, bool isHighLow)
    {
        var character = com.ComCharacterInfo!;
        var choice = new Choice(character.Type == NormalSeeOnlyFaceUp ? character with { Type = Normal } : character, possibleActions, _confidences[round]);
        int own = HighOf(com);
        bool feelsAhead = character.FeelsAhead(own, HighOf(player))
            || isHighLow && (character.Type == Stupid ? LowOf(player) < LowOf(com) : LowOf(com) < LowOf(player));
        var action = feelsAhead ? choice.PlayOn(own > CardHandRank.FLUSH_RANK) : choice.GiveUp();
        return round == 0 ? choice.ThinkOver(action) : action;

        int HighOf(Stud5Player seat) => OmahaPokerHandRanker.GetHand(seat.Cards, board).HandRank;

        int LowOf(Stud5Player seat) => OmahaPokerHandRanker.GetLowHand(seat.Cards, board)?.HandRankLow ?? NoLow;
    }

    /// <summary>At least twice the level, as far as its chips reach.</summary>
    /// <param name="potLimit">The chips of the finished rounds, at a pot-limit table.</param>
    public static decimal CalculateRaiseMoney(Stud5Player com, decimal roundCurrentRaise, int round, decimal? potLimit)
    {
        decimal least = 2 * roundCurrentRaise, cap = Math.Min(com.MoneyLeft, potLimit + least ?? com.MoneyLeft);
        decimal amount = cap * (round < 2 ? .4m : 1) * com.ComCharacterInfo!.IQ / 100 * HoldemAI.StreetFactor(round);
        return Math.Min(Math.Max(amount, least), cap);
    }
}
