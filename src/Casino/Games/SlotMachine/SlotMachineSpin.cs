namespace Casino.Games.SlotMachine;

/// <param name="Window">The reels from the left, each with its three symbols from the top.</param>
/// <param name="Wins">In the order of the lines.</param>
public sealed record SlotMachineSpin(IReadOnlyList<SlotMachineSlotItemType[]> Window, IReadOnlyList<SlotMachineLineWin> Wins);
