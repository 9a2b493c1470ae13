/*
 * Draws four pages of the program's shared controls and saves each as a picture. Save runs one
 * page builder after another; a builder fills a Page, a canvas with fixed positions, through Put,
 * Heading and Label. A control's state is only noted while the page is built; ShowStates applies
 * it once the window is shown, and then the picture is taken and the window closed. Controls
 * nested in a row or a panel do not go through Put, so their state is noted with Pin. Brushes
 * given by name come from the application's resources, so the application must exist before a
 * builder asks for one.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Layout;
using Avalonia.Media;

namespace HandPlayer;

/// <summary>Every shared control in every state on a few pages, to be held beside the drawings.</summary>
public static class Gallery
{
    public static void Save(string folder)
    {
        Directory.CreateDirectory(folder);
        // The list holds builders, not finished pages, so that no control is made before
        // Headless.Run calls its builder. The name becomes the file's: controls gives
        // controls.png.
        foreach (var (name, page) in new (string, Func<Control>)[]
                 { ("controls", Controls), ("table-buttons", TableButtons), ("window", PanelWindow), ("panels", Panels) })
        {
            Headless.Run(() =>
            {
                var window = Headless.Show(page());
                (window.Content as Page)?.ShowStates();
                Headless.Save(window, Path.Combine(folder, $"{name}.png"));
                window.Close();
            });
        }
    }

    static Control Controls()
    {
        var page = new Page("DialogPanel");
        // This array and the next run in step: states[i] is what gets applied, names[i] the
        // caption under it. An empty state leaves a button as it is.
        string[] states = ["", ":pointerover", ":pressed", "disabled", "selected", "focused"];
        string[] names = ["normal", "hovered", "pressed", "disabled", "selected", "keyboard"];

        page.Heading(60, 52, "Buttons in panels");
        for (int i = 0; i < states.Length; i++)
        {
            // Columns are 111 apart and buttons 98 wide, which leaves 13 between them: they begin
            // at 60, 171, 282 and so on up to 615.
            page.Put(60 + i * 111, 80, new Button { Content = "Yes", Width = 98, Padding = default }, states[i]);
            // Column 4 is the selected state, which is shown for the plain button alone; the gold
            // row keeps a gap there.
            if (i != 4) page.Put(60 + i * 111, 146, new Button { Content = "OK", Classes = { "gold" }, Width = 98, Padding = default }, states[i]);
            page.Label(60 + i * 111, 220, names[i], 98);
        }

        page.Heading(60, 270, "Tabs");
        // The line goes down before the tabs, because a canvas draws later children over earlier
        // ones.
        page.Put(60, 343, new Border { Width = 616, Height = 1, Background = Brush("Hairline") });
        var hovered = new Tab { Content = "Poker", Count = 20 };
        // This tab gets the row as its parent and so cannot be put on the canvas itself. Pinning
        // it notes the state and leaves the placing to the row.
        page.Pin(hovered, ":pointerover");
        page.Put(60, 288, new TabRow
        {
            Items = { new Tab { Content = "All", Count = 34 }, hovered, new Tab { Content = "Blackjack", Count = 7 }, new Tab { Content = "Other", Count = 7 } },
            SelectedIndex = 0,
        });

        page.Heading(60, 420, "Switch");
        // Hovered comes twice, once for a switch that is off and once for one that is on.
        foreach (var (x, on, state, name) in new[] { (60, false, "", "off"), (186, false, ":pointerover", "hovered"), (312, true, "", "on"), (438, true, ":pointerover", "hovered"), (564, false, "disabled", "disabled") })
        {
            page.Put(x, 450, new CheckBox { IsChecked = on }, state);
            // The caption starts 30 left of the switch and is 104 wide, so its middle lies at x +
            // 22: at 82 for the first switch.
            page.Label(x - 30, 494, name, 104);
        }

        page.Heading(60, 550, "Radio row");
        page.Put(60, 572, new RadioButton { Content = "Las Vegas rules", Width = 302, IsChecked = true });
        page.Put(60, 621, new RadioButton { Content = "Atlantic City rules", Width = 302 }, ":pointerover");
        page.Put(60, 670, new RadioButton { Content = "Macau rules", Width = 302 });

        page.Heading(60, 756, "List row");
        // The group name keeps the list rows apart from the radio buttons above, which lie on the
        // same canvas without one, so that a checked row and a checked rule can stand side by
        // side.
        page.Put(46, 778, new ListRow { Content = "Caribbean Stud", Count = 120, Width = 240, IsChecked = true, GroupName = "list" });
        page.Put(46, 815, new ListRow { Content = "Pai Gow Poker", Count = 388, Width = 240, GroupName = "list" }, ":pointerover");
        page.Put(46, 852, new ListRow { Content = "Let It Ride", Count = 52, Width = 240, GroupName = "list" });
        page.Put(46, 889, new ListRow { Content = "Poker War", Count = 0, Width = 240, GroupName = "list" });

        page.Heading(550, 756, "Scroll bar");
        // Content of 240 in a height of 142 leaves 98 to scroll, so there is something for the bar
        // to do; with auto-hide off it stays in sight for the picture.
        page.Put(540, 782, new ScrollViewer { Width = 40, Height = 142, Content = new Panel { Height = 240 }, AllowAutoHide = false });
        // The viewer makes its own bar, which the page has no hold on, so a separate one shows the
        // hovered state.
        page.Put(633, 782, new Avalonia.Controls.Primitives.ScrollBar { Height = 142, Maximum = 100, ViewportSize = 150, Value = 35, Visibility = Avalonia.Controls.Primitives.ScrollBarVisibility.Visible }, ":pointerover");

        page.Heading(60, 984, "Icons");
        // The place follows from the icon's number, not from its turn in the loop: number 0 stands
        // at 60, number 3 at 183. A gap in the numbers would leave a gap in the row.
        foreach (var icon in Enum.GetValues<IconKind>()) page.Put(60 + (int)icon * 41, 1010, new Icon { Kind = icon });

        page.Heading(760, 52, "Drop-down");
        page.Put(760, 80, DropDown(170));
        page.Put(760, 146, DropDown(170), ":pointerover");
        page.Put(760, 212, DropDown(170), "disabled");
        // Stands in a column of its own, because the opened list covers what lies below the box.
        page.Put(1050, 80, DropDown(200), "open");

        page.Heading(760, 420, "Slider");
        foreach (var (y, value, state) in new[] { (447, 80, ""), (493, 45, ":pointerover"), (539, 45, "disabled") })
        {
            // Only the disabled state reaches the minus button. In the hovered row it stays
            // normal, while the slider and the plus button beside it look hovered.
            page.Put(760, y, new IconButton { Icon = IconKind.Minus }, state == "disabled" ? state : "");
            page.Put(806, y - 1, new Slider { Width = 226, Maximum = 100, Value = value }, state);
            page.Put(1048, y, new IconButton { Icon = IconKind.Plus }, state);
        }
        page.Put(1100, 447, new IconButton { Icon = IconKind.Pause }, "selected");
        page.Put(1140, 442, new IconButton { Icon = IconKind.Close, Classes = { "square" } });

        page.Heading(760, 622, "Text field");
        page.Put(760, 650, new TextBox { Width = 230, PlaceholderText = "400 to 20,000" });
        // Set as a mere pseudo class, the field looks focused without holding the real focus,
        // which only one control in a window can have.
        page.Put(760, 712, new TextBox { Width = 230, Text = "3,500" }, ":focus");
        page.Put(760, 774, new TextBox { Width = 230, Text = "3,500" }, ":pointerover");
        var wrong = new TextBox { Width = 230, Text = "90,000" };
        // The error is attached by hand, with no binding or check behind it: the text 90,000 is
        // not compared with anything.
        DataValidationErrors.SetErrors(wrong, ["You have 24,300"]);
        page.Put(760, 836, wrong);

        page.Heading(760, 984, "Eight calm colours");
        // Counting starts at 1 because the resource names do: Count1 stands at 706 + 54 = 760,
        // Count8 at 1138. A width of 50 leaves 4 between them.
        for (int i = 1; i <= 8; i++) page.Put(706 + i * 54, 1007, new Border { Width = 50, Height = 28, CornerRadius = new(5), Background = Brush($"Count{i}") });

        page.Heading(1300, 52, "Top bar");
        page.Put(1300, 80, new BarButton { Icon = IconKind.Grid, Caption = "Games" });
        page.Put(1450, 80, new BarButton { Icon = IconKind.Slot, HasNews = true });
        page.Put(1506, 80, new BarButton { Icon = IconKind.Book }, ":pointerover");
        page.Put(1562, 80, new BarButton { Icon = IconKind.Gear }, "selected");

        page.Heading(1300, 200, "Texts");
        page.Put(1300, 230, new SerifText { Text = "You received 9371 chips", FontSize = 28 });
        page.Put(1300, 280, new TextBlock { Text = "Money", Classes = { "label" } });
        page.Put(1300, 310, new TextBlock { Text = "from the next hand on", Classes = { "remark" } });
        page.Put(1300, 340, new TextBlock { Text = "Every hand costs 2 chips more. They go into the jackpot, which all players share.", Width = 330, Classes = { "reading" } });
        page.Put(1300, 460, new Avalonia.Controls.Shapes.Path { Data = PrintedDigits.Number("0123456789", 34), Fill = Brush("Ivory"), Height = 50 });
        return page;
    }

    /// <summary>
    /// Makes a new box on each call, because a control can have only one parent and the page needs
    /// several. Index 1 selects Late.
    /// </summary>
    static ComboBox DropDown(double width) => new()
    {
        Width = width,
        ItemsSource = new[] { "None", "Late", "Early", "Early, not on an ace" },
        SelectedIndex = 1,
    };

    static Control TableButtons()
    {
        var page = new Page(new SolidColorBrush(Color.Parse("#1B5B39")));
        // Without a focused state there are five columns, from 60 to 60 + 4 * 162 = 708.
        string[] states = ["", ":pointerover", ":pressed", "disabled", "selected"];
        for (int i = 0; i < states.Length; i++)
        {
            page.Put(60 + i * 162, 76, new TableButton { Caption = "Check" }, states[i]);
            if (i != 4) page.Put(60 + i * 162, 182, new TableButton { Caption = "Bet", Amount = 40, Classes = { "gold" } }, states[i]);
        }
        page.Put(60, 300, new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 14,
            Children = { new TableButton { Caption = "Last bet", Amount = 44 }, new TableButton { Caption = "Rebet", Amount = 132, Classes = { "gold" } } },
        });
        page.Put(60, 400, new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 26,
            Children = { new TableButton { Caption = "Back", Classes = { "back" } }, new TableButton { Caption = "Last bet", Amount = 44, Classes = { "gold" } } },
        });
        return page;
    }

    static Control PanelWindow()
    {
        var page = new Page(new SolidColorBrush(Color.Parse("#06140D")));
        // Columns 0, 2 and 4 are for content; 1 and 3 are gaps of 56 that hold the dividing lines.
        // Together they are 1552 wide.
        var columns = new Grid { ColumnDefinitions = new("480,56,480,56,480") };
        var game = new StackPanel { Children = { new SectionHeading { Text = "Game", Remark = "from the next hand on" } } };
        // Just the first name starts with Las, so one radio button of the group is checked.
        foreach (string rules in new[] { "Las Vegas rules", "Atlantic City rules", "Macau rules", "London rules", "Two boards", "Short deck, 36 cards" })
            game.Children.Add(new RadioButton { Content = rules, IsChecked = rules.StartsWith("Las") });
        game.Children.Add(new SectionHeading { Text = "Options" });
        foreach (string option in new[] { "Auto rebet", "Show cards after a fold" }) game.Children.Add(new CheckBox { Content = option, Height = 49, IsChecked = option.StartsWith("Show") });
        var sideBets = new StackPanel { Children = { new SectionHeading { Text = "Side bets" } } };
        // The length of the name decides the look: Bonus (5) and C5 (2) are checked with their
        // odds enabled, Pair at the turn (16) is unchecked with its odds disabled.
        foreach (string bet in new[] { "Bonus", "C5", "Pair at the turn" })
        {
            sideBets.Children.Add(new Panel
            {
                Height = 49,
                Children =
                {
                    new CheckBox { Content = bet, IsChecked = bet.Length < 6, Classes = { "quiet" } },
                    new ComboBox { ItemsSource = new[] { "100 : 1" }, SelectedIndex = 0, Width = 164, Height = 36, HorizontalAlignment = HorizontalAlignment.Right, IsEnabled = bet.Length < 6 },
                },
            });
        }
        Grid.SetColumn(sideBets, 2);
        // The game panel sets no column and so lands in column 0; the last column stays empty.
        columns.Children.AddRange([game, Line(1), sideBets, Line(3)]);
        var tabs = new TabRow { Items = { new Tab { Content = "All", Count = 34 }, new Tab { Content = "Poker", Count = 20 } }, SelectedIndex = 1 };
        // After new, the name means the control type and not this method, which is called the
        // same.
        page.Put(140, 84, new PanelWindow { Title = "Settings", Tabs = tabs, Content = columns });
        return page;

        static Control Line(int column)
        {
            var line = new Border { Classes = { "column-line" } };
            Grid.SetColumn(line, column);
            return line;
        }
    }

    static Control Panels()
    {
        var page = new Page(new SolidColorBrush(Color.Parse("#1B5B39")));
        var rows = new StackPanel { Margin = new(0, 7), Children = { new SectionHeading { Text = "Bonus", Remark = "bet 10", Classes = { "small" } } } };
        foreach (var (text, figure, unit, state) in new[] { ("A-A against A-A", "1000", "to 1", "won"), ("A-A", "30", "to 1", ""), ("A-K suited", "25", "to 1", ""), ("Two pair or less", "", "lost", "lost") })
        {
            var row = new PayoutRow { Text = text, Figure = figure, Unit = unit };
            // The rows lie in the stack panel, so they are pinned and not put. The state becomes a
            // class; the word lost in the unit is only text and colours nothing by itself.
            page.Pin(row, state);
            rows.Children.Add(row);
        }
        page.Put(32, 192, new SidePanel { Title = "Payouts", Sign = IconKind.Up, Width = 300, Height = 646, Content = rows });
        page.Put(350, 780, new Border { Classes = { "pill" }, Child = new TextBlock { Text = "40" } });
        page.Put(410, 780, new Border { Classes = { "pill", "gold" }, Child = new TextBlock { Text = "+15" } });
        page.Put(1518, 84, new SidePanel { Title = "Jackpot", Width = 370, Height = 690 });
        page.Put(1150, 850, new SidePanel { Width = 474, Height = 130, Content = new StepSlider { Maximum = 100, Value = 20, SmallChange = 10, Width = 318 } });
        page.Put(400, 100, new DialogFrame
        {
            Title = "Leave the table?",
            Content = "The hand is still open.\nYour bets of 40 will be lost.",
            Buttons = { new Button { Content = "Yes" }, new Button { Content = "No", Classes = { "gold" } } },
        });
        // Sets no content, so the frame is seen with nothing but its title and buttons.
        page.Put(400, 450, new DialogFrame
        {
            Title = "You received 9371 chips",
            Buttons = { new Button { Content = "Slot machine" }, new Button { Content = "OK", Classes = { "gold" } } },
        });
        return page;
    }

    /// <summary>
    /// A resource that is no brush fails in the cast, while the page is being built.
    /// </summary>
    static IBrush Brush(string name) => (IBrush)Application.Current!.FindResource(name)!;

    sealed class Page : Canvas
    {
        /// <summary>
        /// Filled by Pin during building and read by ShowStates. It also holds nested controls, so
        /// it is not the same list as Children.
        /// </summary>
        readonly List<(Control Control, string State)> _states = [];

        public Page(string surface) : this(Brush(surface)) { }

        public Page(IBrush surface) => Background = surface;

        /// <summary>Puts a control down in a state: a pseudo class, a class, "disabled", "focused" or "open".</summary>
        public void Put(double x, double y, Control control, string state = "")
        {
            Pin(control, state);
            SetLeft(control, x);
            SetTop(control, y);
            Children.Add(control);
        }

        /// <summary>
        /// Only notes the state; the control looks unchanged until ShowStates runs. The caller
        /// still has to give the control a parent on the page.
        /// </summary>
        public void Pin(Control control, string state) => _states.Add((control, state));

        /// <summary>Once the page is shown, for controls set their own states when they appear; an opened list takes the focus.</summary>
        public void ShowStates()
        {
            // False sorts before true, so focused controls come last, and the others keep the
            // order in which they were pinned.
            foreach (var (control, state) in _states.OrderBy(x => x.State == "focused"))
            {
                // The cast is needed because Classes.Add refuses names with a colon. An empty
                // state matches none of the branches except the last, which sets a drop-down
                // closed; on other controls it changes nothing.
                if (state.StartsWith(':')) ((IPseudoClasses)control.Classes).Add(state);
                else if (state == "disabled") control.IsEnabled = false;
                else if (state is "selected" or "won" or "lost") control.Classes.Add(state);
                else if (state == "focused") control.Focus(NavigationMethod.Tab);
                else if (control is ComboBox list) list.IsDropDownOpen = state == "open";
            }
        }

        /// <summary>
        /// The caller gives the height of the text's middle. With a line height of 40 the top lies
        /// 20 above it: middle 52 gives top 32.
        /// </summary>
        public void Heading(double x, double middle, string text) =>
            Put(x, middle - 20, new SerifText { Text = text, FontSize = 21, Foreground = Brush("Heading"), LineHeight = 40 });

        /// <summary>
        /// The text is centred within the width, so a caption with the x and width of a button
        /// stands under the button's middle.
        /// </summary>
        public void Label(double x, double middle, string text, double width) =>
            Put(x, middle - 10, new TextBlock { Text = text, Width = width, TextAlignment = TextAlignment.Center, Classes = { "remark" } });
    }
}
