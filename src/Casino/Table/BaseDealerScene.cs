namespace Casino.Table;

/// <summary>
/// The base of the tables against the dealer: bets are laid along a <see cref="BettingRoad"/>, the jackpot bet goes
/// with the deal, and the end of a hand leads to the next one.
/// </summary>
public abstract class BaseDealerScene : BaseGameScene
{
    protected abstract override BaseGameServer Server { get; }

    /// <summary>The bets in the order in which they are asked for, the main bet first. Those of other variants are passed over.</summary>
    protected abstract IReadOnlyList<BetPhase> Phases { get; }

    protected BettingRoad Road => field ??= new BettingRoad(this, Phases, Deal);

    /// <summary>Asks the server to deal for what lies on the spots, and tells how that is shown. Null when it refuses.</summary>
    protected abstract IEnumerable<Wait>? StartHand();

    /// <summary>A jackpot bet that is taken after the server's deal counts in the hand's gain or loss.</summary>
    /// <param name="isAutomatic">The hand starts by Rebet, or because no side bet is left to ask for.</param>
    protected virtual bool IsJackpotBetFirst(bool isAutomatic) => true;

    /// <summary>Whether analytics hear of this deal.</summary>
    /// <inheritdoc cref="IsJackpotBetFirst"/>
    protected virtual bool LogsStart(bool isAutomatic) => !isAutomatic;

    protected override void OpenTable() => Road.Open();

    protected override void OnChipBetClick(long chip) => Road.AddChip(chip);

    protected override void OnChangeBankroll() => Road.Refresh();

    protected override void OnSettingsChanged()
    {
        base.OnSettingsChanged();
        Road.Refresh();
    }

    protected override void OnStart()
    {
        Settings.VariantChanged += Road.LeaveVariant;
        base.OnStart();
        Settings.VariantChanged += Road.EnterVariant;
    }

    /// <summary>The Three Card Bonus from the lit cards to the money. One that was not made shows nothing.</summary>
    protected Sequence ShowThreeCardBonus(BetSpot spot, BetResult result, ThreeCardShow? show = null) =>
        Play((show ?? new ThreeCardShow()).Steps(this, spot, result));

    /// <summary>The Six Card Bonus from its sixth card to the money. One that was not made shows nothing.</summary>
    /// <param name="hand">The row beside which a sixth card is dealt, when the server has drawn one.</param>
    protected Sequence ShowSixCardBonus(BetSpot spot, SixCardBonusResult result, CardRow hand, SixCardShow? show = null) =>
        Play((show ?? new SixCardShow()).Steps(this, spot, result, hand));

    /// <summary>The cards are swept away; then banner, names of hands, marker and lit rows go.</summary>
    protected Sequence SweepTable()
    {
        return Play(Steps());

        IEnumerable<Wait> Steps()
        {
            yield return Cards.AnimMoveAllCardToPot();
            Furniture.HideResult();
            Trail.Dissmiss();
            Payouts.ResetHightLight();
        }
    }

    /// <summary>The usual end of a hand: its gain or loss is recorded, then comes the next bet or the automatic rebet.</summary>
    /// <param name="beforeRebet">Seconds at normal speed.</param>
    protected void FinishHand(double beforeRebet = 1, bool hasAds = true)
    {
        decimal change = CalculateWinLoseMoney();
        if (hasAds) ShowAds(change);
        EndHand();
        if (Settings.AutoRebet) Road.RebetAfter(beforeRebet);
        else Road.Open();
    }

    bool Deal(bool isAutomatic)
    {
        bool isJackpotFirst = IsJackpotBetFirst(isAutomatic);
        if (isJackpotFirst) BetJackPot(Road.Needed);
        if (StartHand() is not { } show) return false;
        BeginHand();
        Croupier.PayFee(Road.Fee);
        if (!isJackpotFirst) BetJackPot();
        Play(show);
        if (LogsStart(isAutomatic)) AnalManager.GetInstance().LogStartGame("");
        return true;
    }
}
