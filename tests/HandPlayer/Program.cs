/*
 * Turns the command line into one job, such as playing hand files, wandering by chance or
 * measuring, and reports the outcome as the exit code. That is 0 when all went well, 1 when a
 * check or hand failed, and 2 with the usage text when a FormatException gets here. Failures
 * thrown as HandFailure end in the outer handler, but those of single hand files are caught in
 * Plays.
 */
using HandPlayer;
using HandPlayer.Measure;
using HandPlayer.Wandering;
using HandPlayer.Windowed;
using HandPlayer.Workers;

const string usage = """
    Usage: HandPlayer FILE…                      plays hand files
           HandPlayer --names SCENE              lists what a hand file can press there
           HandPlayer --wander SCENE [--hands N] [--seed N] [--poor] [--single] [--house]
                                                 plays by chance
           HandPlayer --wander-all [--hands N] [--seeds N]
                                                 does so at every table, for long
           HandPlayer --measure                  measures the program
           HandPlayer --window                   plays in a real window, under X11
           HandPlayer --gallery FOLDER           photographs the shared controls
    """;

try
{
    switch (args)
    {
        case ["--names", var scene]: Console.WriteLine(string.Join('\n', Player.NamesIn(scene))); break;
        case ["--wander", var scene, .. var options]: Console.WriteLine(Wander.Read(scene, options).Play()); break;
        case ["--wander-all", .. var options]: return await LongWander.Read(options).Run() ? 0 : 1;
        case [WorkerProcess.Option]: WorkerProcess.Work(); break;
        case ["--measure"]:
            ProgramMeasure.Run();
            RankerMeasure.Run();
            break;
        case ["--window"]: return WindowCheck.Run() ? 0 : 1;
        case ["--gallery", var folder]: Gallery.Save(folder); break;
        // Must follow the known options: a misspelt one, or "--measure x" with a word too many,
        // ends here instead of being taken for a file.
        case [] or [['-', ..], ..]: throw new FormatException();
        // Count, unlike All, goes on after a failure, so each file gets played.
        default: return args.Count(file => !Plays(file)) == 0 ? 0 : 1;
    }
    return 0;
}
catch (FormatException)
{
    // A number that int.Parse cannot read, as in "--hands ten", also leads here.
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
