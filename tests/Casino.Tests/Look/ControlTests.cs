/*
 * Tests the house's own controls in a headless window, by real pointer and key input rather than
 * by calling their methods. Click finds a point on a control, presses and releases there and
 * renders in between, so that layout and styles are up to date at each step. Most tests then
 * compare bounds, texts or values with what a user would see.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Headless;
using Avalonia.Input;
using Avalonia.Media;
using Avalonia.VisualTree;
using HandPlayer;

namespace Casino.Tests.Look;

public class ControlTests
{
    /// <summary>
    /// Takes the place as fractions of the target's size; the default is its centre.
    /// </summary>
    static void Click(Window window, Visual target, double x = .5, double y = .5)
    {
        // Without a layout pass the bounds would still be empty or stale.
        Headless.Render(window);
        var place = target.TranslatePoint(new Point(target.Bounds.Width * x, target.Bounds.Height * y), window)!.Value;
        window.MouseMove(place);
        window.MouseDown(place, MouseButton.Left);
        // Lets the pressed look take effect before the release, as it would under a real finger; a
        // control that moves when pressed is thus tested in its moved state.
        Headless.Render(window);
        window.MouseUp(place, MouseButton.Left);
        Headless.Render(window);
    }

    [Fact]
    public void AButtonIsCalledByItsWordAndTakesAClickAtItsEdgeThoughItSinks() => Headless.Run(() =>
    {
        var button = new TableButton { Caption = "Bet", Amount = 40, Width = 150 };
        int clicks = 0;
        button.Click += (_, _) => clicks++;
        var window = Headless.Show(button);
        // One hundredth of the height from the top: once the button sinks, the pointer may no
        // longer be over it, and the click must count all the same.
        Click(window, button, y: 0.01);
        Assert.Equal(1, clicks);
        Assert.Equal("Bet", AutomationProperties.GetName(button));
        Assert.Equal(["Bet", "40"], button.GetVisualDescendants().OfType<TextBlock>().Where(x => x.IsVisible).Select(x => x.Text));
        window.Close();
    });

    /// <summary>The program's frame is scaled to the window; an open list must follow.</summary>
    [Fact]
    public void AnOpenListStandsUnderItsBoxInAScaledFrame() => Headless.Run(() =>
    {
        var box = new ComboBox { ItemsSource = new[] { "None", "Late", "Early" }, SelectedIndex = 0, Width = 200 };
        Canvas.SetLeft(box, 300);
        Canvas.SetTop(box, 200);
        // The frame is twice the size of the window, so the box at 300, 200 appears at 150, 100.
        var frame = new Canvas { Width = 1920, Height = 1080, Children = { box } };
        var window = Headless.Show(new Viewbox { Child = frame, Stretch = Stretch.Uniform }, 960, 540);
        Click(window, box);
        var row = (Control)box.ContainerFromIndex(1)!;
        // In window units the first choice but one begins 3 right of the box's left edge and 45
        // below its top. A list that ignored the scale would be elsewhere.
        Assert.Equal(new Point(153, 145), row.TranslatePoint(default, window));
        Click(window, row);
        Assert.Equal("Late", box.SelectedItem);
        window.Close();
    });

    [Fact]
    public void TheLineLiesUnderTheChosenTab() => Headless.Run(() =>
    {
        var tabs = new TabRow { Items = { new Tab { Content = "All", Count = 34 }, new Tab { Content = "Blackjack" } }, SelectedIndex = 0 };
        var window = Headless.Show(tabs);
        var chosen = (Control)tabs.ContainerFromIndex(1)!;
        Click(window, chosen);
        var line = tabs.GetVisualDescendants().OfType<Border>().Single(x => x.Name == "PART_Line");
        // The second tab is the one to test: the line has to move there and take on its width.
        Assert.Equal((chosen.Bounds.X, chosen.Bounds.Width), (line.Bounds.X, line.Bounds.Width));
        window.Close();
    });

    [Fact]
    public void InADialogEnterPressesTheGoldButtonAndEscapeTheHarmlessOne() => Headless.Run(() =>
    {
        var pressed = new List<string>();
        Button Make(string caption)
        {
            var button = new Button { Content = caption };
            button.Click += (_, _) => pressed.Add(caption);
            return button;
        }
        var (yes, no) = (Make("Cancel"), Make("Sit down"));
        // The variable called yes holds Cancel and answers Escape; no holds Sit down and answers
        // Enter.
        yes.IsCancel = no.IsDefault = true;
        var window = Headless.Show(new DialogFrame { Title = "How many chips do you bring?", Buttons = { yes, no } });
        window.KeyPressQwerty(PhysicalKey.Enter, RawInputModifiers.None);
        window.KeyPressQwerty(PhysicalKey.Escape, RawInputModifiers.None);
        Assert.Equal(["Sit down", "Cancel"], pressed);
        // Buttons share one width although their captions differ in length.
        Assert.Equal(yes.Bounds.Width, no.Bounds.Width);
        window.Close();
    });

    [Fact]
    public void StepsStayWithinTheSlider() => Headless.Run(() =>
    {
        // A step of 10 from 95 would reach 105 and must stop at 100.
        var slider = new StepSlider { Maximum = 100, Value = 95, SmallChange = 10, Width = 300 };
        var window = Headless.Show(slider);
        var more = slider.GetVisualDescendants().OfType<IconButton>().Last();
        Click(window, more);
        Assert.Equal(100, slider.Value);
        // The slider inside has a value of its own, which has to agree with the outer one.
        Assert.Equal(100, slider.GetVisualDescendants().OfType<Slider>().Single().Value);
        window.Close();
    });
}
