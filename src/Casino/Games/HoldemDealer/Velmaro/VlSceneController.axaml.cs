using static Platform.Time.Wait;

namespace Casino.Games.HoldemDealer.Velmaro;

/// <summary>The flagship table: plays what its server has decided on cards, chips, captions and the band.</summary>
[TableScene(SceneName.Velmaro)]
public sealed partial class VlSceneController : BaseGameScene
{
    readonly PokerVLServer _server = new();
    readonly BettingRoad _road;
    readonly PokberVLMiscController _misc;

    public VlSceneController()
    {
        InitializeComponent();
        _misc = new PokberVLMiscController(Furniture.Band);
        _road = new BettingRoad(this, Chips,
        [
            new BetPhase(Ante),
            new BetPhase(Bonus) { IsOffered = () => Settings.EnableBonusBet, FollowsMainBet = true },
            new BetPhase(C5) { IsOffered = () => Settings.EnableC5Bet },
        ])
        {
            StartHand = StartHand,
        };
    }

    protected override BaseGameServer Server => _server;

    protected override BettingRoad Road => _road;

    protected override BaseChipController ChipController => Chips;

    protected override BaseJackpotPanelController JackpotPanel => Jackpot;

    protected override void OnStart()
    {
        if (Utility.IsAllInOneApp()) AdsManager.SetAdsId(GameType.ALL_IN_ONE);
        base.OnStart();
    }

    protected override void OnSpeedPanelValueChanged()
    {
        base.OnSpeedPanelValueChanged();
        _misc.SetSpeed(Speed);
    }

    /// <summary>Deals, when the stakes fit. By the player's Deal the jackpot bet follows, else it comes first.</summary>
    bool StartHand(bool isAutomatic)
    {
        var stakes = _road.Amounts;
        if (!Wallet.CanStake(_road.Total)) return false;
        if (isAutomatic) BetJackPot(_road.Total);
        if (_server.RequestStartGame(stakes[0], stakes[1], stakes[2]) is not { } hand) return false;
        Play(StartGameResponse(hand));
        if (!isAutomatic) BetJackPot();
        return true;
    }

    IEnumerable<Wait> StartGameResponse(PokerLVStartGameModel hand)
    {
        BeginHand();
        Cards.AnimateStartGame(hand.UserCard0, hand.UserCard1, hand.DealerCard0, hand.DealerCard1, hand.CommunityCards);
        Trail.MoveToPos(Flop);
        yield return Seconds(Speed * 3.05);
        Furniture.ButtonBar.ShowDecision(
            new TableAction("Fold", OnFoldButtonClick),
            new TableAction("Bet", OnBetButtonClick, _server.GetRaiseMoney(), IsGold: true));
        if (Settings.EnableTrainMode && !Utility.IsAllInOneApp()) Furniture.ButtonBar.ShowHint(hand.IsHintFold ? "Fold" : "Bet");
    }

    void OnBetButtonClick()
    {
        var round = _server.GetCurrentRount();
        decimal money = _server.GetRaiseMoney();
        if (_server.RequestBet() is not { } answer)
        {
            DialogManager.ShowNotEnoughMoney(money);
            return;
        }
        switch (round)
        {
            case VelmaroRound.Flop:
                Flop.Amount = money;
                Chips.AddChipFlop(money);
                break;
            case VelmaroRound.Turn:
                Turn.Amount = money;
                Chips.AddChipTurn(money);
                break;
            default:
                River.Amount = money;
                Chips.AddChipRiver(money);
                break;
        }
        ShowStake(money);
        GoOn(round, answer);
    }

    void OnCheckButtonClick()
    {
        var round = _server.GetCurrentRount();
        if (_server.RequestCheck() is { } answer) GoOn(round, answer);
    }

    void OnFoldButtonClick()
    {
        Furniture.ButtonBar.HideAll();
        Trail.Dissmiss();
        Play(AnimFoldAndRestart(_server.RequestFold()));
    }

    void GoOn(VelmaroRound round, VelmaroAnswer answer)
    {
        Furniture.ButtonBar.HideAll();
        Play(round switch
        {
            VelmaroRound.Flop => FlopRoundResponse(answer.UserHand),
            VelmaroRound.Turn => AnimTurnRound(answer.UserHand),
            _ => RiverRoundResponse(answer.Result!),
        });
    }

    IEnumerable<Wait> FlopRoundResponse(CardHand userHand)
    {
        Trail.MoveToPos(Turn);
        yield return Until(Cards.AnimFlopRound());
        yield return Seconds(Speed * .75);
        yield return Finished(AnimWinJackpotPoker());
        ShowTurnButton();
        ShowUserHand(userHand);
    }

    IEnumerable<Wait> AnimTurnRound(CardHand userHand)
    {
        Trail.MoveToPos(River);
        Cards.ShowTurnCard();
        yield return Seconds(Speed);
        ShowTurnButton();
        ShowUserHand(userHand);
    }

    IEnumerable<Wait> RiverRoundResponse(PokerLVGameResultModel result)
    {
        Trail.Dissmiss();
        Cards.ShowRiverCard();
        yield return Seconds(Speed);
        ShowUserHand(result.UserHandRank);
        yield return Seconds(Speed * .75);
        Cards.ShowDealerCard();
        yield return Seconds(Speed * 1.5);
        yield return Finished(AnimBonusBet(result.Bonus));
        Cards.ShowHighestCardDealer(result.DealerHandRank);
        yield return Seconds(Speed * .5);
        DealerHandRank.ShowPokerHandRank(result.DealerHandRank, GameType.VELMARO, isMyUserRank: false, isThreeCard: false);
        yield return Seconds(Speed * 2);
        if (result.UserHandRank.HandRank == result.DealerHandRank.HandRank) yield return Seconds(Speed * 1.35);
        ShowResult(result);
        yield return Seconds(Speed * 2);
        UserHandRank.Dissmiss();
        DealerHandRank.Dissmiss();
        if (C5.Amount == 0) Cards.MoveAllCardToPot();
        if (result.CompareResult != CardHandCompareResult.Lose)
        {
            Chips.MoveAllChipToUserExceptSideBetChip(result.CompareResult == CardHandCompareResult.Win);
            TakeUp(Ante, Flop, Turn, River);
            ShowMoney();
            if (C5.Amount > 0) yield return Seconds(Speed * 3.25);
        }
        yield return Finished(AnimC5Bet(willShowCommunityCard: false));
        ShowMoney();
        Furniture.ResultPanel.HideAll();
        yield return Seconds(Speed * 1.5);
        ShowAds();
        EndHand();
        if (Settings.AutoRebet)
        {
            yield return Seconds(Speed);
            _road.Rebet();
        }
        else _road.Open();
    }

    void ShowResult(PokerLVGameResultModel result)
    {
        decimal sum = result.WinMoney.Sum();
        switch (result.CompareResult)
        {
            case CardHandCompareResult.Win:
                decimal returnedAnte = result.WinMoney[0] > 0 ? 0 : Ante.Amount;
                SoundManager.PlaySoundEffect(AudioName.WIN, 1);
                Furniture.ResultPanel.ShowWin(GameType.VELMARO, 2 * sum + returnedAnte, 2.5);
                Chips.AddChipWin(result.WinMoney);
                break;
            case CardHandCompareResult.Lose:
                SoundManager.PlaySoundEffect(AudioName.LOSE, 1);
                Furniture.ResultPanel.ShowLose(GameType.VELMARO);
                Chips.MoveAllChipToDealerExceptSideBetChip();
                TakeUp(Ante, Flop, Turn, River);
                break;
            default:
                SoundManager.PlaySoundEffect(AudioName.DRAW, 1);
                Furniture.ResultPanel.ShowDraw(GameType.VELMARO);
                break;
        }
    }

    IEnumerable<Wait> AnimFoldAndRestart(VelmaroBonusResult bonus)
    {
        StatController.PokerLV.ReportFold();
        StatController.PokerLV.ReportLose(1);
        StatController.PokerLV.ReportRound(1);
        bool showsCards = Bonus.Amount > 0 || Settings.EnableShowCardAfterFold && !Utility.IsAllInOneApp();
        if (showsCards)
        {
            yield return Until(Cards.ShowCardOnFold());
            yield return Seconds(Speed * 1.75);
            yield return Finished(AnimBonusBet(bonus));
        }
        yield return Finished(AnimC5Bet(willShowCommunityCard: !showsCards));
        UserHandRank.Dissmiss();
        Chips.MoveAllChipToDealer();
        TakeUp(Ante);
        ShowMoney();
        yield return Until(Cards.AnimMoveAllCardToPot());
        EndHand();
        _road.Open();
    }

    void ShowTurnButton() => Furniture.ButtonBar.ShowDecision(
        new TableAction("Check", OnCheckButtonClick),
        new TableAction("Bet", OnBetButtonClick, _server.GetRaiseMoney(), IsGold: true));

    void ShowUserHand(CardHand hand)
    {
        Cards.ShowHighestCardPlayer(hand, true);
        UserHandRank.ShowPokerHandRank(hand, GameType.VELMARO, isMyUserRank: true, isThreeCard: false);
    }
}
