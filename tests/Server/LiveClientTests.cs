/*
 * Runs OrvApiServer against a LoopbackServer and notes in heard, in order, what comes back:
 * replies, errors and the callbacks that this class implements itself. A test prepares an answer
 * with server.Reply, queues requests with Ask, and lets Until advance the routines until enough
 * has been heard. It then compares the whole list, so an unexpected extra call fails it as well.
 * The prepared answer serves the first request, and later ones get a plain success.
 */
using Emberway.Engine;

namespace Emberway.Tests.Server;

/// <summary>The client of the live server, with real connections to a test server.</summary>
public sealed class LiveClientTests : Profile.ProfileTest, IOrvApiServerCallbacks
{
    readonly LoopbackServer server = new();
    readonly List<string> heard = [];

    public LiveClientTests()
    {
        StartSaved();
        OrvApiServer.Initialize(server.Url + "/", this);
        OrvApiServer.SetPlayerCodeAndToken("CODE", "token");
    }

    public override void Dispose()
    {
        server.Dispose();
        base.Dispose();
    }

    void Ask(string endpoint, BaseServerRequest_V3? request = null) =>
        OrvApiServer.SendRequest(endpoint, request ?? new AuthenticatedServerRequest_V3(), _ => heard.Add("reply"), _ => heard.Add("error"));

    /// <summary>
    /// Replies travel over a real connection, which the game's clock does not drive, so each try
    /// also sleeps for 2 real milliseconds. The wait gives up after 5000 tries, at least 10
    /// seconds.
    /// </summary>
    static void Until(Func<bool> holds)
    {
        for (var tries = 0; !holds(); tries++)
        {
            Assert.True(tries < 5000, "the server is not heard");
            Routines.Advance(Clock.StepLength);
            Thread.Sleep(2);
        }
    }

    [Fact]
    public void Requests_reach_the_server_one_by_one_in_its_format()
    {
        // The second request is queued before this reply arrives and yet carries the renewed
        // token, so a request must be written out when it is sent and not when it is queued.
        server.Reply("""{"success":true,"newAuthToken":"renewed"}""");
        Ask(
            "game/fetchPlayerCode",
            new V3ServerCalls.GetPlayerCodeRequest
            {
                platform = "Desktop",
                gold = 120,
                gems = 5,
            }
        );
        // The slash at the end is dropped from the path, and the last part of the path becomes the
        // function field.
        Ask("player/getPlayerSave/");
        Assert.Empty(heard);
        Until(() => heard.Count == 2);

        Assert.Equal(
            [
                (
                    "/game/fetchPlayerCode",
                    "application/json",
                    """{"requestId":1,"version":"1.4.03","function":"fetchPlayerCode","platform":"Desktop","gold":120,"gems":5}"""
                ),
                (
                    "/player/getPlayerSave",
                    "application/json",
                    """{"requestId":2,"version":"1.4.03","function":"getPlayerSave","playerCode":"CODE","authToken":"renewed"}"""
                ),
            ],
            server.Asked
        );
    }

    /// <summary>
    /// The last column lists what is heard of the first request, separated by commas. Maintenance,
    /// a version mismatch and a ban go to their callback in place of a reply, an empty body is
    /// heard as nothing, and a planned maintenance is announced in addition to the reply.
    /// </summary>
    [Theory]
    [InlineData("""{"inMaintenance":true,"serverTime":5000}""", 200, "maintenance")]
    [InlineData("""{"versionMismatch":true,"currentServerVersion":"2.0"}""", 200, "version 2.0")]
    [InlineData("""{"banned":true,"bannedPlayerCode":"CODE"}""", 200, "banned CODE")]
    [InlineData("", 200, "")]
    [InlineData("<html>Welcome to our hotel</html>", 200, "error")]
    [InlineData("""{"success":true}""", 500, "error")]
    [InlineData("""{"success":false,"serverTime":1000,"maintenanceStartUnixTime":77}""", 200, "maintenance at 77,reply")]
    public void An_invalid_server_reply_does_not_stop_the_next_request(string text, int status, string expected)
    {
        server.Reply(text, status);
        Ask("player/first");
        Ask("player/second");
        // The entry at the end belongs to the second request: "maintenance at 77,reply" gives
        // three entries, and an empty text gives just this one.
        string[] all = [.. expected.Split(',', StringSplitOptions.RemoveEmptyEntries), "reply"];
        Until(() => heard.Count >= all.Length);

        Assert.Equal(all, heard);
    }

    [Fact]
    public void No_request_is_sent_after_the_session_has_ended()
    {
        server.Reply("""{"invalidSession":true}""");
        Ask("player/first");
        Until(() => heard.Count == 1);
        Ask("player/second");
        // A request that is not sent gives nothing to wait for, so the routines get 20 steps in
        // which it could show up.
        for (var i = 0; i < 20; i++)
            Routines.Advance(Clock.StepLength);

        Assert.Equal(["session"], heard);
        Assert.Single(server.Asked);
    }

    [Fact]
    public void The_servers_clock_runs_on_after_its_last_answer()
    {
        var running = 50.5;
        Clock.Use(() => running, () => now);
        server.Reply("""{"success":true,"serverTime":1000}""");
        Ask("player/first");
        Until(() => heard.Count == 1);
        // The clock goes from 50.5 to 61.4. The difference of 10.9 is cut to 10, which gives 1010;
        // cutting both readings first would give 61 - 50 = 11 and so 1011.
        running += 10.9;

        Assert.Equal((1010, 20), (OrvApiServer.CurrentUnixTime, OrvApiServer.GetSecondsUntil(1030)));
        Assert.Equal((TimeSpan.FromSeconds(-10), TimeSpan.FromSeconds(10)), (OrvApiServer.GetTimeSpanUntil(1000), OrvApiServer.GetTimeSpanFrom(1000)));
        bool IsNowWithin(int start, int end) =>
            OrvApiServer.StartAndEndWithinCurrentTime(DateTime.UnixEpoch.AddSeconds(start), DateTime.UnixEpoch.AddSeconds(end));
        // Both ends are exclusive: at 1010, a span that starts or ends at 1010 does not count as
        // current.
        Assert.Equal([true, false, false], [IsNowWithin(1009, 1011), IsNowWithin(1010, 1011), IsNowWithin(1009, 1010)]);
    }

    [Fact]
    public void Requests_of_developer_tools_have_their_own_queue()
    {
        // The game's own queue gets no address, so the tools must reach the server through theirs.
        OrvApiServer.Initialize("", this);
        OrvApiServer.InitializeForTools(server.Url + "/", _ => heard.Add("fault of a tool"));
        server.Reply("""{"error":true}""");
        foreach (var endpoint in (string[])["tools/first", "tools/second/"])
            OrvApiServer.SendRequestFromTools(endpoint, new BaseServerRequest_V3(), _ => heard.Add("reply"), _ => heard.Add("error"));
        Until(() =>
        {
            // The queue of the tools moves on when this is called, so it is called on every try.
            OrvApiServer.UpdateToolsRequests();
            return heard.Count == 3;
        });

        // The failed request is reported to the general callback and to that of the tools, but not
        // to its own error handler, and the second request still goes out.
        Assert.Equal(["fault", "fault of a tool", "reply"], heard);
        Assert.Equal(["/tools/first", "/tools/second"], server.Asked.Select(asked => asked.Item1));
    }

    [Theory]
    [InlineData("http://example.org")]
    [InlineData("ftp://127.0.0.1")]
    [InlineData("nowhere")]
    public void No_request_is_sent_over_an_unencrypted_connection(string url)
    {
        // Replaces the address from the constructor. A refused address must end in the request's
        // error handler, so that the caller is not left waiting.
        OrvApiServer.Initialize(url, this);
        Ask("player/first");
        Until(() => heard.Count == 1);

        Assert.Equal(["error"], heard);
    }

    [Fact]
    public void A_new_player_is_registered_on_the_server_and_saved()
    {
        server.Reply("""{"success":true,"playerCode":"NEW","authToken":"secret"}""");
        Game.StartCR(V3ServerCalls.GetPlayerCodeCR());
        Until(() => Data.playerCode != "");

        // Starts the profile once more, so that the code and token are compared after a new start.
        Start();
        Assert.Equal(("NEW", "secret", "NEW"), (Data.playerCode, Data.authToken, OrvApiServer.PlayerCode));
    }

    [Fact]
    public void Support_gets_the_save_without_the_key_to_the_account()
    {
        Data.playerCode = "CODE";
        Data.authToken = "secret";
        V3ServerCalls.SendPlayerSave(PlayerSaveSource.Support);
        Until(() => server.Asked.Count == 1);

        // The save travels as JSON text inside the JSON of the request, so it is read in two
        // steps.
        var sent = Json.Read<V3ServerCalls.SendPlayerSaveRequest>(server.Asked[0].Body, "");
        var save = Json.Read<PlatformSaveData>(sent.saveData, "");
        Assert.Equal((PlayerSaveSource.Support, "CODE", ""), (sent.source, save.playerData.playerCode, save.playerData.authToken));
        // The token is blank in what was sent but must stay in the player's own data, or the
        // player would lose access by asking for support.
        Assert.Equal("secret", Data.authToken);
    }

    void IOrvApiServerCallbacks.VersionMismatchCallback(string version) => heard.Add("version " + version);

    /// <summary>
    /// Noted as "fault" to tell it apart from "error", which comes from the handler of a single
    /// request.
    /// </summary>
    void IOrvApiServerCallbacks.ServerErrorCallback(SpecialCaseServerResponse_V3 specialResponse) => heard.Add("fault");

    void IOrvApiServerCallbacks.InvalidSessionCallback() => heard.Add("session");

    void IOrvApiServerCallbacks.HighLoadCallback() => heard.Add("load");

    void IOrvApiServerCallbacks.InMaintenanceModeCallback() => heard.Add("maintenance");

    void IOrvApiServerCallbacks.SetMaintenanceModeTime(int maintenanceModeUnixStartTime) => heard.Add("maintenance at " + maintenanceModeUnixStartTime);

    void IOrvApiServerCallbacks.SetNewVersionTime(int newVersionUnixStartTime) => heard.Add("new version");

    void IOrvApiServerCallbacks.Banned(string playerCode) => heard.Add("banned " + playerCode);
}
