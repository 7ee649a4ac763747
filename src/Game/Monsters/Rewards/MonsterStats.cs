using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>How often the hero has killed one kind of monster and has been killed by it.</summary>
public sealed class MonsterStats
{
    public int monsterId;
    public long killCount;
    public long killedByCount;

    [JsonIgnore]
    public bool dirty;
}
