using Casino.Games.PaiGow.HouseWays;

namespace Casino.Games.PaiGow.Training;

/// <summary>Train mode's verdict: the cards as they were dealt, as the house way sets them and as the player did.</summary>
public sealed partial class PaiGowTrainModeCardSubmitPanel : BaseUiController
{
    public PaiGowTrainModeCardSubmitPanel() => InitializeComponent();

    /// <param name="graded">What the house way makes of the player's own setting.</param>
    /// <param name="supposed">How the hand would have ended by the house way, where that is better.</param>
    public void Show(SetHand dealt, HouseWaySetting graded, string houseWayName, CardHandCompareResult? supposed)
    {
        bool isCorrect = graded.ListMove.Count == 0;
        Frame.Title = isCorrect ? "Correct play" : graded.Given.IsQualified ? "Wrong play" : "Foul hand";
        Frame.Foreground = Palette.Get(isCorrect ? "GoldSelected" : "WrongText");
        HouseWayName.Text = houseWayName;
        Dealt.Show(dealt.Cards);
        CorrectLow.Show(graded.Set.Low);
        CorrectHigh.Show(graded.Set.High);
        PlayedLow.Show(graded.Given.Low);
        PlayedHigh.Show(graded.Given.High);
        Rules.Show(graded);
        Scroll.ScrollToHome();
        Supposed.IsVisible = supposed is not null;
        if (supposed is { } result) SupposedMark.Show(result);
        Utility.AnimFadeIn(this);
    }

    public void Dismiss()
    {
        if (IsVisible) Utility.AnimHide(this);
    }
}
