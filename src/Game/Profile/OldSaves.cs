namespace Emberway;

/// <summary>Brings the profile of an earlier version up to date.</summary>
static class OldSaves
{
    const int LanternWood = 10;

    /// <summary>Lantern Wood had this number before the dungeons took theirs. No dungeon is ever recorded on the map.</summary>
    const int OldLanternWood = (int)DungeonId.GoblinFortress;

    /// <summary>Its boss stands behind the gate at which heroes are given the Renown Stone.</summary>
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
