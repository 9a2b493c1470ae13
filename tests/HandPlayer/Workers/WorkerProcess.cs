/*
 * Holds both ends of a line protocol: the parent starts the copy and sends it a job through Do,
 * while the copy sits in Work, plays the job and writes one answer. Answers do not say which job
 * they belong to, so one Do must finish before the next begins.
 */
using System.Diagnostics;
using System.Text.Json;
using HandPlayer.Wandering;

namespace HandPlayer.Workers;

/// <summary>A copy of this program that reads jobs and answers with their outcomes, each a line of JSON. It ends with its input.</summary>
sealed class WorkerProcess : IDisposable
{
    public const string Option = "--work";

    readonly Process _process = Process.Start(new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "HandPlayer"), Option)
    {
        RedirectStandardInput = true,
        RedirectStandardOutput = true,
        RedirectStandardError = true,
    })!;

    readonly Task<string> _errors;

    /// <summary>
    /// Reading errors from the start keeps a full pipe from blocking the worker, and saves the text
    /// for the report of a crash.
    /// </summary>
    public WorkerProcess() => _errors = _process.StandardError.ReadToEndAsync();

    public long Memory
    {
        get
        {
            // Without Refresh the process would repeat the memory figure it read first.
            _process.Refresh();
            return _process.WorkingSet64;
        }
    }

    /// <summary>The worker's own side.</summary>
    public static void Work()
    {
        var answers = Console.Out;
        Console.SetOut(Console.Error); // whatever else is printed is no answer
        while (Console.ReadLine() is { } line) answers.WriteLine(JsonSerializer.Serialize(Play(JsonSerializer.Deserialize<string[]>(line)!)));
    }

    public async Task<Outcome> Do(string[] job, TimeSpan patience)
    {
        try
        {
            await _process.StandardInput.WriteLineAsync(JsonSerializer.Serialize(job));
            return await _process.StandardOutput.ReadLineAsync().WaitAsync(patience) is { } answer
                ? JsonSerializer.Deserialize<Outcome>(answer)!
                : new Outcome(false, $"The program crashed.\n{await _errors}");
        }
        catch (TimeoutException)
        {
            // The abandoned read is still pending, so this worker must not get another job; Crew
            // disposes of it because the outcome is not well.
            return new Outcome(false, $"The program hangs: no end after {patience.TotalMinutes} minutes.");
        }
    }

    public void Dispose()
    {
        _process.Kill();
        _process.Dispose();
    }

    /// <summary>
    /// Only a HandFailure becomes an answer; another exception ends the worker, and Do then reports
    /// a crash with the error text.
    /// </summary>
    static Outcome Play(string[] job)
    {
        try
        {
            if (job is ["--wander", var scene, .. var options]) return new Outcome(true, Wander.Read(scene, options).Play());
            Hand.Play(HandFile.Load(job[0]), pictures: null);
            return new Outcome(true, $"{job[0]}: played");
        }
        catch (HandFailure e)
        {
            return new Outcome(false, e.Message);
        }
    }
}
