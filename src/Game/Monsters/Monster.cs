namespace Emberway;

/// <summary>
/// Every enemy of a run, bosses included. Monsters are pooled: <see cref="SetMonsterAndLevel"/> makes a new one of an old object, and nothing
/// of an earlier life may be left after it.
/// </summary>
public sealed partial class Monster : Actor
{
    public const float KNOCKBACK_DISTANCE = 0.1f;

    /// <summary>The next one that is set up becomes an elite, whatever the odds.</summary>
    public static bool forceElite;

    /// <summary>How many must still come before the next elite may.</summary>
    public static int eliteSpawnCount;

    static int currentMonsterId;

    public MonsterDef monsterDef = null!;
    public int level;

    /// <summary>A new number for every life.</summary>
    public int monsterId;

    /// <summary>Of the object, which outlives its monsters.</summary>
    public int instanceId;

    public int spawnedAreaId;
    public bool isElite;
    public bool disableRewards;
    public Player? targetPlayer;
    public MonsterState _currentState;
    public BossHandler? bossHandler;
    public HitCircles hitCircles = new();

    /// <summary>The section below it.</summary>
    public MapSection? currentSection;

    /// <summary>It can't be hit.</summary>
    public bool invisible;

    /// <summary>It doesn't fight until the hero's noise wakes it.</summary>
    public bool innocent;

    /// <summary>Its entrance is still playing.</summary>
    public bool appearing;

    /// <summary>Held where it stands by an effect of the fight.</summary>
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
