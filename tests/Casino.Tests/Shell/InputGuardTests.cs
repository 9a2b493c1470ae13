/*
 * Checks that one key press or one double click cannot answer two things in a row. Play opens a
 * test scene in a shown window and runs the test body on the UI thread. Keys are sent to the
 * window, while clicks are built by hand with timestamps of their own, so that the gap between two
 * clicks is exact. Everything that was pressed is noted in one list.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Input;
using Avalonia.Layout;
using HandPlayer;

namespace Casino.Tests.Shell;

public class InputGuardTests
{
    readonly List<string> _pressed = [];

    [Theory]
    [InlineData(PhysicalKey.Enter)]
    [InlineData(PhysicalKey.Escape)]
    public void AHeldKeyAnswersOneQuestion(PhysicalKey key) => Play(player =>
    {
        // Shown in reverse, so that "first" lies on top.
        foreach (string question in new[] { "third", "second", "first" }) DialogManager.Show(question, 0, () => _pressed.Add(question));
        // Repeated presses without a release are what a held key sends. The first answers the top
        // dialog and the others must do nothing until the key is released. Escape counts here as
        // well, since it gives a dialog with one button its only answer.
        for (int i = 0; i < 3; i++) player.Window.KeyPressQwerty(key, RawInputModifiers.None);
        Assert.Equal(["first"], _pressed);
        player.Window.KeyReleaseQwerty(key, RawInputModifiers.None);
        player.Press(key);
        Assert.Equal(["first", "second"], _pressed);
    });

    /// <summary>Each press puts a new button with the next caption in the place of the old one.</summary>
    [Theory]
    [InlineData("Clear Rebet", 150, "Clear")]
    [InlineData("Clear Rebet", 600, "Clear Rebet")]
    [InlineData("Hit Hit Hit", 150, "Hit Hit Hit")]
    [InlineData("OK Deal Fold", 300, "OK Deal")]
    public void TheSecondClickOfADoubleClickPressesNoOtherButton(string captions, uint between, string pressed) => Play(player =>
    {
        // At 150 ms the click on Rebet is dropped because Clear was pressed just before, at 600 ms
        // it counts, and a button with the same caption accepts quick clicks. With "OK Deal Fold"
        // the clicks come at 0, 300 and 600 ms: the second is dropped, so Deal is still there for
        // the third and Fold is never reached.
        string[] offers = captions.Split(' ');
        var row = new Panel { HorizontalAlignment = HorizontalAlignment.Center, VerticalAlignment = VerticalAlignment.Center };
        player.Run.Scenes.Current!.Popups.Children.Add(row);
        void Offer()
        {
            row.Children.Clear();
            // The number of presses so far picks the caption, so the press must be noted before
            // Offer runs again. After the last caption it is null.
            var button = new TableButton { Caption = offers.ElementAtOrDefault(_pressed.Count) };
            button.Click += (_, _) =>
            {
                _pressed.Add(button.Caption!);
                Offer();
            };
            row.Children.Add(button);
        }
        Offer();
        player.Draw();
        // The row is centred and is measured anew each time, so each click lands on the button now
        // on offer.
        for (uint i = 0; i < offers.Length; i++) Click(player, player.Screen.AreaOf(row).Center, i * between);
        Assert.Equal(pressed, string.Join(' ', _pressed));
    });

    [Fact]
    public void ADoubleClickAnswersOneOfTwoDialogs() => Play(player =>
    {
        foreach (string question in new[] { "second", "first" }) DialogManager.Show(question, 0, () => _pressed.Add(question));
        player.Wait(1);
        // Measured once, before the first click, so both clicks hit the same point as a real
        // double click does.
        var place = player.Screen.AreaOf(player.Screen.Find("OK").First()).Center;
        Click(player, place, 0);
        Click(player, place, 150);
        Assert.Equal(["first"], _pressed);
        player.Tap("OK");
        Assert.Equal(["first", "second"], _pressed);
    });

    /// <summary>Made by hand: the toolkit would stamp it with the time that this machine happens to take.</summary>
    static void Click(Player player, Point place, ulong milliseconds)
    {
        // Drawn first, so that the hit test finds the button that is there now and not the one it
        // replaced.
        player.Draw();
        var target = player.Window.InputHitTest(place)!;
        using var pointer = new Pointer(Pointer.GetNextFreeId(), PointerType.Mouse, true);
        var (down, up) = (new PointerPointProperties(RawInputModifiers.LeftMouseButton, PointerUpdateKind.LeftButtonPressed), new PointerPointProperties(default, PointerUpdateKind.LeftButtonReleased));
        target.RaiseEvent(new PointerPressedEventArgs(target, pointer, player.Window, place, milliseconds, down, default));
        target.RaiseEvent(new PointerReleasedEventArgs(target, pointer, player.Window, place, milliseconds, up, default, MouseButton.Left));
    }

    static void Play(Action<Player> play) => Headless.Run(() =>
    {
        using var player = new Player(new RunSettings { HasSound = false });
        TestScene.Open(player.Run, SceneName.Velmaro);
        // Hit tests need a window that is shown and laid out, hence before the test body.
        Headless.Show(player.Window, player.Window.Width, player.Window.Height);
        play(player);
    });
}
