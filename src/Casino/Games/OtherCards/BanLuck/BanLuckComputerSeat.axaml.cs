using Avalonia;
using Avalonia.Automation;
using Avalonia.Media;
using static Platform.Time.Wait;

namespace Casino.Games.OtherCards.BanLuck;

/// <summary>One computer player: the plate with name, stake and result, the cards, and the banker's button to reveal them.</summary>
public sealed partial class BanLuckComputerSeat : BaseUiController
{
    const double TimeFade = .25;

    public BanLuckComputerSeat() => InitializeComponent();

    /// <summary>The seat, from 0; name and portrait follow from it.</summary>
    public int ComID
    {
        get;
        set
        {
            field = value;
            NameText.Text = PlayerName;
            Portrait.Source = Pictures.Current.Get($"seats/avatar-{value + 1}");
            AutomationProperties.SetAutomationId(RevealButton, $"Reveal-{value}");
        }
    }

    /// <summary>The middle of the plate's upper edge.</summary>
    public Point Top
    {
        get;
        set
        {
            field = value;
            FramePanel.SetAt(this, value - new Point(Width / 2, 0));
            Hand.Centre = value + new Point(0, 196);
        }
    }

    public string PlayerName => GameSetting.LIST_PLAYER_NAME[ComID];

    /// <summary>Forgets the last hand, and comes into sight anew after a while.</summary>
    public void Reset(double delay)
    {
        Timeline.Stop();
        (BetText.Text, PointText.Text, CardsText.Text) = ("Bet: ", "Point ", "Card: ");
        PointText.Classes.Remove("rank");
        Result.Dissmiss();
        SpecialHand.IsVisible = RevealButton.IsVisible = false;
        (Opacity, Player.Opacity) = (0, 1);
        Timeline.Fade(this, 1, TimeFade, delay);
    }

    public void ShowBet(decimal money) => BetText.Text = $"Bet: {Utility.ConvertMoneyNormal(money)}";

    public void ShowCards() => CardsText.Text = $"Card: {Hand.Cards.Count}";

    public void ShowHandRank(BanLuckHandInfo handInfo)
    {
        PointText.Text = handInfo.Name ?? $"Point: {handInfo.Point}";
        PointText.Classes.Add("rank");
    }

    public void DoNormalEffect()
    {
        Timeline.Fade(Player, 1, TimeFade);
        foreach (var card in Hand.Cards) card.DoNormalEffect(true);
    }

    public void DoBlackout()
    {
        RevealButton.IsVisible = false;
        Timeline.Fade(Player, .5, TimeFade);
        foreach (var card in Hand.Cards) card.DoBlackoutEffect(true);
    }

    /// <param name="result">As the banker sees it.</param>
    public void ShowResult(CardHandCompareResult result) =>
        Result.Show(result, word: result switch { CardHandCompareResult.Win => "You win", CardHandCompareResult.Lose => "You lose", _ => null });

    /// <summary>Names a special hand with its own factor, even where the seat is settled by the banker's.</summary>
    public IEnumerable<Wait> ShowSpecialHandItem(BanLuckHandInfo handInfo)
    {
        SpecialHandText.Text = handInfo.HandRank switch
        {
            BLHandRank.BanBan => "Ban-Ban x3 bet",
            BLHandRank.BanLuck => "Ban-Luck x2 bet",
            BLHandRank.FiveDragon => handInfo.Point == 21 ? "Five Dragon 21 points x3 bet" : "Five Dragon x2 bet",
            BLHandRank.FreeHand => "Free Hand",
            _ => null,
        };
        if (SpecialHandText.Text is null) yield break;
        yield return Seconds(.2 * Speed);
        (SpecialHand.IsVisible, SpecialHand.Opacity) = (true, 0);
        Timeline.Fade(SpecialHand, 1, TimeFade);
        Typewriter.KeepRoom(SpecialHandText, TextAlignment.Left);
        Play(Typewriter.Type(SpecialHandText, 1 / Speed, Timeline));
        yield return Seconds(Speed);
    }
}
