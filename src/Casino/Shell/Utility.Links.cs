using System.ComponentModel;
using System.Diagnostics;

namespace Casino.Shell;

public static partial class Utility
{
    /// <summary>Opens a conversation with the maker.</summary>
    public static void MessageRequest()
    {
        OpenUrl(UrlDefine.MESSAGE_REQUEST);
        AnalManager.GetInstance().LogChatRequest();
    }

    /// <summary>Opens a mail to the maker.</summary>
    public static void MailTo() => OpenUrl($"mailto:{UrlDefine.SUPPORT_MAIL}?subject={Uri.EscapeDataString("A question about the game")}");

    /// <summary>The page where the player can rate the program; empty where there is none.</summary>
    public static string RateAddress => IsAllInOneApp() ? UrlDefine.APP_PAGE : UrlDefine.ISOLATE_APP_PAGE;

    public static void RequestRate() => OpenUrl(RateAddress);

    /// <summary>Opens an outside address with the program that the system has for it.</summary>
    public static void OpenUrl(string address)
    {
        if (!CanOpen(address) || !Run.Current.Settings.OpensLinks) return;
        try
        {
            Process.Start(new ProcessStartInfo(new Uri(address).AbsoluteUri) { UseShellExecute = true })?.Dispose();
        }
        catch (Win32Exception e)
        {
            Log.Write($"{address} could not be opened: {e.Message}");
        }
    }

    /// <summary>Only pages and mails: an address may come from outside and must not start a program.</summary>
    public static bool CanOpen(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme is "http" or "https" or "mailto";
}
