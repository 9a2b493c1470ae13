using Avalonia.Controls;
using Avalonia.Layout;

namespace Casino.Games.SlotMachine;

/// <summary>The pay table beside the machine. What a spin has won is lit.</summary>
public sealed partial class SlotMachineRules : UserControl
{
    const double SymbolSize = 38;

    readonly Dictionary<SlotMachinePrize, PayoutRow> _rows = [];

    public SlotMachineRules()
    {
        InitializeComponent();
        // The logo never comes into the window, so its prize is not promised.
        foreach (var prize in SlotMachineServer.Prizes.Where(prize => prize.Symbol != SlotMachineSlotItemType.LOGO))
        {
            var symbols = new StackPanel { Orientation = Orientation.Horizontal, Spacing = 4 };
            for (int i = 0; i < prize.Count; i++)
                symbols.Children.Add(new SlotMachineSprite { Picture = SlotMachineSpriteHolder.GetSpriteOfType(prize.Symbol), Width = SymbolSize, Height = SymbolSize });
            _rows[prize] = new PayoutRow { Figure = Utility.ConvertMoneyNormal(prize.Factor * SlotMachineServer.BetMoney) };
            Prizes.Children.Add(new Panel { Children = { _rows[prize], new Border { Classes = { "symbols" }, Child = symbols } } });
        }
    }

    public void Light(IEnumerable<SlotMachinePrize> won)
    {
        foreach (var (prize, row) in _rows) row.Classes.Set("won", won.Contains(prize));
    }
}
