using Emberway.Engine;

namespace Emberway.Tests.Content.Rules;

/// <summary>
/// No wave begins at an outpost, a fork or a portal, where monsters wait until the hero leaves and would then come all at once. Waves before such a place
/// come early enough to be defeated: nobody fights there, and the hero would run through the monsters that are left.
/// </summary>
public sealed class WavesKeepToTheOpenRoad : Rule
{
    /// <summary>Metres that the hero runs from the moment when a group appears until nine in ten of its monsters have fallen.</summary>
    const float Fight = 5;

    public override IEnumerable<string> Broken(WholeContent content)
    {
        var speed = DefManager._classDefs.Values.Max(hero => hero.attributes.Single(value => value.attribute == Attrib.Speed).baseValue);
        return from area in Areas
            from stop in StopsOf(area.GetMapAreaDef()!)
            from wave in area.GetAreaWaves()
            let begins = wave.GetDistance()
            let ends = begins + speed * SecondsUntilSpawn(wave) + Fight
            where begins < stop.To && ends >= stop.From
            select $"area {area.GetId()}: wave {wave.GetWaveId()} lasts from {begins} to {ends:0.#} m, and meets the {stop.Kind} from {stop.From:0.#} to {stop.To:0.#} m";
    }

    static float SecondsUntilSpawn(IAreaWave placed) =>
        placed.GetSpawnRateOverride() is not -1 and var rate ? rate : AI_DefManager.wavesData.waves.Find(wave => wave.id == placed.GetWaveId())!.spawnRate;

    /// <summary>All that lies on the map, with the side areas.</summary>
    public static IEnumerable<IArea> Areas =>
        Game.Def.AdventureMap.mapZoneDefs.SelectMany(zone => zone.areas).Concat<IArea>(Game.Def.AdventureMap.mapAreaDefs.Select(area => area!.side));

    /// <summary>Only the first sections of an area always come in the same order, so only their distances are known.</summary>
    static IEnumerable<(MapNodeType_NOT_USED Kind, float From, float To)> StopsOf(MapAreaDef area)
    {
        var (from, seen) = (0f, new HashSet<MapNodeDef>());
        for (var node = area.environmentDef?.start; node is not null && seen.Add(node); node = After(node))
        {
            var to = from + Resources.Load<SectionPlan>(node.mapSectionPath)!.Length;
            if (node.nodeType != MapNodeType_NOT_USED.Normal)
                yield return (node.nodeType, from, to);
            from = to;
        }
    }

    static MapNodeDef? After(MapNodeDef node) => node.nextLinks is [var link] ? Game.Def.AdventureMap.GetMapNode(link.toNodeId) : null;
}
