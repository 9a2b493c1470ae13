/// <summary>Called by the runtime, by this name and outside any namespace, in a program that has this assembly in DOTNET_STARTUP_HOOKS.</summary>
static class StartupHook
{
    public static void Initialize()
    {
        if (!HandPlayer.Measure.Visitor.StartIfWanted()) HandPlayer.Windowed.WindowProbe.Start();
    }
}
