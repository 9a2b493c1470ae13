/*
 * Pops up a small picture at a seat and hides it again after a set time. Show turns the type into
 * a list of candidate pictures, draws one of them by chance and lets the scale transform grow it
 * from nothing. A timeline callback then ends it through Dismiss.
 */
using Avalonia.Media;
using Casino.Games.PokerTable.Computers;
using static Casino.Games.PokerTable.Computers.EmoticonType;

namespace Casino.Games.PokerTable.Seats;

/// <summary>The bubble at a seat's portrait: a face or the picture of an action pops up, and goes by itself.</summary>
public sealed class EmoticonPlayer : BaseUiController
{
    const double Delay = .05, Pop = .25;

    readonly SeatPicture _image = new() { Width = 56, Height = 56 };
    readonly ScaleTransform _size = new();

    public EmoticonPlayer() => (Content, RenderTransform, IsVisible) = (_image, _size, false);

    /// <summary>NONE takes the bubble away.</summary>
    public void Show(EmoticonType type)
    {
        Dismiss();
        if (type == NONE) return;
        string[] pictures = PicturesOf(type);
        _image.Picture = $"seats/{pictures[Run.Current.Decoration.Number(0, pictures.Length)]}";
        // The growth waits for Delay, so the scale must be zero before the bubble turns visible;
        // else the picture would stand there at its last size.
        _size.ScaleX = _size.ScaleY = 0;
        IsVisible = true;
        Timeline.Tween(Pop, p => _size.ScaleX = _size.ScaleY = p, Eases.BackOut, Delay);
        Timeline.After(Speed * Stud5Constant.EmoticonLifeTime, Dismiss);
    }

    public void Dismiss() => IsVisible = false;

    /// <summary>
    /// A repeated name raises its share of the draw: "thinking" fills two of the four places in the
    /// default list.
    /// </summary>
    static string[] PicturesOf(EmoticonType type) => type switch
    {
        FOLD => ["fold"],
        CALL => ["call"],
        CHECK => ["check"],
        BET => ["bet"],
        RAISE => ["raise"],
        ALL_IN => ["all-in"],
        JOY => ["happy", "very-happy", "laughing"],
        TRUST or INTEREST => ["confident", "thinking"],
        FEAR => ["worried"],
        SURPRISE => ["surprised"],
        SADNESS => ["sad"],
        DISGUST => ["bored", "sleeping"],
        ANGER => ["angry"],
        COM_ON_USER_FOLD => ["laughing", "cool", "very-happy", "bored"],
        COM_ON_USER_ALL_IN => ["surprised", "worried", "angry", "sad"],
        _ => ["thinking", "thinking", "confident", "cool"],
    };
}
