/*
 * Checks that ServerManager takes the time from the device until a time server has answered, and
 * from then on adds the running seconds to that answer. Clock reads the fields device and running
 * through functions, so a test moves time by assigning them.
 */
using Emberway.Engine;

namespace Emberway.Tests.Server;

public sealed class GameClockTests : IDisposable
{
    /// <summary>
    /// The 900 milliseconds show that time is cut and not rounded: the test expects 12:00:00.
    /// </summary>
    DateTime device = new(2026, 3, 1, 12, 0, 0, 900, DateTimeKind.Utc);
    double running;

    public GameClockTests() => Clock.Use(() => running, () => device);

    public void Dispose()
    {
        UnbiasedTimeServer.Reset();
        EngineState.Reset();
    }

    [Fact]
    public void Server_time_is_in_whole_seconds_and_past_moments_are_negative()
    {
        var now = ServerManager.CurrentUnixTime;

        Assert.Equal((int)(new DateTime(2026, 3, 1, 12, 0, 0) - DateTime.UnixEpoch).TotalSeconds, now);
        Assert.Equal(-60, ServerManager.GetSecondsUntil(now - 60));
        Assert.Equal(TimeSpan.FromMinutes(1), ServerManager.GetTimeSpanFrom(now - 60));
        Assert.Equal(86400, ServerManager.GetTimeLeftUnix(DateTime.UnixEpoch.AddDays(1)));
        // A start equal to the present second still counts as outside.
        Assert.False(ServerManager.StartAndEndWithinCurrentTime(DateTime.UnixEpoch.AddSeconds(now), DateTime.MaxValue));
        Assert.True(ServerManager.StartAndEndWithinCurrentTime(DateTime.UnixEpoch.AddSeconds(now - 1), DateTime.UnixEpoch.AddSeconds(now + 1)));
    }

    [Fact]
    public void The_device_clock_is_ignored_once_a_time_server_has_answered()
    {
        UnbiasedTimeServer.Instance.Receive(new DateTime(2026, 3, 2, 0, 0, 0, DateTimeKind.Utc));
        device = device.AddYears(-5);
        running += 30;

        Assert.Equal(new DateTime(2026, 3, 2, 0, 0, 30), ServerManager.CurrentDateTime);
    }
}
