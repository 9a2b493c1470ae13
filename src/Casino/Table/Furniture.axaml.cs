using Avalonia;
using Avalonia.Controls;

namespace Casino.Table;

/// <summary>
/// What every table has, in the order in which it lies on one another: felt, rail, lit spots, cards, shoe, buttons,
/// chips, the dusk at the edges, texts, the band, the top bar. A table fills in what is its own.
/// </summary>
public sealed partial class Furniture : UserControl
{
    public Furniture()
    {
        InitializeComponent();
        Dusk.Source = Pictures.Current.Get("felt/dusk");
        ResultPanel = new GameResultPanel(Band);
    }

    public FeltColour Colour
    {
        get => Felt.Colour;
        set => Felt.Colour = value;
    }

    /// <summary>The main rule, printed on the felt.</summary>
    public string RuleLine
    {
        get => Felt.RuleLine;
        set => Felt.RuleLine = value;
    }

    /// <summary>Bet spots, card outlines and whatever else is printed on the felt.</summary>
    public Controls Print => PrintLayer.Children;

    /// <summary>Where bets can lie.</summary>
    public IEnumerable<BetSpot> Spots => Print.OfType<BetSpot>();

    /// <summary>Names of hands, jackpot and payouts.</summary>
    public Controls Texts => TextLayer.Children;

    /// <summary>What moves the table's cards and chips; nothing is seen of them.</summary>
    public Controls Controllers => ControllerLayer.Children;

    public PieceLayer Cards => CardLayer;

    public PieceLayer Chips => ChipLayer;

    /// <summary>Says on the band how a hand has ended.</summary>
    public GameResultPanel ResultPanel { get; }

    /// <summary>Every spot's amount lies over the chips.</summary>
    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        foreach (var spot in Spots.Where(spot => spot.AmountLabel.Parent is null)) Texts.Add(spot.AmountLabel);
    }
}
