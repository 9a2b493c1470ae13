using static Platform.Time.Wait;

namespace Casino.Table.Jackpot;

/// <summary>The player's part in a table's jackpot: the bet that goes with a hand, and the prize with its chips.</summary>
public sealed class JackpotBet(Furniture furniture) : BaseUiController
{
    /// <summary>The middle of the jackpot's panel: its bets end here, its chips start here.</summary>
    readonly Place _pot = new() { X = 182, Y = 130, Edge = FrameEdge.Left | FrameEdge.Top };

    /// <summary>This hand has its bet in the pot; only then can it win a prize.</summary>
    public bool IsPlaced { get; private set; }

    static UserController Wallet => UserController.GetInstance();

    SpotChipController Chips => furniture.Chips;

    /// <summary>Takes the bet when the option is on and the chips are there. Some tables take it again at a split or a raise.</summary>
    /// <param name="promised">Stakes that are still to be taken.</param>
    public void Place(decimal promised = 0)
    {
        if (furniture.Jackpot is not { } panel || !furniture.Settings.EnableJackPot || !Wallet.Stake(GameSetting.JackpotBetMoney, promised)) return;
        IsPlaced = true;
        panel.BetJackpot();
        furniture.Money.ShowStake(GameSetting.JackpotBetMoney);
        Chips.Send(Chips.StartPos, _pot, GameSetting.JackpotBetMoney);
    }

    public Sequence AnimWin(PokerJackpotType type, IReadOnlyList<int> cards) =>
        Play(Win(JackpotPrize.Of(type), cards, () => AnalManager.GetInstance().LogJackPotWin(type)));

    public Sequence AnimWin(BlackjackJackPot type, IReadOnlyList<int> cards) =>
        Play(Win(JackpotPrize.Of(type), cards, () => AnalManager.GetInstance().LogJackPotWin(type)));

    internal void EndHand() => IsPlaced = false;

    IEnumerable<Wait> Win(JackpotPrize? prize, IReadOnlyList<int> cards, Action log)
    {
        if (!IsPlaced || prize is null || furniture.Jackpot is not { } panel) yield break;
        long win = panel.WinMoneyOf(prize);
        Wallet.BankRoll += win;
        bool isRead = false;
        if (!Timeline.Clock.IsHurrying) Run.Current.Scenes.Current!.GetPopup<JackpotWin>().Show(prize.Describe(win), win, cards, () => isRead = true);
        while (!isRead && !Timeline.Clock.IsHurrying) yield return Seconds(Speed * .1);

        List<ChipItem> chips = [];
        int stacks = prize.StacksOf(win, Chips.WinPlaces.Count);
        foreach (var place in Chips.WinPlaces.Take(stacks))
        {
            chips.AddRange(Chips.AddChip(_pot, place, win / stacks));
            yield return Seconds(Speed * prize.BetweenStacks);
        }
        panel.DoReward(win);
        log();
        var (time, pause) = prize.CollectionOf(win);
        yield return Seconds(Speed * (.5 + pause));
        Chips.MoveListChipToUser(chips, isWinChip: true, time);
        yield return Seconds(Speed * (1 + time));
        furniture.Money.ShowReturn(win);
    }
}
