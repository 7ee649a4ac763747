using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>How often the hero and one kind of monster have beaten each other.</summary>
public sealed class MonsterStats
{
    public int monsterId;
    public long killCount;
    public long killedByCount;

    [JsonIgnore]
    public bool dirty;
}
