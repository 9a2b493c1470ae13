using HandPlayer;

namespace Casino.Tests.Hands;

/// <summary>Every hand file under tests/ is a test case.</summary>
public class HandTests
{
    static readonly string _tests = Path.Combine(HandFile.FindRoot(), "tests");

    public static TheoryData<string> Files =>
        [.. Directory.EnumerateFiles(_tests, "*.hand", SearchOption.AllDirectories)
            .Select(file => Path.GetRelativePath(_tests, file))
            .Order(StringComparer.Ordinal)];

    [Theory]
    [MemberData(nameof(Files))]
    public void Plays(string file) =>
        Hand.Play(HandFile.Load(Path.Combine(_tests, file)), Path.Combine(AppContext.BaseDirectory, "pictures"));
}
