namespace Casino.Wallet.Services;

/// <summary>What a leaderboard service offers. Whatever a service lacks does nothing.</summary>
public abstract class SocialTemplate
{
    public virtual void Login(Action<bool> callback)
    {
    }

    public virtual void ReportScore(long score, Action<bool> callBack)
    {
    }

    public virtual void ShowLeaderboard()
    {
    }
}
