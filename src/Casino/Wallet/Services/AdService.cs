namespace Casino.Wallet.Services;

/// <summary>An ad network as its adapter sees it. This one is ready at once and never has an ad. Answers may come on any thread.</summary>
public class AdService
{
    public double Volume { get; set; } = 1;

    public virtual void Init(string accountID, Action<bool> finished) => finished(true);

    public virtual void Load(string adID, Action<bool> finished) => finished(false);

    /// <summary>Shows a loaded ad and tells when it is over or has failed.</summary>
    public virtual void Show(string adID, Action<bool> finished) => finished(false);
}
