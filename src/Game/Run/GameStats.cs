namespace Emberway;

/// <summary>The statistics of the current run. They are kept until the next run begins.</summary>
public sealed class GameStats
{
    public const long NoBattle = -1;

    public StartGameType gameType;

    /// <summary>-1 when there is no open battle.</summary>
    public long battleId;

    /// <summary>The distance that the hero has run. Knock-backs reduce it, even below 0.</summary>
    public float distance;

    /// <summary>The distance over all floors of a raid.</summary>
    public float raidDistanceTotal;

    /// <summary>The distance that hasn't been added to the raid yet.</summary>
    public float raidDistanceToSync;

    public float damageDealt;
    public int kills;
    public int playerStartLevel;

    /// <summary>The sum of all changes of the balance, so spending reduces it.</summary>
    public int goldEarned;
    public int gemsEarned;
    public int claimedGold;
    public int claimedGems;
    public float xpEarned;
    public float claimedXp;

    /// <summary>What the hero had at the start beyond whole points: the level bar shows only those, and the run may complete one more.</summary>
    public readonly float xpFraction;

    /// <summary>Seconds of running; time spent at special places isn't included.</summary>
    public float time;

    public MonsterDef? killedBy;
    public bool usedAutoLife;
    public bool showedAreaComplete;
    public bool showedNowEnteringArea;
    public bool shownFirstRaidInterstitial;
    public bool ranEndGameInterstitial;
    public bool tryShowingRateUs;
    public int loopCount;
    public List<RaidReward> totalDistRewards = [];
    public List<RaidReward> bestDistRewards = [];
    public bool newBestRewards;
    public bool newTotalRewards;

    /// <summary>The statistics of the area in which the hero is.</summary>
    public AreaStats? areaStats;

    public readonly Dictionary<ReviveType, int> reviveDic = [];
    public BattleSessionStats sessionStats = new();
    public MinigameDef? currentMiniGameDef;

    /// <summary>The nodes whose old fires have already given their bonus.</summary>
    public readonly HashSet<int> printedEmbers = [];

    /// <summary>The nodes whose old fires have already made an offer, so that an offer isn't repeated after the player has refused it.</summary>
    public readonly HashSet<int> offeredEmbers = [];

    public float timeInTutorial;

    public GameStats(long battleId = NoBattle)
    {
        this.battleId = battleId;
        playerStartLevel = Game.player.OrNone()?.GetLevel() ?? 0;
        xpFraction = (PlayerManager.CurrentClassInst?.currentXp ?? 0) % 1;
    }

    public void AddToReviveCount(ReviveType type) => reviveDic[type] = GetReviveCount(type) + 1;

    public int GetReviveCount(ReviveType type) => reviveDic.GetValueOrDefault(type);

    /// <summary>Called when the run has been reported.</summary>
    public void CloseBattle()
    {
        battleId = NoBattle;
        sessionStats.areaId = sessionStats.nodeId = BattleSessionStats.None;
    }

    // The loot that the hero has picked up in the run.

    /// <summary>The loot picked up so far, in order.</summary>
    public List<ILootDrop> collectedLoot = [];

    /// <summary>The loot that may be lost since the hero's death.</summary>
    public List<ILootDrop> unsecuredLoot = [];

    /// <summary>The loot that the results screen lists. Money and experience are shown separately.</summary>
    public List<ILootDrop> newLoot = [];

    public int numSecuredLoot;
    public int specialCurrencyEarned;

    public void AddLoot(ILootDrop drop) => collectedLoot.Add(drop);

    public void AddNewLoot(ILootDrop drop)
    {
        if (drop is not (CurrencyLoot or XpLoot))
            newLoot.Add(drop);
    }

    /// <summary>Lists what a reward consists of, one entry for each item of a stack.</summary>
    public void AddNewLootFromRewardData(RewardData rewardData)
    {
        if (!rewardData.valid)
            return;
        newLoot.AddRange([.. rewardData.keyItems ?? [], .. rewardData.tools ?? [], .. rewardData.gear ?? [], .. rewardData.pendingGear ?? []]);
        foreach (var stack in rewardData.items ?? [])
            newLoot.AddRange(Enumerable.Range(0, stack.count).Select(_ => new ItemInst { itemDefId = stack.itemDefId, count = 1 }));
    }
}
