namespace Emberway;

/// <summary>The views before and after a run with something in them, for <see cref="ViewExhibit"/>.</summary>
static class RoadExamples
{
    static readonly Dictionary<UISubType, Action[]> examples = new()
    {
        [UISubType.SubScreenLevelSelect_V3] = [() => Choose(4), () => Choose(1), ChooseTired],
    };

    static PlayerData Profile => PlatformManager.saveData!.playerData;

    /// <summary>False when the view is none of these.</summary>
    public static bool Open(UISubType view, int which)
    {
        if (!examples.TryGetValue(view, out var open))
            return false;
        PlatformManager.saveData!.finishedTutorial = true;
        Game.FIRST_SESSION = false;
        open[which]();
        return true;
    }

    static (MapZoneDef Zone, MapZoneArea Area) Place(int areaId) =>
        Game.Def.AdventureMap.mapZoneDefs.SelectMany(zone => zone.areas.Select(area => (zone, area))).First(place => place.area.id == areaId);

    static void Choose(int areaId, MapModeDifficulty difficulty = MapModeDifficulty.Normal)
    {
        var (zone, area) = Place(areaId);
        UI.ShowLevelSelectPopup(area, area.def, zone, difficulty);
    }

    /// <summary>A legend without energy, boosted, before an area with a relic.</summary>
    static void ChooseTired()
    {
        Profile.legendaryCount = 3;
        Profile.mapCompletion.CompletedArea(8, MapModeDifficulty.Heroic, out _);
        Profile.mapCompletion.relicOpportunities.Add(new RelicOpportunity { areaId = 8, difficulty = MapModeDifficulty.Heroic, relicId = AI_DefManager.relicsData.relics[0].id });
        PlayerManager.PurchasedPendingRunBoost();
        PlayerManager.ModifyEnergy(-PlayerManager.Energy, false);
        Choose(8, MapModeDifficulty.Heroic);
    }
}
