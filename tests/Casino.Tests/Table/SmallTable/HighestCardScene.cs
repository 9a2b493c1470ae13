using static Platform.Time.Wait;

namespace Casino.Tests.Table.SmallTable;

/// <summary>A table made of nothing but the furniture: what a new one begins with. Real tables lay it out in markup.</summary>
sealed class HighestCardScene : BaseGameScene
{
    readonly HighestCardServer _server = new();
    readonly BaseChipController _chips = new();
    readonly BetSpot _ante = new() { Caption = "Ante", Width = 108, Height = 108 };

    public HighestCardScene()
    {
        FramePanel.SetCentre(_ante, new(960, 582));
        Content = new Furniture { RuleLine = "The higher card wins", Print = { _ante }, Controllers = { _chips } };
        Road = new BettingRoad(this, _chips, [new BetPhase(_ante)]) { StartHand = _ => StartHand() };
    }

    protected override BaseGameServer Server => _server;

    protected override BaseChipController ChipController => _chips;

    protected override BettingRoad Road { get; }

    bool StartHand()
    {
        if (_server.RequestStartGame(_ante.Amount) is not { } hand) return false;
        Play(StartGameResponse(hand));
        return true;
    }

    IEnumerable<Wait> StartGameResponse(HighestCardHand hand)
    {
        BeginHand();
        yield return Seconds(Speed);
        if (hand.IsWin) _chips.MoveAllChipToUser(true);
        else _chips.MoveAllChipToDealer();
        TakeUp(_ante);
        yield return Seconds(Speed);
        EndHand();
        Road.Open();
    }
}
