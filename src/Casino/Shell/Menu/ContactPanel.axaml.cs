/*
 * Shows a button for each way of contact that is set up. HasMessenger and HasMail decide both the
 * buttons and IsOffered; Show does not ask IsOffered itself, so a caller should do so first, as
 * ChangeGamePanelIsolate does for its contact button.
 */
using Avalonia.Interactivity;

namespace Casino.Shell.Menu;

/// <summary>The ways to reach the maker that the deployment has named.</summary>
public sealed partial class ContactPanel : DialogWindow
{
    public ContactPanel()
    {
        InitializeComponent();
        (MessengerButton.IsVisible, MailButton.IsVisible) = (HasMessenger, HasMail);
    }

    public static bool IsOffered => HasMessenger || HasMail;

    static bool HasMessenger => Utility.CanOpen(UrlDefine.MESSAGE_REQUEST);

    static bool HasMail => UrlDefine.SUPPORT_MAIL != "";

    public static void Show() => Run.Current.Scenes.Current!.GetPopup<ContactPanel>().Open();

    void OnClickMessengerPage(object? sender, RoutedEventArgs e) => Utility.OpenUrl(UrlDefine.MESSAGE_REQUEST);

    void OnClickSendMail(object? sender, RoutedEventArgs e) => Utility.MailTo();

    void OnClickCloseContact(object? sender, RoutedEventArgs e) => Close();
}
