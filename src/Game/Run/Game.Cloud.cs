namespace Emberway;

/// <summary>The copy in the cloud, and the question whether the player wants it back.</summary>
public sealed partial class Game
{
    /// <summary>Ends when there is no copy, or when the player has decided about it.</summary>
    public static IEnumerator PerformCloudCheckCR()
    {
        var (answered, offered) = (false, false);
        OrvCLOUD.LoadData(bytes =>
        {
            answered = true;
            if (LoadDataFromCloud(bytes) is not { } copy)
                return;
            LoadCloudPrompt(copy);
            offered = true;
        });
        yield return Wait.Until(() => answered);
        if (offered)
            yield return Wait.While(UI.IsBusyWithPopups);
    }

    /// <summary>Asks whether the copy shall take the place of what the player has here.</summary>
    public static void LoadCloudPrompt(PlatformSaveData CloudData) => UI.ShowConfirmation(new ConfirmRequest
    {
        title = TEXT("ui_common_syncdata"),
        body = TEXT("ui_cloudsync_message")
            .Replace("{LVL}", $"{CloudData.playerData.characterData.FirstOrDefault()?.level ?? 1}")
            .Replace("{GLD}", CloudData.playerData.gold.ToCommaString())
            .Replace("{GEM}", CloudData.playerData.gems.ToCommaString()),
        showClose = true,
        yesText = TEXT("ui_confirmation_yes"),
        confirmCallBack = () => RunNextFrame(() => TakeOver(CloudData)),
        noCallBack = OrvCLOUD.Decide,
    });

    static void TakeOver(PlatformSaveData cloudData)
    {
        ApplyCloudData(cloudData);
        OrvCLOUD.Decide();
        RefreshViews();
        UI.ShowConfirmation(new OkRequest { title = TEXT("ui_common_success"), body = TEXT("ui_cloudsync_success_body") });
    }

    /// <summary>Everything that stands open shows another player's things.</summary>
    public static void RefreshViews()
    {
        if (UI.activePopup.OrNone() is { subType: not UISubType.PopupConfirm } popup)
            popup.Init();
        UI.activeSubscreen.OrNone()?.Init();
        UI.activeScreen.OrNone()?.Init();
    }
}
