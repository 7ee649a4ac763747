using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>The items, abilities and weapons that the player uses most, for the status page.</summary>
public sealed class FavouriteData
{
    public List<UsageData> usageData = [];

    /// <summary>True when something was counted since the last save.</summary>
    [JsonIgnore]
    public bool isDirty;

    readonly Dictionary<(UsageType, int), UsageData> lookup = [];

    public void Initialize()
    {
        lookup.Clear();
        foreach (var usage in usageData)
            lookup.TryAdd((usage.type, usage.defId), usage);
    }

    public void AddUsage(UsageType type, int defId, int count)
    {
        isDirty = true;
        if (!lookup.TryGetValue((type, defId), out var usage))
        {
            lookup.Add((type, defId), usage = new UsageData { type = type, defId = defId });
            usageData.Add(usage);
        }
        usage.useCount += count;
    }

    /// <summary>Returns the most used entry of that type; when several share the highest count, any of them.</summary>
    public UsageData? GetMostUsedDataForType(UsageType type)
    {
        UsageData[] used = [.. lookup.Values.Where(usage => usage.type == type)];
        if (used.Length == 0)
            return null;
        var most = used.Max(usage => usage.useCount);
        UsageData[] favourites = [.. used.Where(usage => usage.useCount == most)];
        return favourites[Rng.Range(0, favourites.Length)];
    }
}
