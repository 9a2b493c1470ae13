/*
 * Takes a dialog's arguments and returns without using any of them.
 */
namespace Casino.Shell;

public static class DialogManager
{
    public static void Show(string message, float timeHide, Action? callback, bool isTwoButton, Action? cancelCallback, int fontSize)
    {
    }
}
