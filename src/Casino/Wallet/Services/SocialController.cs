/*
 * Forwards login, score reports and the leaderboard display to one board, chosen when the
 * controller is built.
 */
namespace Casino.Wallet.Services;

/// <summary>The way to the leaderboard, whichever service keeps it.</summary>
public sealed class SocialController
{
    readonly SocialTemplate _social = new SocialPlatformBoard();

    public static SocialController GetInstance() => Run.Current.Get<SocialController>();

    public void DoLogin(Action<bool> callback) => _social.Login(callback);

    /// <summary>
    /// The board used here inherits the empty ReportScore, so callback is not invoked.
    /// </summary>
    public void ReportScore(long score, Action<bool> callback) => _social.ReportScore(score, callback);

    public void ShowLeaderBoard() => _social.ShowLeaderboard();
}
