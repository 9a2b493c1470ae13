using HandPlayer;

if (args is [] || args[0].StartsWith("--"))
{
    Console.Error.WriteLine("Usage: HandPlayer FILE…");
    return 2;
}
int failed = 0;
foreach (string file in args)
{
    try
    {
        Hand.Play(HandFile.Load(file), Environment.CurrentDirectory);
        Console.WriteLine($"{file}: played");
    }
    catch (Exception e) when (e is HandFailure or IOException)
    {
        Console.Error.WriteLine(e.Message);
        failed++;
    }
}
return failed == 0 ? 0 : 1;
