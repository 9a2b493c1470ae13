using System.Globalization;
using HandPlayer;
using HandPlayer.Measure;

const string usage = """
    Usage: HandPlayer FILE…                                  plays hand files
           HandPlayer --names SCENE                          lists what a hand file can press there
           HandPlayer --wander SCENE [--seed N] [--minutes M]  presses random buttons
           HandPlayer --measure                              measures the program
           HandPlayer --window                               plays in a real window, under X11
           HandPlayer --gallery FOLDER                       photographs the shared controls
    """;

try
{
    switch (args)
    {
        case ["--names", var scene]: Console.WriteLine(string.Join('\n', Player.NamesIn(scene))); break;
        case ["--wander", var scene, .. var options]:
            Console.WriteLine(Wanderer.Wander(scene, (int)Option(options, "--seed", 1), Option(options, "--minutes", 10), options.Contains("--single")));
            break;
        case ["--measure"]:
            ProgramMeasure.Run();
            RankerMeasure.Run();
            break;
        case ["--window"]: return WindowCheck.Run() ? 0 : 1;
        case ["--gallery", var folder]: Gallery.Save(folder); break;
        case [] or [['-', ..], ..]: throw new FormatException();
        default: return args.Count(file => !Plays(file)) == 0 ? 0 : 1;
    }
    return 0;
}
catch (FormatException)
{
    Console.Error.WriteLine(usage);
    return 2;
}
catch (HandFailure e)
{
    Console.Error.WriteLine(e.Message);
    return 1;
}

static bool Plays(string file)
{
    try
    {
        Hand.Play(HandFile.Load(file), Environment.CurrentDirectory);
        Console.WriteLine($"{file}: played");
        return true;
    }
    catch (Exception e) when (e is HandFailure or IOException)
    {
        Console.Error.WriteLine(e.Message);
        return false;
    }
}

static double Option(string[] options, string name, double usual) => Array.IndexOf(options, name) switch
{
    < 0 => usual,
    var at when at + 1 < options.Length => double.Parse(options[at + 1], CultureInfo.InvariantCulture),
    _ => throw new FormatException(),
};
