namespace Emberway;

/// <summary>Everything that has happened at a pond since the last successful report.</summary>
public class FishyRequest : AuthenticatedServerRequest
{
    /// <summary>True until the report is answered; only one is sent at a time.</summary>
    public static bool inRequest;

    public FishInstance[] caughtFish = [];
    public FishInstance[] fledFish = [];

    /// <summary>The caught fish that are now the player's best of their kind.</summary>
    public FishInstance[] newBestFish = [];

    public LostLureData[] lostLures = [];
    public float rodDurability;
    public int equippedLure;
    public int nookId;

    /// <summary>The player's fishing score.</summary>
    public int score;

    /// <summary>The time of the rod's last automatic repair.</summary>
    public int nextRepairTimestamp;

    /// <summary>The lists keep their entries until the report is confirmed, so that a lost report loses no fish.</summary>
    public void SetFishyRequestData(int nId, List<FishInstance> caught, List<FishInstance> fled, List<LureInstance> lost, int repairTimestamp)
    {
        var angler = FishingManager.anglerData;
        (nookId, nextRepairTimestamp) = (nId, repairTimestamp);
        (caughtFish, fledFish, newBestFish) = ([.. caught], [.. fled], [.. angler.newBestFish]);
        lostLures = [.. lost.Select(lure => new LostLureData { defId = lure.defId, lureCount = lure.lureCount })];
        (rodDurability, equippedLure, score) = (angler.rodDurability, angler.equippedLureId, angler.FishScore());
    }

    [StaticReset]
    internal static void ResetStatics() => inRequest = false;
}

/// <summary>A lure of which some were lost.</summary>
public sealed class LostLureData
{
    public int defId;

    /// <summary>The number that is left.</summary>
    public int lureCount;
}
