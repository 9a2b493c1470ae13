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

    /// <summary>Whether analytics hear of this deal; at most tables, of all but a rebet.</summary>
    /// <inheritdoc cref="IsJackpotBetFirst"/>
    protected virtual bool LogsStart(bool isAutomatic) => !Road.IsRebet;

    protected override void OpenTable() => Road.Open();

    protected override void OnChipBetClick(long chip) => Road.AddChip(chip);

    protected override void OnChangeBankroll() => Road.Refresh();

    protected override void OnSettingsChanged()
    {
        base.OnSettingsChanged();
        if (IsGamePlaying && Buttons.IsAsking) AskAgain();
        Road.Refresh();
    }

    /// <summary>A setting was changed while a decision waits. A table whose buttons or hints go by the settings shows them anew.</summary>
    protected virtual void AskAgain()
    {
    }

    protected override void OnStart()
    {
        Settings.VariantChanged += Road.LeaveVariant;
        base.OnStart();
        Settings.VariantChanged += Road.EnterVariant;
    }

    /// <summary>Deals to one row after the other, with a pause after each.</summary>
    protected Sequence DealRows(double pause, params IReadOnlyList<(CardRow Row, IEnumerable<int> Cards)> rows)
    {
        const double BetweenCards = .1;
        return Play(Steps());

        IEnumerable<Wait> Steps()
        {
            foreach (var (row, cards) in rows)
            {
                yield return row.Deal(cards, BetweenCards);
                yield return Pause(pause);
            }
        }
    }

    /// <summary>A button for each multiple of the ante that can be bet, from "Raise 1×" up. The highest is gold.</summary>
    protected static IEnumerable<TableAction> Multiples(string word, decimal ante, Action<int> bet, int most, int least = 1) =>
        Enumerable.Range(least, most - least + 1).Select(count => new TableAction($"{word} {count}×", () => bet(count), count * ante, IsGold: count == most));

    /// <summary>The server has refused a request that costs chips. Only a lack of them is reported as one, for that may spend a refill.</summary>
    protected internal static void Refuse(decimal price)
    {
        if (!Wallet.CanStake(price)) DialogManager.ShowNotEnoughMoney(price);
    }

    /// <summary>Shows the server's answer to a request that costs chips, or says how many it would have taken.</summary>
    protected void AnswerIfPaid<T>(T? response, decimal price, Func<T, IEnumerable<Wait>> show) where T : class
    {
        if (response is null) Refuse(price);
        else Answer(show(response));
    }

    /// <summary>The same for a raise, whose chips come to their spot first.</summary>
    /// <inheritdoc cref="Croupier.Stake"/>
    protected void AnswerRaise<T>(T? response, BetSpot spot, decimal amount, Func<T, IEnumerable<Wait>> show, int stacks = 1, double between = 0) where T : class =>
        AnswerRaise(response is not null, spot, amount, () => show(response!), stacks, between);

    /// <summary>The same where the server only says whether it has taken the raise.</summary>
    protected void AnswerRaise(bool isTaken, BetSpot spot, decimal amount, Func<IEnumerable<Wait>> show, int stacks = 1, double between = 0)
    {
        if (!isTaken)
        {
            Refuse(amount);
            return;
        }
        Croupier.Stake(spot, amount, stacks, between);
        Answer(show());
    }

    /// <summary>The Three Card Bonus from the lit cards to the money. One that was not made shows nothing.</summary>
    protected Sequence ShowThreeCardBonus(BetSpot spot, BetResult result, ThreeCardShow? show = null) =>
        Play((show ?? new ThreeCardShow()).Steps(this, spot, result));

    /// <summary>The Six Card Bonus from its sixth card to the money. One that was not made shows nothing.</summary>
    /// <param name="hand">The row beside which a sixth card is dealt, when the server has drawn one.</param>
    protected Sequence ShowSixCardBonus(BetSpot spot, SixCardBonusResult result, CardRow hand, SixCardShow? show = null) =>
        Play((show ?? new SixCardShow()).Steps(this, spot, result, hand));

    /// <summary>The cards are swept away, and the names of hands with them; then banner, marker and lit rows go.</summary>
    protected Sequence SweepTable()
    {
        return Play(Steps());

        IEnumerable<Wait> Steps()
        {
            yield return Cards.AnimMoveAllCardToPot();
            ResultPanel.HideAll();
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

    /// <summary>The table is swept, and a moment later the hand is finished.</summary>
    /// <inheritdoc cref="FinishHand"/>
    protected Sequence SweepAndFinish(double beforeRebet = 1, bool hasAds = true)
    {
        return Play(Steps());

        IEnumerable<Wait> Steps()
        {
            yield return SweepTable();
            yield return Pause(.2);
            FinishHand(beforeRebet, hasAds);
        }
    }

    bool Deal(bool isAutomatic)
    {
        bool isJackpotFirst = IsJackpotBetFirst(isAutomatic);
        if (isJackpotFirst) BetJackPot(Road.Needed);
        if (StartHand() is not { } show) return false;
        BeginHand();
        Croupier.PayFee(Road.Fee);
        if (!isJackpotFirst) BetJackPot();
        Play(Cards.Sweep is { } sweep ? show.Prepend(sweep) : show); // a quick bet is laid before the last hand has left the table
        if (LogsStart(isAutomatic)) AnalManager.GetInstance().LogStartGame("");
        return true;
    }
}
