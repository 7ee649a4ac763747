namespace Emberway;

/// <summary>
/// Steps of the controller that have no body yet: calling one does nothing. Whoever writes it, in the folder of its subject,
/// strikes it from this list.
/// </summary>
public sealed partial class Game
{
    static partial void UpdateCurrentMinigame(float dt);

    static partial void UpdateClickables(float dt);

    static partial void UpdateClickWarps(float dt);

    static partial void UpdateSwitches(float dt);

    static partial void UpdateMerchants(float dt);

    static partial void UpdateEmberprints(float dt);

    static partial void UpdateAreaSigns(float dt);

    static partial void UpdateGameModeChoiceSigns(float dt);

    static partial void UpdateWarpPortals(float dt);

    static partial void UpdateMapTriggers(float dt);

    static partial void ClearSwitches();

    static partial void ClearEmberprints();

    static partial void ClearMerchants();

    static partial void ClearClickables();

    static partial void ClearClickWarps();

    static partial void ClearAreaSigns();

    static partial void ClearGameModeChoiceSigns();

    static partial void ClearWarpPortals();

    static partial void ClearMapTriggers();

    static partial void PrepareBattleTriggers();

    static partial void SyncRaidProgress();

    /// <param name="taken">A dungeon or a rush has its own end: whoever ends it sets this.</param>
    static partial void EndModeAfterDeath(ref bool taken);

    /// <param name="taken">So have a minigame and a rush when the player gives up; a line that is cast is reeled in here too.</param>
    static partial void QuitMode(ref bool taken);

    static partial void ShowRewardWheel();
}
