/*
 * Shows one promoted game as a menu button and, on a click, asks in a two-button dialog before its
 * store page opens. InitInfo fills the icon and should run once, as a second call would add a
 * second Click handler. The badges are switched separately.
 */
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Media.Imaging;

namespace Casino.Shell.Menu;

/// <summary>Another of the maker's games in the menu: a click asks whether to open its store page.</summary>
public sealed partial class PromotedGameIcon : Button
{
    public PromotedGameIcon() => InitializeComponent();

    /// <summary>
    /// Avalonia finds a control's theme by this key, so the subclass is drawn like a plain Button.
    /// </summary>
    protected override Type StyleKeyOverride => typeof(Button);

    public void InitInfo(PromotedGame game, Bitmap picture)
    {
        GameImage.Source = picture;
        GameName.Text = game.Name;
        AutomationProperties.SetName(this, game.Name);
        IsEnabled = Utility.CanOpen(game.StoreUrl);
        Click += (_, _) => OnClickIsolate(game);
    }

    public void SetNewGame() => NewBadge.IsVisible = true;

    public void SetActiveAdsImage(bool isActive) => AdBadge.IsVisible = isActive;

    static void OnClickIsolate(PromotedGame game)
    {
        AnalManager.GetInstance().LogOpenIsolateGame();
        DialogManager.Show($"Check our game: <b><color=#FF9A00>{game.Name}</color></b> ?", callback: () => Utility.OpenUrl(game.StoreUrl), isTwoButton: true);
    }
}
