/*
 * Turns each call into a request at the end of the sub-screen or popup queue and returns before
 * anything opens. Tick later takes at most one request per step, popups ahead of sub-screens. A
 * waiting sub-screen request makes the open sub-screen close first, while a popup request waits
 * until the open popup has gone.
 */
namespace Emberway;

/// <summary>What the hub opens. None of these looks whether its view is open already.</summary>
public static partial class UI
{
    public static void ShowGearShop(SubScreenGear_V3.Tab startingTab) => SubScreenRequests.Enqueue(new SubScreenGear_V3.Content { startingTab = startingTab });

    public static void ShowAbilityPopup(int slotIndex) => SubScreenRequests.Enqueue(new SubScreenAbilities_V3.Content { slotIndex = slotIndex });

    /// <summary>
    /// Enqueues directly because ShowSubScreen would drop the request while another sub-screen is
    /// waiting.
    /// </summary>
    public static void ShowSkillsPopup() => SubScreenRequests.Enqueue(MakeRequest(UISubType.SubScreenSkills_V3, UIType.SubScreen));

    public static void ShowRelicsPopup() => SubScreenRequests.Enqueue(MakeRequest(UISubType.SubScreenRelics_V3, UIType.SubScreen));

    /// <summary>An area that can't be played at that difficulty has nothing to show.</summary>
    public static void ShowLevelSelectPopup(MapZoneArea area, MapAreaDef? mapAreaDef, MapZoneDef zone, MapModeDifficulty difficulty)
    {
        // Without an entry for this difficulty nothing is queued, and the caller gets no sign of
        // it.
        if (area.difficulties.Exists(entry => entry.difficulty == difficulty))
            SubScreenRequests.Enqueue(new SubScreenLevelSelect_V3.Content { mapAreaDef = mapAreaDef, zone = zone, area = area, difficulty = difficulty });
    }

    /// <summary>
    /// The queue only decides when the request is handled; its own type decides which slot the view
    /// fills, so it has to be a sub-screen request.
    /// </summary>
    public static void ShowUpgradeSubscreen(UpgradeSubScreenRequest request) => SubScreenRequests.Enqueue(request);

    public static void ShowPowerupPopup(GenericMilestone.Type type) => PopupRequests.Enqueue(new PopupPowerBonus.Contents { milestoneType = type });

    /// <summary>
    /// Two calls queue two requests, shown one after the other.
    /// </summary>
    public static void ShowMilestonePopup() => ShowPopup(UISubType.PopupMilestones_V3);

    public static void ShowMoreInfoPopup() => ShowPopup(UISubType.PopupStats_V3);

    public static void ShowPlayerStatusPopup(PlayerStatusTab startingTab) => PopupRequests.Enqueue(new UIPlayerStatusPopupRequest { startingTab = startingTab });

    public static void ShowLeaderboardPopup(LeaderboardType type, int defId, LeaderboardTimeframe timeframe) =>
        PopupRequests.Enqueue(new UIShowLeaderboardRequest { leaderboardType = type, defId = defId, timeframe = timeframe });

    public static void ShowLocationClosedPopup(int nodeDefId) => PopupRequests.Enqueue(new PopupLocationClosedRequest { nodeDefId = nodeDefId });

    public static void ShowSubmitErrorPopup(string logMessage, string stackTrace) => PopupRequests.Enqueue(new UIShowErrorReportPopup { logMessage = logMessage, stackTrace = stackTrace });
}
