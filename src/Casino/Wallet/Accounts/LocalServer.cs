/*
 * Creates, checks and replaces accounts. An account consists of a security and a basic record
 * below its id, plus an index entry for each of its three names that leads back to that id.
 * Creation gets a count from the tree, builds the id from it, and sends the records and then the
 * indexes. The methods that return sequences do nothing until they are played, and report success
 * once the writes are sent.
 */
using static Casino.Wallet.Services.ServerDataKey;

namespace Casino.Wallet.Accounts;

/// <summary>
/// The accounts in the realtime tree. What has to wait for the tree is a sequence, which its caller plays; the result
/// goes to a callback. Writes are not confirmed.
/// </summary>
public static partial class LocalServer
{
    /// <summary>
    /// Added to the count to make an id: a count of 25 gives UID-1000025.
    /// </summary>
    const long FirstNumber = 1_000_000;

    /// <summary>Finds the first of the three names that is taken. A name that cannot be looked up does not count as free.</summary>
    public static IEnumerable<Wait> CheckUserValid(string userName, string email, string nickName, Action<RequestResult> callBack)
    {
        (string Index, string Name, ErrorCode Taken)[] names =
            [(UserName, userName, ErrorCode.DuplicateUserName), (Email, email, ErrorCode.DuplicateEmail), (NickName, nickName, ErrorCode.DuplicateNickName)];
        foreach (var (index, name, taken) in names)
        {
            long request = ServerDataManager.KeyExist(User, Mapper, index, name);
            foreach (var wait in WaitFor(request)) yield return wait;
            // Without an answer in time the code is TimeOut. With one, an existing key gives the
            // name's own error, and only a missing key lets the loop go on to the next name.
            var code = !IsAnswered(request) ? ErrorCode.TimeOut : ServerDataManager.GetBool(request, true) ? taken : ErrorCode.Success;
            if (code == ErrorCode.Success) continue;
            callBack(new(code));
            // The callback runs once, so the first problem ends the check: if user name and email
            // are both taken, only the user name is reported.
            yield break;
        }
        callBack(new());
    }

    /// <summary>Checks no name: <see cref="CheckUserValid"/> comes first.</summary>
    public static IEnumerable<Wait> CreateUserWithUserNamePassword(string userName, string password, string email, string nickName,
        decimal money, long joinDate, string photoID, decimal highestMoney, Action<RequestResult>? callBack)
    {
        long request = ServerDataManager.RequestCount(User, Count);
        foreach (var wait in WaitFor(request)) yield return wait;
        if (!IsAnswered(request))
        {
            callBack?.Invoke(new(ErrorCode.NotConnected));
            yield break;
        }
        // The id depends on the answer, so without one the method has already left and nothing was
        // written.
        string userID = $"UID-{FirstNumber + ServerDataManager.GetLong(request, true)}";
        WriteRecords(userID, userName, password, email, nickName, money, joinDate, photoID, highestMoney);
        WriteIndexes(userID, userName, email, nickName);
        callBack?.Invoke(new() { Data = userID });
    }

    public static IEnumerable<Wait> CreateGuestUser(long money, Action<RequestResult>? callBack)
    {
        // This count serves the guest's three made-up names. The creation below asks for its own
        // count to make the id, so the two numbers come from separate requests.
        long request = ServerDataManager.RequestGetData(User, Count);
        foreach (var wait in WaitFor(request)) yield return wait;
        if (!IsAnswered(request))
        {
            callBack?.Invoke(new(ErrorCode.NotConnected));
            yield break;
        }
        string guest = $"Guest-{FirstNumber + ServerDataManager.GetLong(request, true)}";
        // The random password is neither returned nor logged here. The money also counts as the
        // highest money, and the callback is handed on, so that it runs once at the end of the
        // creation.
        var creation = CreateUserWithUserNamePassword($"UserName-{guest}", PasswordVerifier.RandomPassword(), $"Email-{guest}", $"NickName-{guest}",
            money, Utility.DailyClockNow().Ticks, "1", money, callBack);
        // Calling the method only prepared the sequence; passing its waits on is what runs it.
        foreach (var wait in creation) yield return wait;
    }

    /// <summary>Replaces the whole account and frees its old names; while those cannot be read, nothing is changed.</summary>
    public static IEnumerable<Wait> ChangeUserData(string userID, string userName, string password, string email, string nickName,
        long money, long joinDate, string photoID, long highestMoney, Action<RequestResult>? callBack)
    {
        var old = new UserDataModel();
        bool isConnected = true;
        // One lost read is enough: a later success cannot set the flag back to true. An account
        // that does not exist leaves it true, and the records are then written anew.
        void Note(RequestResult result) => isConnected &= result.ErrorCode != ErrorCode.NotConnected;
        // The two reads run one after the other and fill the same model, the nickname from the
        // first, user name and email from the second.
        foreach (var wait in GetBasicInfo(userID, old, Note).Concat(GetSecurityInfo(userID, old, Note))) yield return wait;
        if (!isConnected)
        {
            callBack?.Invoke(new(ErrorCode.NotConnected));
            yield break;
        }
        WriteRecords(userID, userName, password, email, nickName, money, joinDate, photoID, highestMoney);
        // Old names are freed before the new ones are written, so a name that stays the same keeps
        // its entry.
        WriteIndexes(null, old.UserName, old.Email, old.NickName);
        WriteIndexes(userID, userName, email, nickName);
        callBack?.Invoke(new() { Data = userID });
    }

    static void WriteRecords(string userID, string userName, string password, string email, string nickName,
        decimal money, long joinDate, string photoID, decimal highestMoney)
    {
        // The password goes in as a verifier made from it, which SetPassword later checks against.
        var security = new Dictionary<string, object?> { [UserName] = userName, [PassWord] = PasswordVerifier.Make(password), [Email] = email };
        var basic = new Dictionary<string, object?>
        {
            [NickName] = nickName,
            [Money] = money,
            [HighestMoney] = highestMoney,
            [LastSeen] = joinDate,
            [JoinDate] = joinDate,
            [PhotoID] = photoID,
        };
        ServerDataManager.SetData(security, User, Info, userID, Security);
        ServerDataManager.SetData(basic, User, Info, userID, Basic);
    }

    /// <summary>Gives names to an account; without an account it frees them.</summary>
    static void WriteIndexes(string? userID, string? userName = null, string? email = null, string? nickName = null)
    {
        // A name left null is skipped, so callers can change one index alone. For user name "ann",
        // the id is stored under User, Mapper, UserName, "ann".
        foreach (var (index, name) in new[] { (Email, email), (UserName, userName), (NickName, nickName) })
            if (name is not null) ServerDataManager.SetData(userID, User, Mapper, index, name);
    }
}
