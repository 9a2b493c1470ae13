namespace Casino.Tests.Table.SmallTable;

/// <summary>
/// A table made of nothing but the furniture; real ones lay it out in markup. Its second variant wants a Blind beside
/// the Ante, a fee of a tenth, and one more ante in the bankroll.
/// </summary>
sealed class HighestCardScene : BaseDealerScene
{
    readonly BetSpot _ante = new() { Caption = "Ante", Centre = new(880, 582) }, _blind = new() { Caption = "Blind", Centre = new(1040, 582) };
    readonly CardRow _cards = new() { Centre = new(960, 386), Count = 2 };

    /// <param name="minted">Chips that the server pays with every hand and tells nobody of.</param>
    public HighestCardScene(decimal minted = 0)
    {
        Server = new HighestCardServer(minted);
        Variant.SetOnly(_blind, "1");
        Content = new Furniture { RuleLine = "The higher card wins", Print = { _ante, _blind, _cards } };
        Settings.Variants = new GameVariants("Plain", "Blind");
    }

    protected override HighestCardServer Server { get; }

    protected override IReadOnlyList<BetPhase> Phases =>
        [new(_ante, _blind) { Fee = ante => _blind.IsVisible ? ante / 10 : 0, Reserve = ante => _blind.IsVisible ? ante : 0 }];

    protected override IEnumerable<Wait>? StartHand() => Server.RequestStartGame(_ante.Amount, _blind.Amount, Road.Fee) is { } hand ? Show(hand) : null;

    IEnumerable<Wait> Show(HighestCardHand hand)
    {
        yield return _cards.Deal(hand.Cards, isFaceUp: true);
        yield return Pause(1);
        yield return Croupier.LayWins((_ante, hand.Ante), (_blind, hand.Blind));
        Croupier.Collect((_ante, hand.Ante), (_blind, hand.Blind));
        yield return Cards.AnimMoveAllCardToPot();
        FinishHand();
    }
}
