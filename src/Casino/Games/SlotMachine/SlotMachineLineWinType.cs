namespace Casino.Games.SlotMachine;

/// <summary>What a line can show, from the least prize to the greatest.</summary>
public enum SlotMachineLineWinType
{
    TWO_APPLE, ANY_THREE_STAR, THREE_APPLE, THREE_1_STAR, THREE_2_STAR, THREE_3_STAR,
    THREE_3_SEVEN, THREE_3_MONEY, THREE_3_CLOVER, THREE_3_BELL, THREE_3_DIAMOND, THREE_3_LOGO, NONE,
}
