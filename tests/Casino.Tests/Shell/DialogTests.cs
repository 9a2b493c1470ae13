/*
 * Tests the life of dialogs: one answer each, the reuse of their boxes, the keys that answer them
 * and the question for the bankroll. Callbacks made by Note add to a shared list, so its contents
 * show which answers were given and in what order.
 */
using Avalonia.Headless;
using Avalonia.Input;
using HandPlayer;

namespace Casino.Tests.Shell;

public sealed class DialogTests : IDisposable
{
    readonly Run _run = new(new RunSettings { HasSound = false });
    readonly List<string> _answers = [];

    public DialogTests() => TestScene.Open(_run, SceneName.Velmaro);

    public void Dispose() => Headless.Run(_run.Dispose);

    [Fact]
    public void ADialogAnswersOnceWhileTheTableStandsStill() => Headless.Run(() =>
    {
        // The game stands still, yet the dialog's countdown of five seconds must run out.
        _run.Clock.TimeScale = 0;
        var manager = DialogManager.GetInstance();
        var first = manager.GetItem("First", 5, Note("ok"), cancelCallback: Note("time is up"));
        _run.Clock.Advance(5);
        // The timeout has already answered, so this click must add nothing.
        first.OnClickOK();
        Assert.Equal(["time is up"], _answers);

        // The answer opens another dialog while this one is still closing, so that one must get a
        // different box.
        var second = manager.GetItem("Second", 0, () => manager.GetItem("From its answer"));
        Assert.NotSame(first, second);
        second.OnClickOK();
        Assert.NotSame(second, manager.Top);

        _run.Clock.Advance(.5);
        // Half a second later the first box is free and is handed out again. Its old limit of five
        // seconds must not come with it: it is still open after sixty.
        Assert.Same(first, manager.GetItem("A box that has faded out is used again"));
        _run.Clock.Advance(60);
        Assert.True(first.IsOpen);
    });

    [Fact]
    public void KeysAnswerTheDialogOnTop() => Headless.Run(() =>
    {
        var window = new MainWindow();
        Headless.Show(window);
        _run.Scenes.Load(SceneName.Velmaro, () => new TestScene());
        _run.Clock.Advance(0);
        DialogManager.Show("Below", 0, Note("below: yes"), true, Note("below: no"));
        DialogManager.Show("Above", 0, Note("above: yes"), true, Note("above: no"));
        // Escape refuses the upper dialog and Enter accepts the lower. The third key finds no
        // dialog left and must add no answer.
        foreach (var key in new[] { PhysicalKey.Escape, PhysicalKey.Enter, PhysicalKey.Enter })
        {
            Headless.Render(window);
            window.KeyPressQwerty(key, RawInputModifiers.None);
        }
        Assert.Equal(["above: no", "below: yes"], _answers);
        window.Close();
    });

    [Fact]
    public void TheQuestionForTheBankrollIsNeverOpenTwice() => Headless.Run(() =>
    {
        UserController.GetInstance().EnableBankroll = true;
        DialogManager.ShowNotEnoughMoney(12);
        DialogManager.ShowNotEnoughMoney(3);
        // One cancel leaves no dialog, so the second call did not stack another on the first.
        DialogManager.GetInstance().Top!.OnClickCancel();
        Assert.Null(DialogManager.GetInstance().Top);
    });

    Action Note(string answer) => () => _answers.Add(answer);
}
