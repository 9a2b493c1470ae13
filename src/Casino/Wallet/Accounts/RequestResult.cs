namespace Casino.Wallet.Accounts;

/// <summary>How a request about an account has ended.</summary>
public sealed record RequestResult(ErrorCode ErrorCode = ErrorCode.Success)
{
    /// <summary>After a success the user id, or the <see cref="UserDataModel"/> that was read.</summary>
    public object Data { get; init; } = "No data";

    public bool IsSuccess => ErrorCode == ErrorCode.Success;

    public static string ConvertErrorCodeToString(ErrorCode code) => code switch
    {
        ErrorCode.UserNotExist => "This user not exist",
        ErrorCode.DuplicateNickName => "This display name is already used. Please use other",
        ErrorCode.DuplicateEmail => "This emailis already used. Please use other",
        ErrorCode.DuplicateUserName => "This user name is already used. Please use other",
        ErrorCode.NotConnected => "",
        _ => "Connection failed, please check your internet connection",
    };
}
