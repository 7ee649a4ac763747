namespace Emberway;

/// <summary>
/// What a game server can add to a run. The in-process one grants everything as it happens, so none of its answers holds any of this.
/// </summary>
public sealed partial class Game
{
    public static void SyncBattleStateResponse(SubmitBattleStatsResponse response) =>
        SyncPostBattleStats(response.data?.levelUpData, response.newGearInstances, response.newChestInstances, response.data?.newPerks);

    /// <summary>The server's gear and chests take the place of those that the run has found. Without any, the hero keeps what was found.</summary>
    public static void SyncPostBattleStats(
        CharacterLevelUpData? levelUpData,
        GearInstance[]? newGearInstances,
        ChestInst[]? newChestInstances,
        PlayerPerkInst[]? newPerks
    )
    {
        PlayerManager.CurrentClassInst?.DeleteItemsWithZeroQuantity();
        var changed = levelUpData is not null && PlayerManager.CurrentClassInst?.AddPossibleLevelUpData(levelUpData) == true;
        changed |= PlayerManager.AddNewClassInstances(levelUpData?.newCharacters);
        ILootDrop[] found = [.. newGearInstances ?? [], .. newChestInstances ?? []];
        if (found.Length > 0 && currentStats is { } run)
        {
            var replaced = run.collectedLoot.FindAll(drop => drop is GearInstance or ChestInst);
            run.collectedLoot.RemoveAll(replaced.Contains);
            run.newLoot.RemoveAll(replaced.Contains);
            foreach (var drop in found)
            {
                drop.Initialize();
                run.AddLoot(drop);
                run.AddNewLoot(drop);
            }
            ScreenHUD.instance.OrNone()?.RefreshLootCounter();
        }
        foreach (var perk in newPerks ?? [])
        {
            perk.isNew = true;
            PlayerManager.AddPlayerPerkInstance(perk);
        }
        PlayerManager.playerAchievements.SetNotDirty();
        PlayerManager.SavePlayerData(toCloud: false);
        if (changed || newPerks is { Length: > 0 })
            SaveLocalDataToDisk();
    }
}
