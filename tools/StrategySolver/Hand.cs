namespace StrategySolver;

/// <param name="Hard">The total with every ace counted 1.</param>
readonly record struct Hand(int Hard, bool HasAce)
{
    public bool IsSoft => HasAce && Hard <= 11;

    public int Total => IsSoft ? Hard + 10 : Hard;

    public static Hand Of(int card) => new(card, card == 1);

    public Hand With(int card) => new(Hard + card, HasAce || card == 1);
}
