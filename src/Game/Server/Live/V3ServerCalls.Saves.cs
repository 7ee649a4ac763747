namespace Emberway;

/// <summary>The whole save, to support and back.</summary>
public static partial class V3ServerCalls
{
    /// <summary>Its readers can see everything but the key to the player's account.</summary>
    public static void SendPlayerSave(PlayerSaveSource source)
    {
        if (PlatformManager.saveData is not { } save)
            return;
        PlayerManager.SavePlayerData(toCloud: false);
        var token = save.playerData.authToken;
        save.playerData.authToken = "";
        var text = Json.Write(save);
        save.playerData.authToken = token;
        Tell("player/setPlayerSave", new SendPlayerSaveRequest { saveData = text, source = source });
    }

    public static void OverwritePlayerSave() =>
        OrvApiServer.SendRequest("player/getPlayerSave", new OverwritePlayerSaveRequest(), json => TakeOver(Read<OverwritePlayerSaveResponse>(json)), null);

    /// <summary>The player hears of it when it has happened.</summary>
    static void TakeOver(OverwritePlayerSaveResponse reply)
    {
        if (
            !reply.success
            || reply.saveData == ""
            || PlatformManager.saveData is not { } save
            || Game.LoadDataFromBytes(System.Text.Encoding.UTF8.GetBytes(reply.saveData), false) is not { } sent
        )
            return;
        // The account stays the player's, whatever the copy was made from.
        (sent.playerData.playerCode, sent.playerData.authToken) = (save.playerData.playerCode, save.playerData.authToken);
        Game.ApplyCloudData(
            new PlatformSaveData
            {
                guid = save.guid,
                autoLogIn = save.autoLogIn,
                version = save.version,
                finishedTutorial = save.finishedTutorial,
                playerData = sent.playerData,
            }
        );
        Game.RefreshViews();
        UI.ShowConfirmation(
            new OkRequest { title = Game.TEXT("ui_support_gift_overwrote_save_title"), body = Game.TEXT("ui_support_gift_overwrote_save_body") }
        );
    }
}
