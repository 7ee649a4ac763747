using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>The saved state of a pond.</summary>
public sealed class FishNookInstance
{
    public int id;
    public List<FishInstance> existingFish = [];
    public int lastRestockUnixTimestamp;
    public int lastvisitUnixTimestamp;
    public int rank;
    public int prevRank;

    /// <summary>The score of the best fish landed here.</summary>
    public int score;

    public bool hasBetterLocalScore;

    [JsonIgnore]
    public FishNookDef? Def => DefManager.GetFishingNookDefById(id);
}
