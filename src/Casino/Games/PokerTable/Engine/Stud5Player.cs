using Casino.Games.PokerTable.Computers;

namespace Casino.Games.PokerTable.Engine;

/// <summary>One seated player. Seat 0 is the user; the computer players keep their chips from hand to hand.</summary>
public sealed class Stud5Player(int id)
{
    /// <summary>The seat, and the place in the server's list.</summary>
    public int ID => id;

    public bool IsUser => id == 0;

    public string Name => IsUser ? "" : GameSetting.LIST_PLAYER_NAME[id];

    /// <summary>The chips that have not been put in.</summary>
    public decimal MoneyLeft { get; set; }

    /// <summary>The chips put in during this betting round.</summary>
    public decimal RoundTotal { get; set; }

    /// <summary>In the order of their dealing, also those that are not on the table yet.</summary>
    public IReadOnlyList<int> Cards { get; set; } = [];

    /// <summary>The best five cards, from the showdown on.</summary>
    public CardHand Hand { get; set; } = new();

    /// <summary>The best low hand, from the showdown on, where one is played for and held.</summary>
    public CardHand? LowHand { get; set; }

    /// <summary>Of this betting round; a fold lasts. An all-in is a call or a raise here.</summary>
    public Stud5Action LastAction { get; set; } = Stud5Action.NONE;

    /// <summary>Absent at the user's seat.</summary>
    public Stud5AiCharacter? ComCharacterInfo { get; set; }

    public bool HasFolded => LastAction == Stud5Action.FOLD;

    /// <summary>Still in the hand, and not all in.</summary>
    public bool CanAct => !HasFolded && MoneyLeft > 0;
}
