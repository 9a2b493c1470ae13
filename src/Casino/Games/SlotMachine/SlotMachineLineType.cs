namespace Casino.Games.SlotMachine;

/// <summary>The three rows from the top, the falling diagonal, the rising one.</summary>
public enum SlotMachineLineType
{
    LINE_0, LINE_1, LINE_2, LINE_3, LINE_4, NONE,
}
