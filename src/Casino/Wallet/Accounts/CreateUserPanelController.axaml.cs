using Avalonia.Interactivity;

namespace Casino.Wallet.Accounts;

/// <summary>Asks for the names, password and avatar of a new account, and makes it the player's.</summary>
public sealed partial class CreateUserPanelController : DialogWindow
{
    bool _isCreating;

    public CreateUserPanelController() => InitializeComponent();

    public static CreateUserPanelController GetInstance() => Run.Current.Scenes.Current!.GetPopup<CreateUserPanelController>();

    /// <param name="willResetData">Empties all fields but the display name.</param>
    public void Show(bool willResetData)
    {
        if (willResetData) UserName.Text = Password.Text = Email.Text = "";
        Open();
        UserName.Focus();
        Avatars.Show();
    }

    void OnClickCancel(object? sender, RoutedEventArgs e) => Close();

    void OnClickOK(object? sender, RoutedEventArgs e)
    {
        if (_isCreating) return;
        _isCreating = true;
        LoadingSpinner.Show();
        DoCreateUser(UserName.Text ?? "", Password.Text ?? "", Email.Text ?? "", NickName.Text ?? "", Avatars.GetCurrentChoosenAvatar());
    }

    void DoCreateUser(string userName, string password, string email, string nickName, string photoID) =>
        Play(LocalServer.CheckUserValid(userName, email, nickName, check =>
        {
            var user = UserController.GetInstance();
            if (!check.IsSuccess) CreateUserCallBack(check);
            else Play(LocalServer.CreateUserWithUserNamePassword(
                userName, password, email, nickName, user.BankRoll, Utility.DailyClockNow().Ticks, photoID, user.HighestMoney, CreateUserCallBack));
        }));

    void CreateUserCallBack(RequestResult result)
    {
        _isCreating = false;
        LoadingSpinner.Hide();
        if (!result.IsSuccess)
        {
            // A lost connection has no text of its own, and an empty dialog would tell the player nothing.
            var code = result.ErrorCode == ErrorCode.NotConnected ? ErrorCode.TimeOut : result.ErrorCode;
            DialogManager.Show(RequestResult.ConvertErrorCodeToString(code), 5);
            return;
        }
        Password.Text = "";
        UserController.GetInstance().UserID = (string)result.Data;
        DialogManager.Show("Congratulation, you logged in successfully", callback: Close);
    }
}
