using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>How many kills make a master, by the rarity of the prey.</summary>
public sealed class MonsterMasteryKillDef : OrvData
{
    public MonsterMasteryKill[] data = [];

    [JsonIgnore]
    public Dictionary<MonsterRarity, MonsterMasteryKill> _killsByRarity = [];

    protected override void OnEnable() => _killsByRarity = data.FirstBy(def => def.rarity);
}
