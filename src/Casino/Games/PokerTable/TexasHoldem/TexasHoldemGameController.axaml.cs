using Casino.Games.PokerTable.Engine;
using Casino.Games.PokerTable.Panels;

namespace Casino.Games.PokerTable.TexasHoldem;

/// <summary>The Texas Hold'em table. The edition of this game alone has two more seats, and remembers the computer players' level.</summary>
[TableScene(SceneName.TexasHoldem)]
public sealed partial class TexasHoldemGameController : HoldemScene
{
    static readonly SettingSwitch _showSticker = new("Show stickers", PlayerPrefKey.TexasHoldemShowSticker);

    public TexasHoldemGameController()
    {
        InitializeComponent();
        LayTable();
        Settings.Options = [SettingList.AutoRebet.Called("Auto restart"), _showSticker];
        if (!Utility.IsAllInOneApp())
        {
            var stored = (TexasHoldemAiLevel)MyPlayerDataSaver.GetInt(PlayerPrefKey.TexasHoldemAiLevel, 0);
            Level.SelectedIndex = (int)(Enum.IsDefined(stored) ? stored : TexasHoldemAiLevel.NORMAL);
        }
        Level.SelectionChanged += (_, _) => MyPlayerDataSaver.SetInt(PlayerPrefKey.TexasHoldemAiLevel, Level.SelectedIndex);
    }

    protected override TexasHoldemServer Server { get; } = new();

    protected override SetUpOptions Options => new(
        Utility.IsAllInOneApp() ? GameSetting.STUD5_MAX_PLAYER : GameSetting.OMAHA_MAX_PLAYER,
        PlayerPrefKey.TexasHoldemStake, 14, PlayerPrefKey.TexasHoldemTimeDuration, 15, PlayerPrefKey.TexasHoldemMaxRaise) { IsStakeCapped = true };

    protected override bool ShowsEmoticons => _showSticker.IsOn;

    /// <summary>From 2 at the slowest level to 0.5 at the fastest.</summary>
    public override double GetGameSpeed() => Furniture.SpeedPanel.GetCurrentSpeed() - 2 is var faster && faster < 0 ? 1 - .5 * faster : 1 - .25 * faster;

    protected override bool RequestStartGame() => Server.RequestStartGame(SetUp.PlayerCount, SetUp.Stake, (TexasHoldemAiLevel)Level.SelectedIndex, SetUp.MaxRaise);

    protected override void ShowRaisePanel(decimal least, decimal most) => ShowRaisePanel(least, most, first: least, steps: 20);

    /// <summary>Also after his fold the user sees what his cards would have made.</summary>
    protected override void ShowUserHand() => ShowPlayerHandRank(Server.User, Server.GetHand(Server.User));

    /// <summary>Only the winner of the first pot is put in the light.</summary>
    protected override IEnumerable<Wait> AnimWinner(Stud5PotPlayer win, bool isFirst)
    {
        if (!isFirst) yield break;
        ShowWinPlayer(win.ID);
        yield return Pause(.5);
        ShowHighestCardPlayer(win.ID, Making(Server.Players[win.ID].Hand));
        yield return Pause(2.05);
    }

    protected override void CloseHand(bool isStopped)
    {
        RecordAndEndHand(isStopped);
        if (isStopped) ShowSetUp();
        else OfferNextHand(beforeRestart: 0);
    }
}
