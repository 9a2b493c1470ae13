using System.Security.Cryptography;

namespace Casino.Wallet.Accounts;

/// <summary>What is stored in place of a password: it recognises the password, but does not give it away.</summary>
public static class PasswordVerifier
{
    const string Method = "pbkdf2-sha512-210000";
    const int Rounds = 210_000;

    public static string Make(string password)
    {
        string salt = RandomNumberGenerator.GetHexString(32);
        return $"{Method}${salt}${Hash(password, salt)}";
    }

    public static bool Matches(string? verifier, string password) =>
        verifier?.Split('$') is [Method, var salt, var hash] && CryptographicOperations.FixedTimeEquals(BytesOf(hash), BytesOf(Hash(password, salt)));

    /// <summary>A password that nobody knows.</summary>
    public static string RandomPassword() => RandomNumberGenerator.GetHexString(32);

    static string Hash(string password, string salt) =>
        Convert.ToHexString(Rfc2898DeriveBytes.Pbkdf2(BytesOf(password), BytesOf(salt), Rounds, HashAlgorithmName.SHA512, 32));

    static byte[] BytesOf(string text) => System.Text.Encoding.UTF8.GetBytes(text);
}
