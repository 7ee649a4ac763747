/*
 * Connects the game to its servers and receives their callbacks. ConnectToServers passes this
 * instance to both server classes, which then report through the interface methods. What the
 * player has to know becomes a confirmation, announced times go to the top info, and the remaining
 * errors are only logged.
 */
namespace Emberway;

/// <summary>The servers, and what they say to everybody.</summary>
public sealed partial class Game : IOrvApiServerCallbacks
{
    void ConnectToServers()
    {
        OrvApiServer.Initialize(Def.gameServerUrl, this);
        ServerManager.Initialize(this);
        // Comes after both Initialize calls, so these two are null in a build without a server,
        // whatever was set up before.
        if (Def.withoutServer)
            (OrvApiServer.localServer, ServerManager.gateway) = (null, null);
    }

    /// <summary>
    /// Confirming opens the game's page; the request also shows a close button, so the player can
    /// decline.
    /// </summary>
    public void VersionMismatchCallback(string version) => UI.ShowConfirmation(new OkRequest
    {
        title = TEXT("ui_server_error_title"),
        body = TEXT("ui_server_version_mismatch"),
        yesText = TEXT("ui_common_update"),
        confirmCallBack = PlatformManager.OpenGameURL,
        showClose = true,
    });

    public void HighLoadCallback() => TellAboutServer("ui_server_error_title", "ui_server_high_load_message");

    public void InMaintenanceModeCallback() => TellAboutServer("ui_server_maintenance_mode_title", "ui_server_maintenance_mode_body");

    /// <summary>
    /// The player's code appears only where the translated text contains {PLAYER_ID}.
    /// </summary>
    public void Banned(string playerCode) => UI.ShowConfirmation(new OkRequest
    {
        title = TEXT("ui_server_banned_title"),
        body = TEXT("ui_server_banned_body").Replace("{PLAYER_ID}", playerCode),
        yesText = TEXT("ui_common_contact"),
        confirmCallBack = SubScreenOptions.EmailSupport,
        showClose = true,
    });

    /// <summary>
    /// Goes to the log alone; the player sees nothing of it.
    /// </summary>
    public void ServerErrorCallback(SpecialCaseServerResponse_V3 specialResponse) => Log.Warning($"The server reports an error: {specialResponse.message}");

    public void InvalidSessionCallback() => Log.Warning("The server doesn't know this player any more");

    public void SetMaintenanceModeTime(int maintenanceModeUnixStartTime) => CmpTopInfo.SetMaintenanceModeStartTime(maintenanceModeUnixStartTime);

    public void SetNewVersionTime(int newVersionUnixStartTime) => CmpTopInfo.SetNewVersionStartTime(newVersionUnixStartTime);

    /// <summary>The road stays open: everything but the server's own features goes on.</summary>
    static void TellAboutServer(string title, string body) => UI.ShowConfirmation(new OkRequest { title = TEXT(title), body = TEXT(body) });
}
