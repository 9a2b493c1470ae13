namespace Casino.Games.HoldemDealer.Velmaro;

/// <summary>The flagship table.</summary>
public sealed partial class VlSceneController : SceneControl
{
    public VlSceneController() => InitializeComponent();

    protected override void OnStart() => ((Furniture)Content!).Trail.MoveToPos(Ante);
}
