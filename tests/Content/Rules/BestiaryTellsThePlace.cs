namespace Emberway.Tests.Content.Rules;

/// <summary>Each monster of the bestiary comes in the area that its page names.</summary>
public sealed class BestiaryTellsThePlace : Rule
{
    public override IEnumerable<string> Broken(WholeContent content)
    {
        var map = Game.Def.AdventureMap;
        var roads = map.mapZoneDefs.SelectMany(zone => zone.areas).Select(area => (area.id, area.GetAreaWaves()));
        var besides = map.mapAreaDefs.Select(area => (area!.id, area.side.GetAreaWaves()));
        var floors = Game.Def.MapRaidDefs.SelectMany(raid => raid.looping.Concat(raid.boss)).Select(floor => (floor.def!.id, floor.GetAreaWaves()));
        var guests = roads
            .Concat(besides)
            .Concat(floors)
            .SelectMany(place => place.Item2.SelectMany(MonstersOf).Select(monster => (monster, place.id)))
            .ToHashSet();
        return Game
            .Def.MonsterDefs.monsterDefs.Where(def => def is { id: < MonsterDefs.MINI_BUDDY_START_ID, hideInBeastiary: false })
            .Where(def => !guests.Contains((def.id, (int)def.foundIn)))
            .Select(def => $"monster {def.id} never comes to area {(int)def.foundIn}, where the bestiary says it is found");
    }

    static IEnumerable<int> MonstersOf(IAreaWave placed) =>
        AI_DefManager.wavesData.waves.Find(wave => wave.id == placed.GetWaveId())?.monsterSpawnArgs.Select(spawn => spawn.id) ?? [];
}
