namespace Emberway;

/// <summary>What has happened in the run so far. It stays after the run, until the next one begins.</summary>
public sealed class GameStats
{
    public const long NoBattle = -1;

    public StartGameType gameType;

    /// <summary>-1 when no battle is open.</summary>
    public long battleId;

    /// <summary>How far the hero has run. Knock-backs count backwards, also below 0.</summary>
    public float distance;

    /// <summary>Over all floors of a raid.</summary>
    public float raidDistanceTotal;

    /// <summary>What the raid doesn't know of yet.</summary>
    public float raidDistanceToSync;

    public float damageDealt;
    public int kills;
    public int playerStartLevel;

    /// <summary>Every change of the balance, so that what was spent is taken off.</summary>
    public int goldEarned;
    public int gemsEarned;
    public int claimedGold;
    public int claimedGems;
    public float xpEarned;
    public float claimedXp;

    /// <summary>Seconds of running; standing at special places doesn't count.</summary>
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

    /// <summary>How it has gone in the area that the hero is in.</summary>
    public AreaStats? areaStats;

    public readonly Dictionary<ReviveType, int> reviveDic = [];
    public BattleSessionStats sessionStats = new();
    public MinigameDef? currentMiniGameDef;

    /// <summary>The nodes whose old fires have given what they had.</summary>
    public readonly HashSet<int> printedEmbers = [];

    /// <summary>The nodes whose old fires have made their offer. A refused offer doesn't come again behind every door.</summary>
    public readonly HashSet<int> offeredEmbers = [];

    public float timeInTutorial;

    public GameStats(long battleId = NoBattle)
    {
        this.battleId = battleId;
        playerStartLevel = Game.player.OrNone()?.GetLevel() ?? 0;
    }

    public void AddToReviveCount(ReviveType type) => reviveDic[type] = GetReviveCount(type) + 1;

    public int GetReviveCount(ReviveType type) => reviveDic.GetValueOrDefault(type);

    /// <summary>The run has been handed in.</summary>
    public void CloseBattle()
    {
        battleId = NoBattle;
        sessionStats.areaId = sessionStats.nodeId = BattleSessionStats.None;
    }

    // What the hero has picked up in the run.

    /// <summary>In the order in which it came.</summary>
    public List<ILootDrop> collectedLoot = [];

    /// <summary>At stake since the hero fell.</summary>
    public List<ILootDrop> unsecuredLoot = [];

    /// <summary>What the results list as found; amounts of money and experience stand elsewhere.</summary>
    public List<ILootDrop> newLoot = [];

    public int numSecuredLoot;
    public int specialCurrencyEarned;

    public void AddLoot(ILootDrop drop) => collectedLoot.Add(drop);

    public void AddNewLoot(ILootDrop drop)
    {
        if (drop is not (CurrencyLoot or XpLoot))
            newLoot.Add(drop);
    }
}
