namespace StrategySolver;

/// <summary>What is left of some decks. Cards go by their values, 1 for the ace to 10.</summary>
/// <param name="Gone">How many of each value have been dealt, six bits for each.</param>
readonly record struct Shoe(int Decks, long Gone = 0, int GoneCount = 0)
{
    public int Count => Decks * 52 - GoneCount;

    public int this[int card] => Decks * (card == 10 ? 16 : 4) - (int)(Gone >> Shift(card) & 63);

    public double Chance(int card) => (double)this[card] / Count;

    public Shoe Without(int card) => new(Decks, Gone + (1L << Shift(card)), GoneCount + 1);

    /// <summary>The mean of something over the next card, which is handed to it with the shoe that remains.</summary>
    public double Mean(Func<int, Shoe, double> valueOf)
    {
        double sum = 0;
        for (int card = 1; card <= 10; card++)
            if (this[card] > 0) sum += Chance(card) * valueOf(card, Without(card));
        return sum;
    }

    static int Shift(int card) => 6 * (card - 1);
}
