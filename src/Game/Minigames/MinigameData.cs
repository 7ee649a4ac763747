using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>The player's progress in all minigames: discoveries, prizes, and the time of the next free game.</summary>
public sealed class MinigameData
{
    const int MinutesAnHour = 60;
    const int SecondsAnHour = 3600;

    /// <summary>The value that earlier versions saved instead of a count.</summary>
    const int Uncounted = 9999;

    /// <summary>The number of games played.</summary>
    public int bonusPlayCount;
    public int prizeResetTimestampUnix;
    public int freePlayTimestampUnix;
    public int freePlayCharges;
    public MinigameInst[] minigameInsts = [];
    public List<OneTimePrizeInst> oneTimePrizeInsts = [];

    /// <summary>Prizes that the player has received but that haven't been shown yet. The entrance screen shows them.</summary>
    [JsonIgnore]
    public readonly List<RewardDef> untoldPrizes = [];

    readonly Dictionary<int, MinigameInst> _minigameInsts = [];

    public void Initialize()
    {
        bonusPlayCount = bonusPlayCount == Uncounted ? 0 : bonusPlayCount;
        _minigameInsts.Clear();
        foreach (var inst in minigameInsts)
        {
            if (_minigameInsts.TryAdd(inst.minigameDefId, inst))
                inst.Init();
        }
    }

    public MinigameInst? GetInst(int defId) => _minigameInsts.GetValueOrDefault(defId);

    public bool HasDiscoveredMinigame(int defId) => _minigameInsts.ContainsKey(defId);

    public bool HasNewMinigame() => _minigameInsts.Values.Any(inst => inst.isNew);

    public int GetTotalMinigamesPlayed() => bonusPlayCount;

    public void AddMinigameInst(MinigameInst inst)
    {
        _minigameInsts[inst.minigameDefId] = inst;
        minigameInsts = [.. _minigameInsts.Values];
    }

    public void UpdateOverallLeaderboardRank(int defId, LeaderboardEntryData entry)
    {
        if (GetInst(defId) is not { } inst)
            return;
        (inst.curRank, inst.prevRank) = (entry.rank, entry.prevRank);
        inst.betterLocalScore &= inst.highestScore != entry.score;
    }

    static int PrizeHours => DefManager.miniGameDataFile.prizeResetTimeHours;

    /// <summary>The time from which the prizes for scores can be won again; 0 when that time has come.</summary>
    [JsonIgnore]
    public int PrizesReturnAt => ServerManager.IsOver(prizeResetTimestampUnix, PrizeHours * MinutesAnHour) ? 0 : prizeResetTimestampUnix;

    /// <summary>Stores the score if it is the best one. Starts a new period for prizes when the old one has ended.</summary>
    public void RecordScore(MinigameDef def, int score)
    {
        if (GetInst(def.id) is { } inst && score > inst.highestScore)
            (inst.highestScore, inst.betterLocalScore) = (score, true);
        if (PrizesReturnAt > 0)
            return;
        // Only a later time begins a new period, and the old one may lie far ahead because the clock was wrong.
        prizeResetTimestampUnix = 0;
        UpdateClaimedPrizes(ServerManager.CurrentUnixTime + PrizeHours * SecondsAnHour, def.id, [], []);
    }

    /// <summary>
    /// Returns the next prize that a game's score has earned, and marks it as claimed. Prizes for scores can be won once per period, one-time prizes
    /// only once.
    /// </summary>
    public MinigamePrizeDef? TakeNextPrize(MinigameDef def, int score)
    {
        if (GetInst(def.id) is not { } inst)
            return null;
        if (Array.Find(def.prizes, prize => prize.score <= score && !inst.claimedPrizeIds.Contains(prize.id)) is { } prize)
        {
            UpdateClaimedPrizes(prizeResetTimestampUnix, def.id, [.. inst.claimedPrizeIds, prize.id], []);
            return prize;
        }
        if (inst.unClaimedOneTimePrizes.Find(prize => prize.score <= score) is not { } rare)
            return null;
        UpdateClaimedPrizes(prizeResetTimestampUnix, def.id, inst.claimedPrizeIds, [new OneTimePrizeInst { minigameDefId = def.id, prizeId = rare.id }]);
        inst.Init();
        return rare;
    }

    /// <summary>A later reset time begins a new period, in which all prizes by score can be won again.</summary>
    public void UpdateClaimedPrizes(int prizeResetTimestampUnix, int minigameDefId, int[] claimedPrizeIds, List<OneTimePrizeInst> newOneTimePrizes)
    {
        oneTimePrizeInsts.AddRange(newOneTimePrizes);
        if (prizeResetTimestampUnix > this.prizeResetTimestampUnix)
        {
            this.prizeResetTimestampUnix = prizeResetTimestampUnix;
            foreach (var inst in _minigameInsts.Values)
            {
                inst.claimedPrizeIds = [];
                inst.Init();
            }
        }
        if (GetInst(minigameDefId) is { } played)
            played.claimedPrizeIds = claimedPrizeIds;
    }
}
