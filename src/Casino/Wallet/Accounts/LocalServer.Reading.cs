/*
 * Reads an account's basic or security record into a UserDataModel and reports through a callback.
 * ReadRecord sends the request, waits in WaitFor and then uses IsAnswered to tell an answer from a
 * failure or a timeout. The other parts of LocalServer use the same two helpers for their own
 * requests.
 */
using static Casino.Wallet.Services.ServerDataKey;

namespace Casino.Wallet.Accounts;

// An entry that a record lacks leaves the model as it was.
public static partial class LocalServer
{
    /// <summary>
    /// A model that is passed in gets filled in place, so this and GetSecurityInfo can complete the
    /// same one, as ChangeUserData has them do.
    /// </summary>
    public static IEnumerable<Wait> GetBasicInfo(string uid, UserDataModel? input, Action<RequestResult>? callBack) =>
        ReadRecord(uid, Basic, input ?? new(), callBack);

    public static IEnumerable<Wait> GetSecurityInfo(string uid, UserDataModel? input, Action<RequestResult>? callBack) =>
        ReadRecord(uid, Security, input ?? new(), callBack);

    static IEnumerable<Wait> ReadRecord(string uid, string record, UserDataModel model, Action<RequestResult>? callBack)
    {
        long request = ServerDataManager.RequestGetData(User, Info, uid, record);
        foreach (var wait in WaitFor(request)) yield return wait;
        // The order matters: no answer means not connected, and only after an answer does a
        // missing record mean that the user does not exist.
        if (!IsAnswered(request)) callBack?.Invoke(new(ErrorCode.NotConnected));
        else if (ServerDataManager.GetDictionary(request, true) is not { } entries) callBack?.Invoke(new(ErrorCode.UserNotExist));
        else
        {
            foreach (var (field, value) in entries) Fill(model, field, value);
            callBack?.Invoke(new() { Data = model });
        }
    }

    static void Fill(UserDataModel model, string field, object? value)
    {
        // Fields not named here are passed over. A null value becomes empty text in the text
        // fields.
        switch (field)
        {
            case NickName: model.NickName = $"{value}"; break;
            case PhotoID: model.PhotoID = $"{value}"; break;
            case Money: model.Money = Utility.ParseLong(value); break;
            case HighestMoney: model.HighestMoney = Utility.ParseLong(value); break;
            case LastSeen: model.LastSeen = Utility.ParseLong(value); break;
            case JoinDate: model.JoinDate = Utility.ParseLong(value); break;
            case UserName: model.UserName = $"{value}"; break;
            // This is the stored verifier, not the password that the user typed.
            case PassWord: model.Password = $"{value}"; break;
            case Email: model.Email = $"{value}"; break;
        }
    }

    /// <summary>Waits for an answer, but no longer than the network may take.</summary>
    static IEnumerable<Wait> WaitFor(long request)
    {
        // Looks again every tenth of a second. With a limit of .35 it waits three times, at .1, .2
        // and .3, and then gives up. It does not say why it ended, so callers ask IsAnswered next.
        for (float elapsed = .1f; ServerDataManager.IsWaitingTransaction(request) && elapsed <= NetworkSetting.TimeOutRequest; elapsed += .1f)
            yield return Wait.Seconds(.1);
    }

    static bool IsAnswered(long request) => ServerDataManager.IsFinish(request) && !ServerDataManager.HasFailed(request);
}
