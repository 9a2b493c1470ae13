namespace Casino.Games.SlotMachine;

/// <summary>A row of the pay table: a line wins it with <paramref name="Count"/> of the symbol or more, in any of its cells.</summary>
public sealed record SlotMachinePrize(SlotMachineLineWinType Type, SlotMachineSlotItemType Symbol, int Count, int Factor);
