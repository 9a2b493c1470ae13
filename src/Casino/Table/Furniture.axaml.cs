using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.LogicalTree;
using Avalonia.Media;

namespace Casino.Table;

/// <summary>
/// What tables have, in the order in which it lies on one another: felt, rail, lit spots, cards, shoe, buttons, chips,
/// the dusk at the edges, texts, the band, the top bar. A table's markup says which of it it wants and where, and fills
/// in what is its own.
/// </summary>
public sealed partial class Furniture : UserControl
{
    /// <summary>The payout panel's rows begin so far below its top, and end here at the latest.</summary>
    const double PayoutTitle = 56, PayoutFoot = 944;

    public Furniture()
    {
        InitializeComponent();
        ButtonBar.DecisionShown += Payouts.LeaveSettledRow;
        Dusk.Source = Pictures.Current.Get("felt/dusk");
        Money = new TableMoney(this);
        ResultPanel = new GameResultPanel(Band);
        Controllers.Children.AddRange(
        [
            Settings = new BaseSettingPanel(),
            Cards = new BaseCardControllerPoker(CardLayer),
            Chips = new SpotChipController(ChipLayer),
            Croupier = new Croupier(this),
            JackpotBet = new JackpotBet(this),
            Misc = new BaseMiscController(Band),
        ]);
        Cards.Sweeping += HideNames;
        TopBar.SettingsRequested += Settings.Toggle;
        LayoutUpdated += (_, _) => FitStillPicture();
    }

    public FeltColour Colour { get => Felt.Colour; set => Felt.Colour = value; }

    /// <summary>Degrees by which the felt differs from its family's colour.</summary>
    public double Hue { get => Felt.Hue; set => Felt.Hue = value; }

    /// <summary>The main rule, printed on the felt.</summary>
    public string RuleLine { get => Felt.RuleLine.Text; set => Felt.RuleLine = Felt.RuleLine with { Text = value }; }

    /// <summary>The lowest baseline of the rule line.</summary>
    public double RuleLineAt { get => Felt.RuleLine.Foot; set => Felt.RuleLine = Felt.RuleLine with { Foot = value }; }

    public double RuleLineRadius { get => Felt.RuleLine.Radius; set => Felt.RuleLine = Felt.RuleLine with { Radius = value }; }

    /// <summary>The large golden words above the rule line.</summary>
    public FeltArc? GoldArc { get => Felt.GoldArc; set => Felt.GoldArc = value; }

    /// <summary>The middle of the row of buttons while bets are laid.</summary>
    public Point BettingAt { get => ButtonBar.BettingAt; set => ButtonBar.BettingAt = value; }

    /// <summary>Where the buttons of a decision begin.</summary>
    public Point ButtonsAt { get => ButtonBar.DecisionAt; set => ButtonBar.DecisionAt = value; }

    public Point BandAt { get => FramePanel.GetCentre(Band)!.Value; set => FramePanel.SetCentre(Band, value); }

    /// <summary>Where the payout panel begins; without it, right below the top bar or the jackpot.</summary>
    public double? PayoutsTop { get; set; }

    public WinPlaces WinPlaces { get => Chips.WinPlaces; set => Chips.WinPlaces = value; }

    /// <summary>Seconds that a card is on its way at normal speed.</summary>
    public double TimeCardMove { get => Cards.TimeCardMove; set => Cards.TimeCardMove = value; }

    public Scheme Scheme
    {
        get;
        set
        {
            field = value;
            (RuleLineAt, WinPlaces) = value switch
            {
                Scheme.Board => (279, WinPlaces.Board),
                Scheme.Rows => (400, WinPlaces.Rows),
                _ => (428, WinPlaces.Blackjack),
            };
            BandAt = new Point(960, value == Scheme.Blackjack ? 306 : RuleLineAt - 7);
        }
    }

    public bool HasShoe { get => Shoe.IsVisible; set => Shoe.IsVisible = value; }

    public bool HasTray { get => ChipSelector.IsVisible; set => ChipSelector.IsVisible = value; }

    public bool HasMoney { get => MoneyRow.IsVisible; set => MoneyRow.IsVisible = value; }

    /// <summary>"On the table" stands beside the money.</summary>
    public bool HasBetDisplay { get => BetPanel.IsVisible; set => BetPanel.IsVisible = value; }

    public bool HasSpeed { get; set; } = true;

    /// <summary>Bet spots, rows of cards and whatever else is printed on the felt.</summary>
    public Controls Print => PrintLayer.Children;

    /// <summary>What lies on the rail, such as a slider in place of the tray.</summary>
    public Controls Rail => RailLayer.Children;

    /// <summary>Controls that lie with the buttons: over the cards, under flying chips.</summary>
    public Controls Inputs => ButtonLayer.Children;

    /// <summary>What lies over cards and chips: names of hands, the jackpot, a table's own panels.</summary>
    public Controls Texts => TextLayer.Children;

    /// <summary>Where bets can lie, in any variant.</summary>
    public IEnumerable<BetSpot> Spots => Print.OfType<BetSpot>();

    /// <summary>Absent at tables without a jackpot.</summary>
    public BaseJackpotPanelController? Jackpot => Texts.OfType<BaseJackpotPanelController>().FirstOrDefault();

    public TableMoney Money { get; }

    public BaseSettingPanel Settings { get; }

    public BaseCardControllerPoker Cards { get; }

    public SpotChipController Chips { get; }

    public Croupier Croupier { get; }

    public JackpotBet JackpotBet { get; }

    public BaseMiscController Misc { get; }

    /// <summary>Says on the band how a hand has ended.</summary>
    public GameResultPanel ResultPanel { get; }

    /// <summary>The game's name in the top bar, which a variant may change.</summary>
    public PlayingPanel PlayingPanel => TopBar.PlayingPanel;

    /// <summary>Takes the banner, the names of hands and the dealer's notice away.</summary>
    public void HideResult()
    {
        ResultPanel.HideAll();
        HideNames();
    }

    /// <summary>Veils felt, shoe and chips, so that only the lit spot, cards, buttons and texts stand out. With 0 the veil is gone.</summary>
    public void SetVeil(IBrush colour, double strength)
    {
        (Veil.Background, Veil.Opacity, Veil.IsVisible) = (colour, strength, strength > 0);
        GlowLayer.ZIndex = CardLayer.ZIndex = ButtonLayer.ZIndex = strength > 0 ? 1 : 0;
    }

    /// <summary>Keeps felt, spots, cards, chips and veil as one picture: while they rest, what moves over them need not draw each anew.</summary>
    public void HoldStill(bool isStill)
    {
        Ground.CacheMode = isStill ? new BitmapCache() : null;
        FitStillPicture();
    }

    /// <summary>For a table whose cards and buttons lie near the edges: the dusk darkens nothing but felt and print.</summary>
    public void LayDuskUnderCards()
    {
        var layers = Ground.Children;
        layers.Move(layers.IndexOf(DuskLayer), layers.IndexOf(CardLayer));
    }

    /// <summary>Joins what the table has filled in to the rest.</summary>
    internal void Lay()
    {
        foreach (var spot in Spots)
        {
            AmountLayer.Children.Add(spot.AmountLabel);
            spot.AmountChanged += OnAmountChanged;
        }
        double top = PayoutsTop ?? (Jackpot is null ? 84 : 192);
        FramePanel.SetAt(Payouts, new Point(32, top));
        Payouts.PageHeight = PayoutFoot - top - PayoutTitle;
        MoneyPanel.SetMoney(Money.Shown);
        BetPanel.SetMoney(0);
        Money.Refresh();
    }

    internal void LayVariant(int variant)
    {
        foreach (var control in Print.Concat(Texts).Concat(Inputs)) Variant.Apply(control, variant);
        Point[] beads = [.. Spots.Where(spot => spot.IsVisible).Select(spot => spot.Centre).Where(Felt.RuleLine.Passes)];
        if (!beads.SequenceEqual(Felt.RuleLine.Beads)) Felt.RuleLine = Felt.RuleLine with { Beads = beads };
    }

    internal void ShowMoney(decimal money, decimal onTable)
    {
        MoneyPanel.CountTo(money);
        BetPanel.CountTo(onTable);
        ChipSelector.UpdateChipBetAvailStatus(money);
    }

    void HideNames()
    {
        foreach (var caption in Texts.OfType<HandRankItem>()) caption.Dissmiss();
        foreach (var notice in TextLayer.GetLogicalDescendants().OfType<ResultTextItem>()) notice.Dissmiss();
    }

    /// <summary>Keeps the still picture as sharp as the screen, also after the window has changed its size.</summary>
    void FitStillPicture()
    {
        if (Ground.CacheMode is BitmapCache picture) picture.RenderAtScale = Pictures.Current.Density / (TopLevel.GetTopLevel(this)?.RenderScaling ?? 1);
    }

    void OnClickTest(object? sender, PointerPressedEventArgs e) => MoneyPanel.OnClickTest();

    void OnAmountChanged()
    {
        Money.Refresh();
        foreach (var section in Payouts.Sections) section.ShowStake();
    }
}
