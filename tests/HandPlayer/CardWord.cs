namespace HandPlayer;

/// <summary>Cards as hand files write them: rank and suit, such as As, Td or 9h; Jo is the joker.</summary>
static class CardWord
{
    const string Ranks = "A23456789TJQK", Suits = "scdh";

    public static int Read(string word)
    {
        if (word == "Jo") return CardValue.JOKER_ID;
        int rank = word.Length == 2 ? Ranks.IndexOf(word[0]) : -1, suit = word.Length == 2 ? Suits.IndexOf(word[1]) : -1;
        return rank >= 0 && suit >= 0 ? rank * Suits.Length + suit : throw new HandFailure($"{word} is no card: write As, Td, 9h or Jo.");
    }
}
