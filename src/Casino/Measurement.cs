using Avalonia.Controls;

namespace Casino;

/// <summary>Tells whoever measures the program, and has set CASINO_MEASURE, the moment a table is on screen.</summary>
static class Measurement
{
    public const string Variable = "CASINO_MEASURE", TableLine = "table";

    /// <summary>With this value of the variable the program then ends.</summary>
    public const string StartOnly = "start";

    public static void StartIfWanted(Window window)
    {
        if (Environment.GetEnvironmentVariable(Variable) is not { } wanted) return;
        Run.Current.Scenes.Changed += TellOfFirstTable;

        void TellOfFirstTable()
        {
            if (BaseGameScene.Instance is null) return;
            Run.Current.Scenes.Changed -= TellOfFirstTable;
            WhenDrawn(window, () =>
            {
                Console.WriteLine(TableLine);
                if (wanted == StartOnly) window.Close();
            });
        }
    }

    /// <summary>The first call comes before the next frame is drawn, the second after it.</summary>
    public static void WhenDrawn(Window window, Action then) => window.RequestAnimationFrame(_ => window.RequestAnimationFrame(_ => then()));
}
