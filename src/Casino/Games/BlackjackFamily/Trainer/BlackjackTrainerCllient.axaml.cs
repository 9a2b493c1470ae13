/*
 * Plays a drill as a chain of timed scripts. StartDrill gives the drill to the server and clears
 * the table, DealNextHand asks for a hand, and HandleStartHand deals it and opens the pad. A click
 * or the timer leads to OnAnswer, and HandleHandResult shows and counts the graded answer before
 * it offers the next hand or the result. The server knows which hands are left; the scene keeps
 * the latest script in _show, so that a new drill can stop it, and ChosenRules, which its pages
 * share.
 */
using Avalonia.Interactivity;
using Casino.Games.BlackjackFamily.Trainer.Pages;
using Casino.Games.BlackjackFamily.Trainer.Records;
using Casino.Games.BlackjackFamily.Trainer.Strategy;
using static Casino.Games.BlackjackFamily.BlackjackAction;
using static Platform.Time.Wait;

namespace Casino.Games.BlackjackFamily.Trainer;

/// <summary>The table of the trainer: deals a drill's hands and tells whether each was played rightly. No chips are at stake.</summary>
[TableScene(SceneName.BlackjackTrainer)]
public sealed partial class BlackjackTrainerCllient : BaseGameScene
{
    const double PadX = 1180;

    /// <summary>It is never turned, so any card does.</summary>
    const int HoleCard = 2;

    /// <summary>
    /// The order of the pad. ShowPad puts a null where an answer is not offered, so the others keep
    /// their places in the list.
    /// </summary>
    static readonly BlackjackAction[] _pad = [Hit, Stand, BlackjackAction.Double, Surrender, Split];

    readonly BlackjackTrainerServer _server;
    Sequence? _show;
    BandLine? _verdict;

    public BlackjackTrainerCllient()
    {
        InitializeComponent();
        _server = new BlackjackTrainerServer(Tables);
    }

    public static new BlackjackTrainerCllient Instance => (BlackjackTrainerCllient)BaseGameScene.Instance!;

    public BlackjackTrainerCorrectActionHolder Tables { get; } = new();

    public BlackjackTrainerStatsController Stats { get; } = new();

    /// <summary>What the chart shows and the practice page begins with.</summary>
    public BlackjackTrainerRules ChosenRules { get; set; } = StoredRules.Read();

    /// <summary>Absent until a hand of this drill has been answered.</summary>
    public DrillAnswer? LastAnswer { get; private set; }

    /// <summary>True from the start of a drill until its result is shown.</summary>
    public bool CanResume { get; private set; }

    protected override BaseGameServer? Server => null;

    /// <summary>A page of the trainer, made when it is first needed.</summary>
    public static T Popup<T>() where T : Overlay, new() => Run.Current.Scenes.Current!.GetPopup<T>();

    /// <summary>Takes the place of a drill that is running, wherever that stands.</summary>
    public void StartDrill(Drill drill)
    {
        // The old script is stopped first, or it could go on dealing into the new drill. It then
        // no longer reaches its own FinishHand, so an open hand is closed here.
        _show?.Stop();
        if (IsGamePlaying) FinishHand();
        (ChosenRules, LastAnswer, CanResume) = (drill.Rules, null, true);
        // This comes before HandLeft is read below, because the server makes its list of hands
        // here.
        _server.RequestStartDrill(drill);
        Stats.SetDrillReporter(drill.Rules);
        DrillPanel.SetInfor(drill, _server.HandLeft);
        _show = Play(HandleStartDrill());
    }

    protected override void OnStart()
    {
        base.OnStart();
        Furniture.TopBar.LeadTo(() => Popup<BlackjackTrainerStatPanel>().Toggle(), () => Popup<BlackjackTrainerPracticeSettingPanel>().Toggle());
        Furniture.SpeedPanel.Show();
    }

    protected override void OpenTable()
    {
        // The menu comes up by itself only when no drill can be resumed and no other trainer page
        // is current.
        if (!CanResume && TrainerPage.Current is null) Popup<BlackjackTrainerMenuPanel>().Show();
    }

    protected override void OnEnd()
    {
        Stats.SaveStats();
        StoredRules.SaveSetting(ChosenRules);
        MyPlayerDataSaver.Save();
        base.OnEnd();
    }

    IEnumerable<Wait> HandleStartDrill()
    {
        Buttons.HideAll();
        HideVerdict(0);
        var sweep = Cards.AnimMoveAllCardToPot();
        yield return Seconds(.5);
        yield return sweep;
        DealNextHand();
    }

    void DealNextHand()
    {
        // The server gives null while a hand is open or when none is left, and then nothing is
        // dealt.
        if (_server.RequestStartHand() is { } hand) _show = Play(HandleStartHand(hand));
    }

    IEnumerable<Wait> HandleStartHand(DrillHand hand)
    {
        BeginHand();
        foreach (var (row, card) in new[] { (Hand, hand.First), (Hand, hand.Second), (Dealer, hand.UpCard), (Dealer, HoleCard) })
        {
            row.Add(card);
            yield return Pause(Cards.TimeCardMove / 2);
        }
        // The loop pauses between cards, so it walks over a snapshot of the row.
        foreach (var card in Hand.Cards.ToArray())
        {
            card.AnimFlipCard();
            yield return Pause(.2);
        }
        Dealer[0].AnimFlipCard();
        yield return Pause(2 * Cards.TimeCardMove);
        ShowPad(_server.GetListAction(hand), isEnabled: true);
        // A limit of 0 does not match, so no timer starts. On time out the answer is None, which
        // is never the correct action: the hand counts as wrong and stays in the drill.
        if (_server.Drill!.TimePerRound is > 0 and var seconds) TimePanel.ShowTimer(seconds, () => OnAnswer(None));
    }

    void OnAnswer(BlackjackAction action)
    {
        // The server takes one answer for a hand and gives null for a second, so a click and the
        // timer cannot both be graded.
        if (_server.RequestAction(action) is { } answer) _show = Play(HandleHandResult(answer));
    }

    IEnumerable<Wait> HandleHandResult(DrillAnswer answer)
    {
        TimePanel.Stop();
        // Only the given answer stays, disabled. After a time out the pad is empty, since None is
        // not among its actions.
        ShowPad([answer.Given], isEnabled: false);
        LastAnswer = answer;
        Stats.Drill.Report(answer);
        yield return Pause(.2);
        _verdict = Furniture.Band.Show(answer.IsCorrect ? "Correct" : $"Correct play was {answer.Correct}", Speed, answer.IsCorrect);
        if (!answer.IsCorrect) DrillPanel.UpdateLastWrongHand(answer);
        DrillPanel.UpdateStatistic(answer.HandLeft, Stats.Drill);
        yield return Pause(1);
        // HandLeft was counted after grading, so 0 means that the last hand was just answered
        // rightly; a wrong answer would have left it in the list.
        if (answer.HandLeft > 0) Stats.SaveCurrentStat();
        else Stats.SaveStats();
        FinishHand();
        ShowPad([answer.Given], isEnabled: false, answer.HandLeft > 0 ? new("Next Hand", OnClickNextHand, IsGold: true) : new("Result", OnClickResultButton, IsGold: true));
    }

    IEnumerable<Wait> HandleNextHand()
    {
        Buttons.HideAll();
        yield return Cards.AnimMoveAllCardToPot();
        HideVerdict(Speed);
        // This puts the script of the next hand into _show while the present one is at its last
        // step, so add nothing after it.
        DealNextHand();
    }

    /// <summary>No answer is gold: it would be a hint.</summary>
    void ShowPad(IReadOnlyList<BlackjackAction> answers, bool isEnabled, TableAction? onward = null) => Ask(BlackjackPad.Lay(PadX,
        [.. _pad.Select(action => answers.Contains(action) ? new TableAction($"{action}", () => OnAnswer(action)) { IsEnabled = isEnabled } : null), onward]));

    void HideVerdict(double seconds)
    {
        Furniture.Band.Hide(_verdict, seconds);
        TimePanel.IsVisible = false;
    }

    void FinishHand()
    {
        EndHand(hasPrompts: false);
        Furniture.SpeedPanel.Show();
    }

    void OnClickNextHand() => _show = Play(HandleNextHand());

    void OnClickResultButton()
    {
        // With this cleared, the menu offers Start Practice again instead of Resume.
        CanResume = false;
        Popup<BlackjackTrainerDrillResultPanel>().Show(Stats.Drill);
    }

    void OnClickMenu(object? sender, RoutedEventArgs e) => Popup<BlackjackTrainerMenuPanel>().Show();

    void OnClickStrategyChart(object? sender, RoutedEventArgs e) => Popup<BlackjackTrainerSettingPanel>().Show();
}
