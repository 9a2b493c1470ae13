/*
 * Starts, stops and restarts a Redis server for the tests. The port is chosen once and kept, so
 * that clients can find the server again after a restart.
 */
using System.ComponentModel;
using System.Diagnostics;
using System.Net;
using System.Net.Sockets;

namespace Casino.Tests.Foundation;

/// <summary>A server of our own on a free port of this machine; without the program its tests are skipped.</summary>
public sealed class RedisServer : IDisposable
{
    readonly int _port = FreePort();
    Process? _process;

    public RedisServer() => Start();

    public Uri Address => new($"redis://127.0.0.1:{_port}");

    public bool IsInstalled { get; private set; }

    public void Start()
    {
        try
        {
            // Nothing is saved to disk, so each start begins with an empty store. If the program
            // is missing, Process.Start throws and IsInstalled stays false.
            _process = Process.Start(new ProcessStartInfo("redis-server", $"--port {_port} --bind 127.0.0.1 --save \"\" --appendonly no") { RedirectStandardOutput = true })!;
            IsInstalled = true;
            // Returns only once the server accepts connections.
            while (!_process.StandardOutput.ReadLine()!.Contains("Ready to accept")) { }
        }
        catch (Win32Exception) { }
    }

    public void Stop()
    {
        _process?.Kill();
        _process?.WaitForExit();
    }

    public void Dispose() => Stop();

    static int FreePort()
    {
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        // Port 0 lets the system pick; disposing the listener frees the port for the server.
        return ((IPEndPoint)listener.LocalEndpoint).Port;
    }
}
