using Avalonia.Automation;

namespace Casino.Games.SlotMachine;

/// <summary>The slot machine's button in the top bar, with a gold dot while tickets wait.</summary>
public sealed class SlotMachineButton : SceneControl
{
    readonly BarButton _button = new() { Icon = IconKind.Slot, [AutomationProperties.NameProperty] = "Slot machine" };

    public SlotMachineButton() : base(TimeBase.Real)
    {
        Content = _button;
        _button.Click += (_, _) => OnClickSlotMachine();
    }

    protected override void OnStart()
    {
        SlotMachineServer.PayRest(); // the last run may have been cut off in mid-spin
        Play(WatchTickets());
    }

    void OnClickSlotMachine()
    {
        var machine = SlotMachineGameController.Instance;
        machine.BarButton = _button;
        if (machine.IsOpen)
        {
            machine.Close();
            return;
        }
        SlotMachineGameController.Show();
        AnalManager.GetInstance().LogOpenSlotMachine();
    }

    IEnumerable<Wait> WatchTickets()
    {
        while (true)
        {
            yield return Wait.Seconds(.5);
            _button.HasNews = SlotMachineServer.GetTicketCount() > 0;
        }
    }
}
