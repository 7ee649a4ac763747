using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>A pond as the player left it.</summary>
public sealed class FishNookInstance
{
    public int id;
    public List<FishInstance> existingFish = [];
    public int lastRestockUnixTimestamp;
    public int lastvisitUnixTimestamp;
    public int rank;
    public int prevRank;

    /// <summary>Of the best fish that was landed here.</summary>
    public int score;

    public bool hasBetterLocalScore;

    [JsonIgnore]
    public FishNookDef? Def => DefManager.GetFishingNookDefById(id);
}
