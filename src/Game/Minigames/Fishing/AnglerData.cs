using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>The player's fishing data: rod, lures, ponds and the best fish of each type. It is stored in the profile.</summary>
public sealed class AnglerData
{
    public int equippedLureId;
    public List<FishInstance> bestOverallFish = [];
    public List<FishNookInstance> nookInstances = [];
    public float rodDurability;

    /// <summary>0 for the first rod.</summary>
    public int rodLevel;

    /// <summary>The player has the first rod but hasn't seen the fishing tutorial yet.</summary>
    public bool isNovice;

    /// <summary>The id of the rod to which the durability belongs; 0 in older saves.</summary>
    public int rodId;

    public int rank;
    public int prevRank;
    public bool hasBetterLocalScore;

    /// <summary>The time from which the rod's next automatic repair is counted.</summary>
    public int lastRodRepairTickUnixTimestamp;

    /// <summary>Caught fish that the server hasn't confirmed yet; they are sent again until it does.</summary>
    public List<FishInstance> caughtFish = [];

    /// <summary>Escaped fish that the server hasn't confirmed yet.</summary>
    public List<FishInstance> fledFish = [];

    /// <summary>Those of <see cref="caughtFish"/> that are the best of their kind.</summary>
    [JsonIgnore]
    public IEnumerable<FishInstance> newBestFish => caughtFish.Where(fish => bestOverallFish.Exists(best => best.id == fish.id));

    /// <summary>Lures of which some were lost since the last report.</summary>
    [JsonIgnore]
    public List<LureInstance> lostLures = [];

    [JsonIgnore]
    public List<LureInstance> lureInstances = [];

    [JsonIgnore]
    public LureInstance? equippedLureInstance;

    /// <summary>The total score of the best fish of each type.</summary>
    public int FishScore() => bestOverallFish.Sum(fish => fish.score);

    public FishNookInstance? GetNookInstance(int id) => nookInstances.Find(nook => nook.id == id);

    /// <summary>Replaces the record of the same pond.</summary>
    public void SetNookData(FishNookInstance nookInstance)
    {
        nookInstances.RemoveAll(nook => nook.id == nookInstance.id);
        nookInstances.Add(nookInstance);
    }

    /// <summary>Takes over what the server knows about the fish and the rod.</summary>
    public void UpdateAnglerData(AnglerData newData)
    {
        bestOverallFish = newData.bestOverallFish ?? [];
        (rodDurability, rodLevel, lastRodRepairTickUnixTimestamp) = (newData.rodDurability, newData.rodLevel, newData.lastRodRepairTickUnixTimestamp);
    }

    /// <summary>
    /// Stores the fish if it is the best of its type. Returns true for a new record; the first fish of a type doesn't count as one.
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

    /// <summary>Updates the list of lures that the player owns. When the equipped one has run out, the unlimited lure replaces it.</summary>
    public void RefreshLureInstances()
    {
        lureInstances =
        [
            .. from lure in DefManager.fishingDefFile.GetAllLureDefs()
            let item = PlayerManager.GetItemInstance(lure.itemDefId)
            where item is { count: > 0 }
            select lureInstances.Find(known => known.itemInst == item) ?? new LureInstance(item, lure),
        ];
        if (!lureInstances.Exists(lure => lure.defId == equippedLureId))
            equippedLureId = DefManager.GetDefaultLure();
        equippedLureInstance = lureInstances.Find(lure => lure.defId == equippedLureId);
    }

    /// <summary>Does nothing when the player doesn't own the lure.</summary>
    public LureInstance? EquipLure(int lureId)
    {
        if (lureInstances.Find(lure => lure.defId == lureId) is not { } wanted)
            return equippedLureInstance;
        (equippedLureId, equippedLureInstance) = (lureId, wanted);
        Audio.PlaySound(SoundFXType.FishingEquipLure);
        PlayerManager.SaveSoon();
        return wanted;
    }

    /// <summary>A rod that hasn't been used yet has its full durability.</summary>
    public void TakeRod(int keyItemId, float max)
    {
        if (rodId != keyItemId && (rodId != 0 || lastRodRepairTickUnixTimestamp == 0))
            rodDurability = max;
        (rodId, rodLevel) = (keyItemId, keyItemId - (int)KeyItemTypes.WoodenRod);
    }

    /// <summary>Repairs the rod by one step for each full interval, also while the game is closed.</summary>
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
