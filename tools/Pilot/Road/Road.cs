namespace Emberway.Pilot;

/// <summary>An area of the map at one difficulty.</summary>
public readonly record struct Road(int Area, MapModeDifficulty Difficulty = MapModeDifficulty.Normal)
{
    static IEnumerable<MapZoneArea> Places => Game.Def.AdventureMap.mapZoneDefs.SelectMany(zone => zone.areas);

    public static IEnumerable<Road> All => Places.SelectMany(place => place.difficulties.Select(entry => new Road(place.id, entry.difficulty)));

    public static Road Current =>
        Game.currentStartGameParams is { zoneArea: MapZoneArea place, difficulty: { } entry } ? new(place.id, entry.difficulty) : new(1);

    MapZoneArea Place
    {
        get
        {
            var id = Area;
            return Places.First(place => place.id == id);
        }
    }

    MapZoneDef Zone => Game.Def.AdventureMap.mapZoneDefs.First(Holds);

    bool Holds(MapZoneDef zone) => zone.areas.Contains(Place);

    AreaDifficulty Entry => Place.difficulties[(int)Difficulty];

    static MapInfo Progress => PlatformManager.saveData!.playerData.mapCompletion;

    public int MonsterLevel => Entry.monsterLevel + PlatformManager.saveData!.playerData.legendaryMonsterLevelAdd;

    public int Energy => Entry.GetRunCost(Zone.id);

    public bool HasBoss =>
        Place.GetAreaWaves().Exists(placed => AI_DefManager.wavesData.waves.Any(wave => wave.id == placed.GetWaveId() && wave.waveType == WaveType.BOSS));

    public bool IsBeaten => Progress.GetCompletedArea(Area)?.completions.Select(record => record.difficulty).Contains(Difficulty) == true;

    /// <summary>True when the hero's marker stands on this road.</summary>
    public bool IsNext => !IsBeaten && Progress.GetCurrentAreaId(Difficulty) == Area;

    public StartGameParams Start => new(StartGameType.MapMode, Place.def, Entry, Place, Zone, StartGameEntryPoint.MapMode);

    public override string ToString() => $"{Area} {Difficulty}";
}
