using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>The player as an angler: rod, lures, ponds and the best fish of each kind. It lies in the profile.</summary>
public sealed class AnglerData
{
    public int equippedLureId;
    public List<FishInstance> bestOverallFish = [];
    public List<FishNookInstance> nookInstances = [];
    public float rodDurability;

    /// <summary>The player has the first rod, and hasn't read yet how to fish.</summary>
    public bool isNovice;

    /// <summary>The key item that the durability belongs to; 0 in saves that didn't know it yet.</summary>
    public int rodId;

    public int rank;
    public int prevRank;
    public bool hasBetterLocalScore;

    /// <summary>The second from which the rod's recovery counts.</summary>
    public int lastRodRepairTickUnixTimestamp;

    /// <summary>Landed, but not confirmed yet: they are reported until they are.</summary>
    public List<FishInstance> caughtFish = [];

    /// <summary>Gone, but not confirmed yet.</summary>
    public List<FishInstance> fledFish = [];

    [JsonIgnore]
    public List<LureInstance> lureInstances = [];

    [JsonIgnore]
    public LureInstance? equippedLureInstance;

    /// <summary>What the best fish are worth together.</summary>
    public int FishScore() => bestOverallFish.Sum(fish => fish.score);

    public FishNookInstance? GetNookInstance(int id) => nookInstances.Find(nook => nook.id == id);

    /// <summary>
    /// Keeps the fish if it is the best of its kind. The first of a kind is that too, but no record. True for a record.
    /// </summary>
    public bool IsNewBest(FishInstance newFish)
    {
        newFish.CalculateScore();
        var best = bestOverallFish.FindIndex(fish => fish.defId == newFish.defId);
        if (best < 0)
        {
            bestOverallFish.Add(newFish);
            return false;
        }
        if (bestOverallFish[best].score >= newFish.score)
            return false;
        bestOverallFish[best] = newFish;
        return true;
    }

    /// <summary>All lures in the bag. When the chosen one has run out, the endless one takes its place.</summary>
    public void RefreshLureInstances()
    {
        lureInstances =
        [
            .. from lure in DefManager.fishingDefFile.GetAllLureDefs()
            let item = PlayerManager.GetItemInstance(lure.itemDefId)
            where item is { count: > 0 }
            select new LureInstance(item, lure),
        ];
        if (!lureInstances.Exists(lure => lure.defId == equippedLureId))
            equippedLureId = DefManager.GetDefaultLure();
        equippedLureInstance = lureInstances.Find(lure => lure.defId == equippedLureId);
    }

    /// <summary>One that isn't owned changes nothing.</summary>
    public LureInstance? EquipLure(int lureId)
    {
        if (lureInstances.Find(lure => lure.defId == lureId) is not { } wanted)
            return equippedLureInstance;
        (equippedLureId, equippedLureInstance) = (lureId, wanted);
        Audio.PlaySound(SoundFXType.FishingEquipLure);
        PlayerManager.SaveSoon();
        return wanted;
    }

    /// <summary>A rod that wasn't used yet is whole.</summary>
    public void TakeRod(int keyItemId, float max)
    {
        if (rodId != keyItemId && (rodId != 0 || lastRodRepairTickUnixTimestamp == 0))
            rodDurability = max;
        rodId = keyItemId;
    }

    /// <summary>The rod mends by itself, a step at each full interval, also while nobody plays.</summary>
    public void RecoverRod(float max, int now)
    {
        var defs = DefManager.fishingDefFile;
        if (lastRodRepairTickUnixTimestamp <= 0 || lastRodRepairTickUnixTimestamp > now)
            lastRodRepairTickUnixTimestamp = now;
        var steps = (now - lastRodRepairTickUnixTimestamp) / defs.durabilityReplenishIntervalSeconds;
        if (steps <= 0)
            return;
        lastRodRepairTickUnixTimestamp += steps * defs.durabilityReplenishIntervalSeconds;
        rodDurability = MathF.Min(max, rodDurability + steps * defs.durabilityReplenish);
    }

    public void UpdateOverallLeaderboardRankForNook(int defId, LeaderboardEntryData entry)
    {
        if (GetNookInstance(defId) is not { } nook)
            return;
        (nook.rank, nook.prevRank) = (entry.rank, entry.prevRank);
        nook.hasBetterLocalScore &= nook.score != entry.score;
    }

    public void UpdateOverallLeaderboardRankForAll(LeaderboardEntryData entry)
    {
        (rank, prevRank) = (entry.rank, entry.prevRank);
        hasBetterLocalScore &= FishScore() != entry.score;
    }
}
