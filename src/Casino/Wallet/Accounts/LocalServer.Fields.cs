/*
 * Changes one field of an account in its basic or security record. The setters end in SetField,
 * which writes below the user's id and then calls back with that id. Names and emails also have an
 * entry in the index that leads from them to the account, so their setters move that entry as
 * well.
 */
using static Casino.Wallet.Services.ServerDataKey;

namespace Casino.Wallet.Accounts;

// Changes of a single field. Only the password's waits for the tree; the others report success at once.
public static partial class LocalServer
{
    public static void SetBasicData(string userID, object value, string fieldName, Action<RequestResult>? callBack = null) =>
        SetField(userID, Basic, fieldName, value, callBack);

    public static void SetSecurityData(string userID, object value, string fieldName, Action<RequestResult>? callBack = null) =>
        SetField(userID, Security, fieldName, value, callBack);

    public static void SetPhotoID(string userID, string photoID, Action<RequestResult>? callBack = null) => SetBasicData(userID, photoID, PhotoID, callBack);

    public static void SetMoney(string userID, long money, Action<RequestResult>? callBack = null) => SetBasicData(userID, money, Money, callBack);

    public static void SetLastSeen(string userID, long time, Action<RequestResult>? callBack = null) => SetBasicData(userID, time, LastSeen, callBack);

    /// <summary>
    /// The present name has to come from the caller, as it is not read from the tree.
    /// </summary>
    public static void SetNickName(string userID, string newNickName, string oldNickName, Action<RequestResult>? callBack = null)
    {
        SetBasicData(userID, newNickName, NickName);
        // The old entry is freed before the new one is written. If both names are "ann", the entry
        // ends up holding the account; the other way round it would be erased.
        WriteIndexes(null, nickName: oldNickName);
        WriteIndexes(userID, nickName: newNickName);
        // The write above was given no callback, so the caller hears once, after the indexes were
        // sent too.
        callBack?.Invoke(new() { Data = userID });
    }

    public static void SetEmail(string userID, string newEmail, string oldEmail, Action<RequestResult>? callBack = null)
    {
        SetSecurityData(userID, newEmail, Email);
        WriteIndexes(null, email: oldEmail);
        WriteIndexes(userID, email: newEmail);
        callBack?.Invoke(new() { Data = userID });
    }

    /// <summary>
    /// The stored verifier is read first and checked against the old password. A failed read or a
    /// mismatch reports its error and writes nothing; otherwise a new verifier is written, not the
    /// password itself.
    /// </summary>
    public static void SetPassword(string userID, string newPassword, string oldPassword, Action<RequestResult>? callBack = null) =>
        RealtimeDataConnector.GetData([User, Info, userID, Security, PassWord], (verifier, result) =>
        {
            if (result == DataTransactionResult.FAILED) callBack?.Invoke(new(ErrorCode.NotConnected));
            else if (!PasswordVerifier.Matches(verifier as string, oldPassword)) callBack?.Invoke(new(ErrorCode.WrongPassword));
            else SetSecurityData(userID, PasswordVerifier.Make(newPassword), PassWord, callBack);
        });

    static void SetField(string userID, string record, string fieldName, object value, Action<RequestResult>? callBack)
    {
        ServerDataManager.SetData(value, User, Info, userID, record, fieldName);
        callBack?.Invoke(new() { Data = userID });
    }
}
