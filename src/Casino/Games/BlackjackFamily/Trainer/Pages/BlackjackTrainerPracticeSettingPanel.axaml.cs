/*
 * Puts a drill together from the rule selectors, three hand toggles and a time slider, and passes
 * it to Trainer.StartDrill. ShowChosenRules loads the selectors from the trainer, so edits that
 * were neither started nor charted are dropped the next time it runs.
 */
using System.Globalization;
using Casino.Games.BlackjackFamily.Trainer.Strategy;
using static Casino.Games.BlackjackFamily.Trainer.BlackjackTrainerCllient;

namespace Casino.Games.BlackjackFamily.Trainer.Pages;

/// <summary>Where a drill is put together. Its rules hold only once it is started, or their chart is opened.</summary>
public sealed partial class BlackjackTrainerPracticeSettingPanel : TrainerPage
{
    public BlackjackTrainerPracticeSettingPanel()
    {
        InitializeComponent();
        SetFoot(OnClickBack, ("Help", OnClickHelp), ("Reset", OnClickResetCommon), ("View Chart", () => ViewChart(Selectors.Rules)), ("Start Practice", OnClickStartPractice));
        TimeSlider.ValueChanged += (_, _) => UpdateTextTime();
        UpdateTextTime();
    }

    protected override BarButton BarButton => Trainer.Furniture.TopBar.Settings;

    /// <summary>
    /// The label and the drill both read this rounded value, so they agree; 0 shows as Off and
    /// means no limit.
    /// </summary>
    float Time => Utility.GetRoundedValue((float)TimeSlider.Value, .5f);

    public void Toggle() => Toggle(ShowChosenRules);

    public void ShowChosenRules()
    {
        Selectors.Rules = Trainer.ChosenRules;
        Show();
    }

    /// <summary>The chart opens over this page, which afterwards has the rules as the chart left them.</summary>
    public void ViewChart(BlackjackTrainerRules rules)
    {
        // This is set first, because ShowChosenRules and the chart both take their rules from it.
        Trainer.ChosenRules = rules.Charted();
        ShowChosenRules();
        Popup<BlackjackTrainerSettingPanel>().Show(closed: chosen =>
        {
            Selectors.Rules = chosen;
            StoredRules.SaveSetting(chosen);
        });
    }

    void UpdateTextTime() => TextTime.Text = Time == 0 ? "Off" : Time.ToString(CultureInfo.InvariantCulture);

    void OnClickHelp() => Popup<ReadingPage>().Show("Help", "Reading.Help.md", this);

    void OnClickResetCommon() => Selectors.Rules = BlackjackTrainerRules.Common;

    void OnClickStartPractice()
    {
        SettingPanelToggleItem[] toggles = [HardHandToggle, SoftHandToggle, PairHandToggle];
        // The enum value is the index into toggles, so that array must keep the order of the enum.
        BlackjackTrainerPlayerHandKind[] kinds = [.. Enum.GetValues<BlackjackTrainerPlayerHandKind>().Where(kind => toggles[(int)kind].IsChoosen())];
        // A drill needs at least one kind, or it would have no hands. The IsOpen test below
        // ignores a click that comes when the page is not open.
        if (kinds is []) DialogManager.Show("Please select at least a hand type", 5);
        else if (IsOpen)
        {
            Close();
            Trainer.StartDrill(new Drill(Selectors.Rules, kinds, Time));
        }
    }
}
