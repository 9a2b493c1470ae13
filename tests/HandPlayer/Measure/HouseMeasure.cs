using System.Diagnostics;
using Casino.Games;
using static HandPlayer.Measure.Visitor;

namespace HandPlayer.Measure;

/// <summary>Visits every table twice: how soon it is laid, what it takes while it waits and at rest, and what stays in memory.</summary>
sealed class HouseMeasure(Visitor visitor)
{
    /// <summary>Seconds after which a table has opened its first bet.</summary>
    const double Opening = 4;

    const double SettleSeconds = .6, SampleSeconds = 2;

    public void Run()
    {
        Wait(Opening); // the first table is still being laid
        var laid = TableList.All.Keys.ToDictionary(scene => scene, Visit);
        double first = Megabytes();
        Console.WriteLine($"{"",-22}{"laid",8}{"again",8}{"waiting",9}{"at rest",9}");
        foreach (var (scene, seconds) in laid)
        {
            double again = Visit(scene), waiting = ShareOfCore();
            Skip(2 * BaseTrailController.RestAfter);
            Wait(SampleSeconds); // what the leap has called often is compiled anew
            bool rests = Do(() => Casino.Run.Current.Clock is { IsMoving: false, UntilNextDecoration: null });
            Console.WriteLine($"{scene,-22}{seconds,6:0.00} s{again,6:0.00} s{waiting,9:0.0 %}{ShareOfCore(),9:0.0 %}{(rests ? "" : "  never comes to rest")}");
        }
        double second = Megabytes();
        Console.WriteLine($"memory: {first:0} MB after one visit to every table, {second:0} MB after two ({second / first - 1:+0 %;-0 %})");
    }

    double Visit(string scene)
    {
        double seconds = visitor.Open(scene);
        Skip(Opening);
        Wait(SettleSeconds);
        return seconds;
    }

    static double Megabytes() => Environment.WorkingSet / 1e6;

    static double ShareOfCore()
    {
        var (before, watch) = (Environment.CpuUsage.TotalTime, Stopwatch.StartNew());
        Wait(SampleSeconds);
        return (Environment.CpuUsage.TotalTime - before) / watch.Elapsed;
    }
}
