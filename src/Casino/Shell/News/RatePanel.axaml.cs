using Avalonia.Interactivity;

namespace Casino.Shell.News;

/// <summary>Asks a player who has played for long to rate the program: seldom, and never again once that is done.</summary>
public sealed partial class RatePanel : DialogWindow
{
    const int HandsBeforeAsking = 51;
    const long TicksBetweenAsking = 2 * TimeSpan.TicksPerDay;

    public RatePanel() => InitializeComponent();

    static Counters Counted => Run.Current.Get<Counters>();

    public static void IncreaseCounter()
    {
        if (!Counted.DidRate) Counted.CountRequest++;
    }

    /// <summary>Asks if it is time to, and if there is a page to rate on.</summary>
    public static void RequestShow()
    {
        long now = Utility.DailyClockNow().Ticks;
        if (Counted.DidRate || Counted.CountRequest < HandsBeforeAsking || now - Counted.LastTimeRequest <= TicksBetweenAsking) return;
        if (!Utility.CanOpen(Utility.RateAddress)) return;
        (Counted.CountRequest, Counted.LastTimeRequest) = (0, now);
        Counted.Write();
        ForceShow();
    }

    public static void ForceShow()
    {
        Run.Current.Scenes.Current!.GetPopup<RatePanel>().Open();
        AnalManager.GetInstance().LogShowRatePanel();
    }

    protected override void OnClosed()
    {
        if (!Counted.DidRate) AnalManager.GetInstance().LogClickRefuseRatePanel();
    }

    void OnClickLater(object? sender, RoutedEventArgs e) => Close();

    void OnClickRate(object? sender, RoutedEventArgs e)
    {
        if (!IsOpen) return;
        Counted.DidRate = true;
        Counted.Write();
        Utility.RequestRate();
        Close();
        AnalManager.GetInstance().LogClickRatePanel();
    }

    /// <summary>Written only when the player is asked or rates, so the hands must be played in one run.</summary>
    sealed class Counters
    {
        public int CountRequest { get; set; } = MyPlayerDataSaver.GetCount(PlayerPrefKey.CountRequestShowRatePanel);

        public long LastTimeRequest { get; set; } = MyPlayerDataSaver.GetLong(PlayerPrefKey.LastTimeShowRatePanel, 50);

        public bool DidRate { get; set; } = MyPlayerDataSaver.GetBool(PlayerPrefKey.DidRate, false);

        public void Write()
        {
            MyPlayerDataSaver.SetInt(PlayerPrefKey.CountRequestShowRatePanel, CountRequest);
            MyPlayerDataSaver.SetLong(PlayerPrefKey.LastTimeShowRatePanel, LastTimeRequest);
            MyPlayerDataSaver.SetBool(PlayerPrefKey.DidRate, DidRate);
        }
    }
}
