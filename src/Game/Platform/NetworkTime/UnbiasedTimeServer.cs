using System.Buffers.Binary;
using System.Net;
using System.Net.Sockets;
using System.Security.Cryptography;

namespace Emberway;

/// <summary>
/// The time from a time server, continued with the process's own clock, which can't be changed by the user. When no server is set, no name is looked
/// up and no socket is opened.
/// </summary>
public sealed class UnbiasedTimeServer
{
    public const int RequestLength = 48;

    const int DefaultPort = 123;
    const int SocketTimeout = 3;
    const int MaxRetry = 3;
    const int ServerMode = 4;
    const int UnsetStratum = 16;

    /// <summary>Seconds between two requests.</summary>
    const float RefreshInterval = 64;

    /// <summary>Timestamps count seconds from 1900 and overflow in 2036. One without its highest bit belongs to the time after that.</summary>
    const ulong SecondsPerEra = 1UL << 32;

    static readonly DateTime Epoch = new(1900, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    /// <summary>Before this, the game didn't exist: the server's clock must be wrong.</summary>
    static readonly DateTime EarliestTime = new(2024, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    static UnbiasedTimeServer? m_Instance;

    /// <summary>The server's resolved address. Only one worker thread at a time writes it.</summary>
    volatile IPEndPoint? ipEndPoint;

    ulong lastNetworkTime;
    ulong lastUpdatedGameTimeMs;
    float refreshTime;
    int trycount;
    int fetchedCount;
    bool isUpdating;

    /// <summary>Raised with true when a time was received, and with the milliseconds since 1900.</summary>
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

    /// <summary>Requests the time every minute, and when the player returns to the window.</summary>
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

    /// <summary>Starts up to three attempts, unless a request is running or no server is set.</summary>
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

    /// <summary>
    /// Sends one request and reads its reply, on a worker thread. Each request has its own socket, so that late replies are dropped.
    /// </summary>
    public ulong TryToGetTime(out bool isSuccess, float timeout = SocketTimeout)
    {
        isSuccess = false;
        try
        {
            var server = ipEndPoint ??= RequestIPEndpoint(Game.Def.timeServer);
            using var socket = new Socket(server.AddressFamily, SocketType.Dgram, ProtocolType.Udp);
            socket.ReceiveTimeout = socket.SendTimeout = (int)(timeout * 1000);
            // From now on the socket only accepts datagrams from this server.
            socket.Connect(server);
            var message = new byte[RequestLength];
            message[0] = 0x1B;
            // The server returns this stamp, so a datagram without it doesn't answer this request.
            var stamp = RandomNumberGenerator.GetBytes(8);
            stamp.CopyTo(message, 40);
            socket.Send(message);
            Array.Clear(message);
            if (socket.Receive(message) != RequestLength || !message.AsSpan(24, stamp.Length).SequenceEqual(stamp) || !HasTime(message))
                return 0;
            var milliseconds = ReadTransmitTime(message);
            isSuccess = GetDateTime(milliseconds) >= EarliestTime;
            return isSuccess ? milliseconds : 0;
        }
        catch (Exception error) when (error is SocketException or FormatException or ArgumentException)
        {
            // Resolve the name again for the next attempt; it may have a new address.
            ipEndPoint = null;
            Log.Info($"The time server didn't answer: {error.Message}");
            return 0;
        }
    }

    /// <summary>Whether the datagram comes from a server whose clock is set: one that refuses or isn't ready has the stratum 0 or 16.</summary>
    static bool HasTime(ReadOnlySpan<byte> reply) => (reply[0] & 7) == ServerMode && reply[1] is > 0 and < UnsetStratum;

    /// <returns>Milliseconds since 1900; 0 when the reply contains no time.</returns>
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

    /// <param name="address">A host name or IP address, optionally followed by a colon and a port.</param>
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
