namespace Casino.Games.SlotMachine;

/// <summary>A symbol of the reels.</summary>
public enum SlotMachineSlotItemType
{
    APPLE, TWO_STAR, ONE_STAR, THREE_STAR, SEVEN, MONEY, CLOVER, BELL, DIAMOND, LOGO, NONE,
}
