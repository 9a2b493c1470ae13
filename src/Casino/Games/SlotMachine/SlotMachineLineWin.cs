namespace Casino.Games.SlotMachine;

/// <summary>A line that has won, and the chips it pays.</summary>
public sealed record SlotMachineLineWin(SlotMachineLineType Line, SlotMachinePrize Prize, int Money);
