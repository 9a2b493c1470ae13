using System.Net.Sockets;

namespace Casino.Shell;

/// <summary>Knows whether the network is there: it keeps knocking at one server. Without an address it asks nobody.</summary>
public sealed class NetworkChecker
{
    /// <summary>Seconds.</summary>
    const double TimeOut = 5, Interval = 30, BetweenLooks = .1;

    readonly Timeline _timeline = new(Run.Current.Clock, TimeBase.Real);
    bool _isConnected;

    /// <summary>The last knock was answered.</summary>
    public static bool IsConnected => Run.Current.Get<NetworkChecker>()._isConnected;

    /// <param name="address">Only its host and port count. A connection is made, for an echo request needs rights that a game lacks.</param>
    public static void Start(string address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var server) && server is { Host.Length: > 0, Port: > 0 })
            Run.Current.Get<NetworkChecker>(checker => checker._timeline.Play(checker.Check(server)));
    }

    static async Task<bool> Ping(Uri server)
    {
        using var client = new TcpClient();
        using var patience = new CancellationTokenSource(TimeSpan.FromSeconds(TimeOut));
        try
        {
            await client.ConnectAsync(server.IdnHost, server.Port, patience.Token);
            return true;
        }
        catch (Exception e) when (e is SocketException or OperationCanceledException)
        {
            return false;
        }
    }

    IEnumerable<Wait> Check(Uri server)
    {
        while (true)
        {
            var ping = Task.Run(() => Ping(server));
            while (!ping.IsCompleted) yield return Wait.Seconds(BetweenLooks);
            _isConnected = ping.Result;
            yield return Wait.Seconds(_isConnected ? Interval : TimeOut);
        }
    }
}
