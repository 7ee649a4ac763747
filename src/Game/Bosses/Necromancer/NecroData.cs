namespace Emberway;

/// <summary>The parameters of the necromancer's attacks, with and without the book.</summary>
public sealed class NecroData : BossData
{
    /// <summary>Seconds for which the necromancer is invisible: when escaping, and when teleporting instead of walking.</summary>
    public float teleportParryTime;
    public float teleportMoveTime;

    public AnimPaletteData? palAnimLunar;
    public AnimPaletteData? palAnimQuake;
    public AnimPaletteData? palAnimSpawn;
    public AnimPaletteData? palAnimLightning;

    /// <summary>Seconds of reading during which a hit cancels the spell.</summary>
    public float stateShiftingInteruptTime = 2;

    public float bookSlamRadius = 1.5f;

    /// <summary>All damage values grow with the necromancer's level.</summary>
    public DamageData bookSlamDamage = new();
    public DamageData lunarBeamDamage = new();
    public DamageData lightingDamage = new();
    public DamageData quakeDamage = new();

    public Spawnables monsterSpawnables = new();
    public GenEffectPoofArgs paperPoof = new();
    public NecroHelperData helperBookData = new();

    /// <summary>Percent by which each phase shortens the pause between two spells of the book.</summary>
    public float helperBookCastTimeMod;

    /// <summary>Seconds between two spells of the book, depending on the spell that the necromancer has prepared last.</summary>
    public float helperBookLunarCastTime;
    public float helperBookQuakeCastTime;
    public float helperBookSpawnCastTime;
    public float helperBookLightningCastTime;

    public float skullCastTime = 0.2f;
    public float skullFinishDelay = 0.75f;
    public int skullCountNormal = 3;
    public int skullCountMad = 5;
    public Vector2 skullSpawnOffset;

    public int zombieId = 17;
    public float zombieSummonTime = 0.2f;
    public int zombieCount = 5;

    /// <summary>The speed in units per second, the distance between two cracks, and their largest sideways deviation.</summary>
    public float quakeSpawnSpeed;
    public float quakeSpawnDist;
    public Vector2 quakeRandOffset;

    /// <summary>The distance to the hero within which a tombstone hits.</summary>
    public float quakeRadius = 1;
    public float quakeAnimSpeed = 1.25f;
    public float tombstoneCount = 8;
    public float tombstoneDuration = 2;
    public float tombstoneDamageDelay = 0.3f;

    public override IEnumerable<string> Faults() =>
        MustBePositive(
            (nameof(tombstoneCount), tombstoneCount),
            (nameof(tombstoneDuration), tombstoneDuration),
            (nameof(quakeSpawnSpeed), quakeSpawnSpeed),
            (nameof(quakeSpawnDist), quakeSpawnDist),
            (nameof(helperBookData), helperBookData.colliderRadius)
        );
}
