namespace Casino.Games.BlackjackFamily.Trainer.Pages;

/// <summary>A page of the trainer. One is open at a time, and the top bar works above it: the menu is where the trainer rests.</summary>
public abstract class TrainerPage : PageWindow
{
    protected TrainerPage() => SpareTopBar();

    /// <summary>Absent while the table is in sight.</summary>
    public static TrainerPage? Current => Popups.OfType<TrainerPage>().FirstOrDefault(page => page.IsOpen);

    protected static BlackjackTrainerCllient Trainer => BlackjackTrainerCllient.Instance;

    /// <summary>Where Back and Escape lead; absent for the table.</summary>
    protected virtual TrainerPage? Behind => BlackjackTrainerCllient.Popup<BlackjackTrainerMenuPanel>();

    /// <summary>The button of the top bar that is lit while the page is open.</summary>
    protected virtual BarButton? BarButton => null;

    static Avalonia.Controls.Controls Popups => Run.Current.Scenes.Current!.Popups.Children;

    /// <summary>Takes the place of the page or window that is open.</summary>
    public virtual void Show()
    {
        foreach (var window in Popups.OfType<TableWindow>().ToArray()) window.Close();
        if (IsOpen) return;
        Current?.Close();
        BarButton?.Classes.Add("selected");
        Open();
    }

    public override bool GoBack()
    {
        if (!IsOpen) return false;
        OnClickBack();
        return true;
    }

    protected override void OnClosed() => BarButton?.Classes.Remove("selected");

    protected void OnClickBack()
    {
        if (Behind is { } page) page.Show();
        else Close();
    }

    /// <summary>What a page's button in the top bar does: opens it, or leaves it when it lies on top.</summary>
    protected void Toggle(Action show)
    {
        if (!IsOpen) show();
        else if (Popups.Any(popup => popup is TableWindow { IsOpen: true })) Show();
        else OnClickBack();
    }
}
