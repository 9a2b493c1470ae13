/*
 * Setting the suit loads the horse's and suit's pictures and gives the inner button its accessible
 * name; the owning panel writes the odds and handles the clicks.
 */
using Avalonia.Automation;
using Avalonia.Controls;

namespace Casino.Games.HorseRace;

/// <summary>A horse to choose, with its odds.</summary>
public sealed partial class HorseRaceHorseButton : UserControl
{
    public HorseRaceHorseButton() => InitializeComponent();

    public CardSuit Suit
    {
        get;
        set
        {
            field = value;
            HorsePicture.Source = Pictures.Current.Get(HorseRaceImageHolder.Horse(value));
            SuitPicture.Source = Pictures.Current.Get(HorseRaceImageHolder.Icon(value));
            AutomationProperties.SetName(Button, $"{value}");
        }
    }
}
