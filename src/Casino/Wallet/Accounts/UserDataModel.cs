namespace Casino.Wallet.Accounts;

/// <summary>What has been read of an account. Times are ticks of the daily clock.</summary>
public sealed class UserDataModel
{
    public string? NickName { get; set; }

    public long Money { get; set; }

    public long HighestMoney { get; set; }

    public long LastSeen { get; set; }

    public long JoinDate { get; set; }

    public string? PhotoID { get; set; }

    public string? UserName { get; set; }

    /// <summary>The stored verifier, not the password itself.</summary>
    public string? Password { get; set; }

    public string? Email { get; set; }
}
