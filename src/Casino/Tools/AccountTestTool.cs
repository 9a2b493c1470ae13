/*
 * Drives LocalServer with fixed sample values against one known account. The creating, resetting
 * and reading methods return at once: they hand a sequence to the timeline, and the outcome
 * arrives later in a callback that logs it. The single-field changes in TestUserAPI are called
 * directly and pass no callback, so they log nothing themselves.
 */
using Casino.Wallet.Accounts;
using static Casino.Wallet.Services.ServerDataKey;

namespace Casino.Tools;

/// <summary>Makes a test account, changes it and reads it back. What comes of it goes to the log.</summary>
public sealed class AccountTestTool(ToolSettings settings, Timeline timeline)
{
    /// <summary>
    /// LocalServer numbers accounts from 1,000,000 plus the count it reads, so this id is the
    /// account made at count 1.
    /// </summary>
    const string FirstUser = "UID-1000001";

    public void InitUserConfig()
    {
        timeline.Play(LocalServer.CreateUserWithUserNamePassword(
            "username", settings.Password, "email", "nickName", 12_312_312, Utility.DailyClockNow().Ticks, "2", 222_222_222, LogResult));
        ServerDataManager.SetData(1, User, Config, UserPhoto, ServerDataKey.Version);
        // Ten ids, ending in -0 to -9, share one picture. With the version above, this is what
        // AvatarList.InitData reads.
        ServerDataManager.SetData(Enumerable.Range(0, 10).ToDictionary(AvatarList.IdOf, object? (_) => settings.AvatarUrl), User, Config, UserPhoto, Mapper);
    }

    public void TestUserAPI()
    {
        LocalServer.SetEmail(FirstUser, settings.NewEmail, "email");
        LocalServer.SetLastSeen(FirstUser, 123456);
        LocalServer.SetMoney(FirstUser, 456789);
        LocalServer.SetPassword(FirstUser, settings.NewPassword, settings.Password);
        LocalServer.SetPhotoID(FirstUser, "new photoid");
        LocalServer.SetNickName(FirstUser, "new nickname", "nickName");
    }

    /// <summary>Puts the first account back as it was made.</summary>
    public void ResetUser() => timeline.Play(LocalServer.ChangeUserData(
        FirstUser, "username", settings.Password, "email", "nickName", 12_312_312, Utility.DailyClockNow().Ticks, "2", 222_222_222, LogResult));

    public void CreateGuest() => timeline.Play(LocalServer.CreateGuestUser((long)GameSetting.DEFAULT_MONEY, LogResult));

    public void ReadUser() => timeline.Play(LocalServer.GetBasicInfo(FirstUser, null, result =>
    {
        if (result.Data is UserDataModel user) Log.Write($"{FirstUser}: {user.NickName}, {user.Money} chips, photo {user.PhotoID}");
        else LogResult(result);
    }));

    static void LogResult(RequestResult result) =>
        Log.Write($"finished {result.ErrorCode} ---- {result.Data}", result.IsSuccess ? LogType.Log : LogType.Error);
}
