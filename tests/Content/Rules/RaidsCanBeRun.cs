using Emberway.Engine;

namespace Emberway.Tests.Content.Rules;

/// <summary>Each raid of the calendar has its floors, rewards and texts.</summary>
public sealed class RaidsCanBeRun : Rule
{
    static readonly DateTime begin = new(2026, 1, 2);

    public override IEnumerable<string> Broken(WholeContent content)
    {
        var sprites = Resources
            .Names("Atlases")
            .SelectMany(atlas => Resources.Load<SpriteSet>($"Atlases/{atlas}")?.Sprites.Select(sprite => $"{atlas}/{sprite.Name}") ?? [])
            .ToHashSet();
        var wheels = DefManager.LoadDataFile<LootTableData>("LootTableData")!.tables.Select(table => table.name).ToHashSet();
        HashSet<int> bosses = [];
        // More weeks than the longest list of the calendar has entries.
        foreach (var raid in Enumerable.Range(0, 20).Select(week => LiveCalendar.At(begin.AddDays(7 * week)).raid!))
        {
            if (Game.Def.MapRaidDefs.Find(def => def.id == raid.raidId) is not { } def)
            {
                yield return $"the calendar runs raid {raid.raidId}, which does not exist";
                continue;
            }
            bosses.UnionWith(def.boss.SelectMany(floor => BossesOf(floor)));
            foreach (var floor in def.boss.Where(floor => !BossesOf(floor).Any()))
                yield return $"raid {def.id}: nobody waits on the boss floor {floor.id}";
            foreach (var wave in def.looping.Concat(def.boss).SelectMany(floor => floor.floorWaves).Where(wave => WaveOf(wave) is null))
                yield return $"raid {def.id} calls wave {wave.waveId}, which does not exist";
            string[] pictures = [raid.raidBGSprite, .. raid.raidTabIcon == "" ? Array.Empty<string>() : [raid.raidTabIcon]];
            foreach (var picture in pictures.Concat(raid.specialEvent.SelectMany(running => running.Tiers.Select(tier => tier?.iconName ?? ""))))
            {
                if (!sprites.Contains(picture))
                    yield return $"raid {def.id} shows \"{picture}\", which is not drawn";
            }
            if (!wheels.Contains(raid.wheelLootTable))
                yield return $"raid {def.id}: there is no loot table \"{raid.wheelLootTable}\" for its wheel";
            foreach (var fault in raid.specialEvent.SelectMany(running => FaultsOf(running, content)))
                yield return $"raid {def.id}: {fault}";
            if (raid.specialEvent.Length == 0 && Enum.GetValues<RaidReward.DistType>().Any(type => Ladder(def, type).Count < 3))
                yield return $"raid {def.id} has too little to win";
        }
        foreach (var id in new[] { 77, 78, 80, 81, 82, 156 }.Except(bosses))
            yield return $"the boss {id} is met in no raid";
    }

    static Wave? WaveOf(IAreaWave placed) => AI_DefManager.wavesData.waves.Find(wave => wave.id == placed.GetWaveId());

    static IEnumerable<int> BossesOf(MapRaidFloor floor) =>
        floor.floorWaves.Select(WaveOf).Where(wave => wave?.waveType == WaveType.BOSS).SelectMany(wave => wave!.monsterSpawnArgs).Select(spawn => spawn.id);

    static List<RaidReward> Ladder(MapRaidDef def, RaidReward.DistType type) => AI_DefManager.raidRewardData.GetRewardsForRaid(def.id, type);

    static IEnumerable<string> FaultsOf(SpecialEvent running, WholeContent content)
    {
        string[] tokens = [running.nameToken, running.descToken, running.popupDescToken, running.currencyToken, running.shopTitleToken, running.shopDescToken];
        foreach (var token in tokens.Where(token => !content.Texts.Contains(token)))
            yield return $"there is no text \"{token}\"";
        if (running.Tiers.Any(tier => tier is not { list.Count: > 0 }))
            yield return $"the event {running.id} lacks challenges";
        foreach (var entry in running.currencyRewards.Where(entry => entry.cost <= 0 || entry.stock <= 0 || entry.reward.Name == ""))
            yield return $"the event {running.id} sells {entry.reward.rewardType} {entry.reward.defId}, which has no name, price or stock";
    }
}
