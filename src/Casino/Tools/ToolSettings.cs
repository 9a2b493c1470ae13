using Casino.Wallet.Accounts;

namespace Casino.Tools;

/// <summary>What the developers' tools are started with. A password that nobody has named is one that nobody knows.</summary>
public sealed class ToolSettings
{
    /// <summary>The tools work below the tree's root <c>Test</c>, where no player looks.</summary>
    public bool IsTest { get; init; } = true;

    public string Password { get; init; } = Read("PASSWORD") ?? PasswordVerifier.RandomPassword();

    public string NewPassword { get; init; } = Read("NEW_PASSWORD") ?? PasswordVerifier.RandomPassword();

    public string NewEmail { get; init; } = Read("NEW_EMAIL") ?? "new email";

    /// <summary>The address of the picture that all test avatars have.</summary>
    public string AvatarUrl { get; init; } = Read("AVATAR_URL") ?? "";

    static string? Read(string name) => Environment.GetEnvironmentVariable($"CASINO_TOOLS_{name}");
}
