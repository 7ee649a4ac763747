namespace Emberway;

/// <summary>
/// Every enemy of a run, bosses included. Monsters are pooled: <see cref="SetMonsterAndLevel"/> sets the object up as a new monster and must reset
/// everything from its earlier use.
/// </summary>
public sealed partial class Monster : Actor
{
    public const float KNOCKBACK_DISTANCE = 0.1f;

    /// <summary>Makes the next monster an elite, regardless of the chance.</summary>
    public static bool forceElite;

    /// <summary>How many monsters must still spawn before the next elite can appear.</summary>
    public static int eliteSpawnCount;

    static int currentMonsterId;

    public MonsterDef monsterDef = null!;
    public int level;

    /// <summary>A new number each time that the object is set up.</summary>
    public int monsterId;

    /// <summary>The id of the pooled object; it stays the same when the object is reused.</summary>
    public int instanceId;

    public int spawnedAreaId;
    public bool isElite;
    public bool disableRewards;
    public Player? targetPlayer;
    public MonsterState _currentState;
    public BossHandler? bossHandler;
    public HitCircles hitCircles = new();

    /// <summary>The map section in which the monster is.</summary>
    public MapSection? currentSection;

    /// <summary>The monster can't be hit.</summary>
    public bool invisible;

    /// <summary>The monster doesn't fight until the hero's noise wakes it.</summary>
    public bool innocent;

    /// <summary>True while the entrance clip is playing.</summary>
    public bool appearing;

    /// <summary>True while an effect holds the monster in place.</summary>
    public bool positionContrained;

    public bool inSolarFlare;
    public bool inShadowSoldierTarget;
    public bool inSummonCycle;
    public bool inSpecial;
    public float specialCooldown;
    public float summonCooldown;

    public event Action<DamageData>? OnTakeDamage;
    public event Action? OnBlockedPlayerAttack;
    public event Action<Monster>? OnDeath;
    public event Action<bool>? OnPathSuccess;
    public event Action? OnStartedPath;
    public event Action? OnFinishedPath;

    public bool IsBoss => monsterDef.subtype == MonsterSubType.Boss;

    public MonsterState CurrentState => _currentState;

    public bool IsAlive() => CurHP > 0 && !isPlayingInstantKOEffect;

    public bool IsWeak() => CurrentHPRatio <= 0.35f;

    [StaticReset]
    internal static void ResetStatics()
    {
        forceElite = false;
        eliteSpawnCount = currentMonsterId = _ftueGruntCount = 0;
    }
}
