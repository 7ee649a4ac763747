using System.Buffers.Binary;
using System.Net;
using System.Net.Sockets;
using Emberway.Tests.Run;

namespace Emberway.Tests.Platform;

public sealed class NetworkTimeTests
{
    const uint SecondsTo2026 = 3976214400;

    /// <summary>A reply with a time stamp; the length is that of the datagram.</summary>
    static byte[] Reply(uint seconds, uint fraction = 0, int length = UnbiasedTimeServer.RequestLength, byte mode = 4, byte stratum = 2)
    {
        var reply = new byte[UnbiasedTimeServer.RequestLength];
        (reply[0], reply[1]) = ((byte)(0x18 | mode), stratum);
        BinaryPrimitives.WriteUInt32BigEndian(reply.AsSpan(40), seconds);
        BinaryPrimitives.WriteUInt32BigEndian(reply.AsSpan(44), fraction);
        return reply[..length];
    }

    /// <summary>Answers the next request, with the stamp of the request in its reply.</summary>
    static byte[] Answer(UdpClient server, byte[]? reply, bool returnsStamp = true)
    {
        IPEndPoint? asker = null;
        var asked = server.Receive(ref asker);
        if (reply is null)
            return asked;
        if (returnsStamp)
            asked.AsSpan(40).CopyTo(reply.AsSpan(24));
        server.Send(reply, asker);
        return asked;
    }

    static readonly (byte[]? Reply, string? Time, bool ReturnsStamp)[] replies =
    [
        (Reply(SecondsTo2026, 1u << 31), "2026-01-01 00:00:00.500", true),
        // The seconds of the protocol start again from 0 on 7 February 2036.
        (Reply(10), "2036-02-07 06:28:26.000", true),
        (Reply(0), null, true),
        (Reply(SecondsTo2026 / 10 * 9), null, true),
        (Reply(SecondsTo2026, length: 47), null, true),
        (Reply(SecondsTo2026, mode: 3), null, true),
        (Reply(SecondsTo2026, stratum: 0), null, true),
        (Reply(SecondsTo2026), null, false),
        (null, null, true),
    ];

    [Fact]
    public async Task Only_a_valid_reply_of_a_time_server_is_used()
    {
        using var game = new TestGame();
        foreach (var (reply, expected, returnsStamp) in replies)
        {
            using var server = new UdpClient(new IPEndPoint(IPAddress.Loopback, 0));
            var answering = Task.Run(() => Answer(server, reply, returnsStamp));
            Game.Def.timeServer = server.Client.LocalEndPoint!.ToString()!;

            var time = new UnbiasedTimeServer().TryToGetTime(out var success, timeout: 0.5f);

            Assert.Equal(expected, success ? UnbiasedTimeServer.GetDateTime(time).ToString("yyyy-MM-dd HH:mm:ss.fff") : null);
            var asked = await answering;
            Assert.Equal((UnbiasedTimeServer.RequestLength, 0x1B), (asked.Length, asked[0]));
        }
    }

    [Fact]
    public void The_game_clock_follows_a_time_server_once_it_has_answered()
    {
        using var server = new UdpClient(new IPEndPoint(IPAddress.Loopback, 0));
        using var game = new TestGame();
        Assert.False(UnbiasedTimeServer.IsValid);
        _ = Task.Run(() => Answer(server, Reply(SecondsTo2026)));
        Game.Def.timeServer = server.Client.LocalEndPoint!.ToString()!;

        game.Focus(false);
        game.Focus(true);
        for (var i = 0; i < 200 && !UnbiasedTimeServer.IsValid; i++)
        {
            Thread.Sleep(10);
            game.Steps();
        }

        Assert.Equal(2026, ServerManager.CurrentDateTime.Year);
        var before = ServerManager.CurrentDateTime;
        game.Seconds(5);
        Assert.Equal(5, (ServerManager.CurrentDateTime - before).TotalSeconds, 1);
    }
}
