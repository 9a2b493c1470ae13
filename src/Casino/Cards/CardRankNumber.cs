namespace Casino.Cards;

/// <summary>Rank numbers as hand values and captions use them: the ace is the highest card.</summary>
public static class CardRankNumber
{
    public const int Two = 2;
    public const int Three = 3;
    public const int Four = 4;
    public const int Five = 5;
    public const int Six = 6;
    public const int Seven = 7;
    public const int Eight = 8;
    public const int Nine = 9;
    public const int Ten = 10;
    public const int Jack = 11;
    public const int Queen = 12;
    public const int King = 13;
    public const int Ace = 14;
    public const int Joker = 52;
}
