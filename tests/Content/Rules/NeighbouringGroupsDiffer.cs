namespace Emberway.Tests.Content.Rules;

/// <summary>Groups of monsters that come one after another share no kind, so that no lump of a dozen slimes can form.</summary>
public sealed class NeighbouringGroupsDiffer : Rule
{
    public override IEnumerable<string> Broken(WholeContent content)
    {
        foreach (var area in WavesKeepToTheOpenRoad.Areas)
        {
            var groups = (
                from placed in area.GetAreaWaves()
                join wave in AI_DefManager.wavesData.waves on placed.GetWaveId() equals wave.id
                where wave.waveType == WaveType.NORMAL
                orderby placed.GetDistance(), wave.spawnRate
                select (wave, At: placed.GetDistance())
            ).ToList();
            foreach (var (wave, at) in groups.Where(group => group.wave.waveSpawnCount > 1))
                yield return $"area {area.GetId()}: wave {wave.id} at {at} m spawns more than one group of the same monsters";
            foreach (var ((before, _), (after, at)) in groups.Zip(groups.Skip(1)))
            {
                foreach (var kind in before.monsterSpawnArgs.Select(spawn => spawn.id).Intersect(after.monsterSpawnArgs.Select(spawn => spawn.id)))
                    yield return $"area {area.GetId()}: wave {after.id} at {at} m may bring monster {kind} right after wave {before.id} did";
            }
        }
    }
}
