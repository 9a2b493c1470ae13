namespace Casino.Wallet.Services;

/// <summary>The leaderboard of this machine. Its one player is always signed in, and the wallet keeps the best score itself.</summary>
public sealed class SocialPlatformBoard : SocialTemplate
{
    public override void Login(Action<bool> callback) => callback(true);

    public override void ShowLeaderboard() =>
        DialogManager.Show($"Leaderboard\nThe most you have owned: {UserController.GetInstance().HighestMoney:N0} chips");
}
