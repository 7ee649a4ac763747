using System.Buffers.Binary;
using System.Net;
using System.Net.Sockets;

namespace Emberway;

/// <summary>
/// The time as a time server told it, carried on by the process's own clock, which nobody can set back. Without a server in the
/// tuning no name is looked up and no socket is opened.
/// </summary>
public sealed class UnbiasedTimeServer
{
    public const int RequestLength = 48;

    const int DefaultPort = 123;
    const int SocketTimeout = 3;
    const int MaxRetry = 3;

    /// <summary>Seconds from one request to the next.</summary>
    const float RefreshInterval = 64;

    /// <summary>Seconds count from 1900 and begin anew in 2036; a stamp without its highest bit belongs to the second round.</summary>
    const ulong SecondsPerEra = 1UL << 32;

    static readonly DateTime Epoch = new(1900, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    static UnbiasedTimeServer? m_Instance;

    /// <summary>The resolved server. Worker threads write it, one at a time.</summary>
    volatile IPEndPoint? ipEndPoint;

    ulong lastNetworkTime;
    ulong lastUpdatedGameTimeMs;
    float refreshTime;
    int trycount;
    int fetchedCount;
    bool isUpdating;

    /// <summary>Whether a time came, and the milliseconds since 1900.</summary>
    public event Action<bool, ulong>? onTimeReceive;

    public static UnbiasedTimeServer Instance
    {
        get => m_Instance ??= new UnbiasedTimeServer();
        set => m_Instance = value;
    }

    public static bool IsValid => m_Instance is { fetchedCount: > 0 };

    public DateTime NowUTC => GetDateTime(time);

    /// <summary>Milliseconds since 1900.</summary>
    public ulong time => lastNetworkTime + timeSinceLastUpdate;

    public ulong timeSinceLastUpdate => RealTimeMs - lastUpdatedGameTimeMs;

    static ulong RealTimeMs => (ulong)(Clock.RealTime * 1000);

    public static DateTime GetDateTime(ulong milliseconds) => Epoch.AddMilliseconds(milliseconds);

    public static void Init()
    {
        Instance.isUpdating = false;
        Instance.GetTime();
    }

    /// <summary>The time is asked for anew every minute, and when the player comes back to the window.</summary>
    public static void Tick(float dt)
    {
        if (m_Instance is not { } server)
            return;
        server.refreshTime += dt;
        if (server.refreshTime <= RefreshInterval)
            return;
        server.refreshTime = 0;
        server.GetTime();
    }

    /// <summary>Starts up to three requests, unless some are under way or there is no server.</summary>
    public void GetTime()
    {
        if (isUpdating || string.IsNullOrWhiteSpace(Game.Def.timeServer))
            return;
        isUpdating = true;
        trycount = 0;
        Game.StartCR(RequestCR());
    }

    IEnumerator RequestCR()
    {
        while (true)
        {
            var request = new GetNetworkTime(this);
            yield return request;
            trycount++;
            if (request.isSuccess)
            {
                isUpdating = false;
                Receive(request.time);
                yield break;
            }
            if (trycount >= MaxRetry)
                break;
            Log.Info("Retrying to get server time");
        }
        isUpdating = false;
        Log.Warning($"Failed to get server time from {Game.Def.timeServer}");
        onTimeReceive?.Invoke(false, 0);
    }

    public void Receive(DateTime networkTime) => Receive((ulong)(networkTime - Epoch).TotalMilliseconds);

    void Receive(ulong networkTime)
    {
        lastNetworkTime = networkTime;
        lastUpdatedGameTimeMs = RealTimeMs;
        fetchedCount++;
        onTimeReceive?.Invoke(true, time);
        if (fetchedCount == 1)
            OrvPlugin.SetUbiasedTimeStampFromServer((ulong)(NowUTC - DateTime.UnixEpoch).TotalSeconds);
    }

    /// <summary>One request and its reply, on a worker thread. Each has a socket of its own, so that a late reply reaches nobody.</summary>
    public ulong TryToGetTime(out bool isSuccess, float timeout = SocketTimeout)
    {
        isSuccess = false;
        try
        {
            var server = ipEndPoint ??= RequestIPEndpoint(Game.Def.timeServer);
            using var socket = new Socket(server.AddressFamily, SocketType.Dgram, ProtocolType.Udp);
            socket.ReceiveTimeout = socket.SendTimeout = (int)(timeout * 1000);
            // Only this server's datagrams get through from here on.
            socket.Connect(server);
            var message = new byte[RequestLength];
            message[0] = 0x1B;
            socket.Send(message);
            Array.Clear(message);
            if (socket.Receive(message) != RequestLength)
                return 0;
            var milliseconds = ReadTransmitTime(message);
            isSuccess = milliseconds > 0;
            return milliseconds;
        }
        catch (Exception error) when (error is SocketException or FormatException or ArgumentException)
        {
            // The name may lead elsewhere by the next try.
            ipEndPoint = null;
            Log.Info($"The time server didn't answer: {error.Message}");
            return 0;
        }
    }

    /// <returns>Milliseconds since 1900; 0 when the server has no time to give.</returns>
    public static ulong ReadTransmitTime(ReadOnlySpan<byte> reply)
    {
        ulong seconds = BinaryPrimitives.ReadUInt32BigEndian(reply[40..]);
        ulong fraction = BinaryPrimitives.ReadUInt32BigEndian(reply[44..]);
        if (seconds == 0 && fraction == 0)
            return 0;
        if (seconds < SecondsPerEra / 2)
            seconds += SecondsPerEra;
        return seconds * 1000 + (fraction * 1000 >> 32);
    }

    /// <param name="address">A name or an address, with a port after a colon where it isn't the usual one.</param>
    static IPEndPoint RequestIPEndpoint(string address)
    {
        if (IPEndPoint.TryParse(address, out var numeric))
            return numeric.Port == 0 ? new IPEndPoint(numeric.Address, DefaultPort) : numeric;
        var (name, port) = address.Split(':') is [var host, var number] ? (host, int.Parse(number)) : (address, DefaultPort);
        return new IPEndPoint(Dns.GetHostAddresses(name, AddressFamily.InterNetwork)[0], port);
    }

    [StaticReset]
    public static void Reset() => m_Instance = null;
}
