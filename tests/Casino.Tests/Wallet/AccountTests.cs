/*
 * Tests the account requests of LocalServer: creating, checking, changing and reading users, and
 * what happens when no answer comes. Start opens a run with or without a Redis database. Requests
 * answer through a callback, so Play puts an iterator request on a Timeline, Ask collects the
 * answers, and WaitUntil turns the run by hand until one arrives. Create, Check and Read are built
 * on these. All of them work on Run.Current, so a run must be open first.
 */
using Casino.Tests.Foundation;
using Casino.Wallet.Accounts;

namespace Casino.Tests.Wallet;

public sealed class AccountTests(RedisServer redis) : IClassFixture<RedisServer>
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AnAccountIsCreatedRefusedAsADuplicateAndChanged(bool isShared)
    {
        // The shared case needs a Redis server and is skipped without one, while the other case
        // runs regardless.
        Assert.SkipUnless(!isShared || redis.IsInstalled, "There is no Redis server on this machine.");
        using var run = Start(isShared ? redis.Address : null);
        const string Ann = "UID-1000001";
        Assert.Equal(ErrorCode.UserNotExist, Play(then => LocalServer.GetBasicInfo(Ann, null, then)).ErrorCode);
        Assert.Equal(Ann, Create("ann", "ann@example.org", "Ann").Data);
        // The answer names the first clash in the order user name, email, nickname. With all three
        // taken it is the user name, and once "bob" is free the email is reported.
        Assert.Equal(
            [ErrorCode.DuplicateUserName, ErrorCode.DuplicateEmail, ErrorCode.DuplicateNickName, ErrorCode.Success],
            [Check("ann", "ann@example.org", "Ann"), Check("bob", "ann@example.org", "Ann"), Check("bob", "b", "Ann"), Check("bob", "b", "Bob")]);

        LocalServer.SetNickName(Ann, "Annie", "Ann");
        // Setting the address it already has must not release it: the check below still finds it
        // taken, while the old nickname "Ann" is free and "Annie" is not.
        LocalServer.SetEmail(Ann, "ann@example.org", "ann@example.org");
        Assert.Equal([ErrorCode.Success, ErrorCode.DuplicateNickName, ErrorCode.DuplicateEmail], [Check("x", "x", "Ann"), Check("x", "x", "Annie"), Check("x", "ann@example.org", "x")]);
        // The third argument is the current password. A wrong guess must leave "first" in force,
        // which the next call proves by succeeding with it.
        Assert.Equal(ErrorCode.WrongPassword, Ask(then => LocalServer.SetPassword(Ann, "stolen", "a guess", then)).ErrorCode);
        Assert.Equal(ErrorCode.Success, Ask(then => LocalServer.SetPassword(Ann, "second", "first", then)).ErrorCode);
        var user = Read(Ann);
        Assert.Equal(("ann", "Annie", 2345, 0, 77), (user.UserName, user.NickName, user.Money, user.HighestMoney, user.LastSeen));
        Assert.True(PasswordVerifier.Matches(user.Password, "second"));
        // What is stored must not contain the password as typed, though PasswordVerifier can still
        // match it.
        Assert.DoesNotContain("second", user.Password);

        Play(then => LocalServer.ChangeUserData(Ann, "anna", "third", "ann@example.org", "Anna", 5, 78, "1", 6, then));
        // The change renamed the user, so "ann" and "Annie" are free again, but the email was kept
        // and stays taken.
        Assert.Equal([ErrorCode.Success, ErrorCode.DuplicateEmail], [Check("ann", "x", "Annie"), Check("x", "ann@example.org", "x")]);
        Assert.Equal("UID-1000002", Play(then => LocalServer.CreateGuestUser(9, then)).Data);
        Assert.Equal("UserName-Guest-1000001", Read("UID-1000002").UserName);
    }

    [Fact]
    public void ANameNeverReachesAnothersEntry()
    {
        using var run = Start(null);
        // The slash and the percent sign are there to upset a store that builds paths from names.
        // "a" must not be found inside "a/b", nor may "a%2Fb" be taken for it.
        Create("a/b", "", "%");
        Assert.Equal(ErrorCode.Success, Check("a", "%", ""));
        Assert.Equal(ErrorCode.Success, Check("a%2Fb", "x", "%25"));
        Create("a", "%", "");
        Assert.Equal([ErrorCode.DuplicateUserName, ErrorCode.DuplicateEmail], [Check("a/b", "x", "x"), Check("x", "", "x")]);
    }

    [Fact]
    public void WithoutTheServerNoNameIsFreeAndNothingSucceeds()
    {
        using var run = Start(new Uri("redis://127.0.0.1:1"));
        // A check without a database must not report the name as free. It ends in TimeOut, while
        // creating and changing fail with NotConnected.
        Assert.Equal(ErrorCode.TimeOut, Check("ann", "a", "Ann"));
        Assert.Equal(ErrorCode.NotConnected, Create("ann", "a", "Ann").ErrorCode);
        Assert.Equal(ErrorCode.NotConnected, Play(then => LocalServer.ChangeUserData("UID-1000001", "a", "b", "c", "d", 0, 0, "", 0, then)).ErrorCode);
    }

    [Fact]
    public void AnAnswerThatNeverComesIsGivenUpAfterTenSeconds()
    {
        using var run = Start(null);
        RequestResult? result = null;
        // The answers are not drained here, so nothing but the clock can end the wait: still open
        // at 9.85 seconds, given up by 9.95.
        new Timeline(run.Clock).Play(LocalServer.CheckUserValid("a", "b", "c", x => result = x));
        run.Clock.Advance(9.85);
        Assert.Null(result);
        run.Clock.Advance(.1);
        Assert.Equal(ErrorCode.TimeOut, result?.ErrorCode);
    }

    [Theory]
    [InlineData(7, "stored")]
    [InlineData(6, "remote")]
    public void AvatarsComeFromTheTreeOnlyWhenTheirVersionHasChanged(long storedVersion, string url)
    {
        using var run = Start(null);
        MyPlayerDataSaver.SetLong("UserPhotoVersion", storedVersion);
        MyPlayerDataSaver.SetLong("UserPhotoConfigCount", 1);
        MyPlayerDataSaver.SetString("UserPhotoVersion-0", "stored");
        // The tree holds version 7. A stored 7 keeps the saved address, while a stored 6 differs,
        // so the remote one is loaded and saved together with the new version.
        ServerDataManager.SetData(7, "User", "Config", "UserPhoto", "Version");
        ServerDataManager.SetData("remote", "User", "Config", "UserPhoto", "Mapper", "UserPhotoVersion-0");
        new Timeline(run.Clock).Play(AvatarList.Current.InitData());
        WaitUntil(() => AvatarList.Current.Photos.Count > 0);
        Assert.Equal([("UserPhotoVersion-0", url)], AvatarList.Current.Photos);
        Assert.Equal((7, url), (MyPlayerDataSaver.GetLong("UserPhotoVersion", 0), MyPlayerDataSaver.GetString("UserPhotoVersion-0", "")));
    }

    static Run Start(Uri? database)
    {
        var run = new Run(new RunSettings { Database = database });
        ServerDataManager.Init(true);
        return run;
    }

    /// <summary>
    /// The password "first", the 2345 chips and the 77 are what the first test later changes or
    /// reads back.
    /// </summary>
    static RequestResult Create(string userName, string email, string nickName) =>
        Play(then => LocalServer.CreateUserWithUserNamePassword(userName, "first", email, nickName, 2345.0m, 77, "2", 2400.5m, then));

    static ErrorCode Check(string userName, string email, string nickName) => Play(then => LocalServer.CheckUserValid(userName, email, nickName, then)).ErrorCode;

    static UserDataModel Read(string userID)
    {
        var user = (UserDataModel)Play(then => LocalServer.GetBasicInfo(userID, null, then)).Data;
        // The security request fills in the same model that the basic request returned, so it has
        // to come second; the password is read after it.
        Play(then => LocalServer.GetSecurityInfo(userID, user, then));
        return user;
    }

    static RequestResult Play(Func<Action<RequestResult>, IEnumerable<Wait>> request) => Ask(then => new Timeline(Run.Current.Clock).Play(request(then)));

    static RequestResult Ask(Action<Action<RequestResult>> request)
    {
        var results = new List<RequestResult>();
        request(results.Add);
        WaitUntil(() => results.Count > 0);
        // Fails both when no answer came in time and when a request answered twice.
        return Assert.Single(results);
    }

    static void WaitUntil(Func<bool> isSo)
    {
        // Gives up after 200 rounds, which is 20 seconds on the run's clock, without failing.
        // Callers must therefore check the outcome themselves.
        for (int i = 0; i < 200 && !isSo(); i++)
        {
            Run.Current.Tree.Settle();
            Run.Current.Answers.Drain();
            Run.Current.Clock.Advance(.1);
        }
    }
}
