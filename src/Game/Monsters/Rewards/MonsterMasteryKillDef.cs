using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>The number of kills for each mastery tier, by the monster's rarity.</summary>
public sealed class MonsterMasteryKillDef : OrvData
{
    public MonsterMasteryKill[] data = [];

    [JsonIgnore]
    public Dictionary<MonsterRarity, MonsterMasteryKill> _killsByRarity = [];

    protected override void OnEnable() => _killsByRarity = data.FirstBy(def => def.rarity);
}
