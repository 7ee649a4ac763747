namespace Emberway;

/// <summary>Updates a profile that was saved by an earlier version.</summary>
static class OldSaves
{
    const int LanternWood = 10;

    /// <summary>The former area id of Lantern Wood, which is now a dungeon's id. Dungeons are never saved as map areas.</summary>
    const int OldLanternWood = (int)DungeonId.GoblinFortress;

    /// <summary>The area whose boss stands behind the gate at which the hero receives the Renown Stone.</summary>
    const int EndOfFirstZone = 3;

    public static void Mend(PlayerData profile)
    {
        RenumberAreas(profile);
        if ((profile.mapCompletion.GetCompletedArea(EndOfFirstZone) is not null || profile.legendaryCount > 0) && !HasStone(profile))
            profile.keyItemData = [.. profile.keyItemData, new KeyItemInst { keyItemId = (int)KeyItemTypes.RenownStone }];
    }

    static bool HasStone(PlayerData profile) => Array.Exists(profile.keyItemData, item => item.keyItemId == (int)KeyItemTypes.RenownStone);

    static void RenumberAreas(PlayerData profile)
    {
        var map = profile.mapCompletion;
        foreach (var area in map.completedAreas)
            area.areaId = Renumber(area.areaId);
        foreach (var relic in map.relicOpportunities)
            relic.areaId = Renumber(relic.areaId);
        map.collectedSlotSpins = map.collectedSlotSpins.ConvertAll(Renumber);
        if (Array.Exists(profile.dungeonData.dungeonInsts, dungeon => dungeon.dungeonDefId == OldLanternWood))
            return;
        foreach (var visits in profile.areaData.areaInfo)
            visits.areaId = Renumber(visits.areaId);
    }

    static int Renumber(int areaId) => areaId == OldLanternWood ? LanternWood : areaId;
}
