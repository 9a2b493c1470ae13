namespace Casino.Games.SlotMachine;

public static class SlotMachineSpriteHolder
{
    /// <summary>The name of a symbol's picture.</summary>
    public static string GetSpriteOfType(SlotMachineSlotItemType type) => "slot/" + type.ToString().ToLowerInvariant().Replace('_', '-');
}
