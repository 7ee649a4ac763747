namespace Emberway;

/// <summary>How the book flies, bites and can be hurt.</summary>
public sealed class NecroHelperData
{
    public float hpBase = 10;
    public float hpGrowth = 1;

    /// <summary>From the necromancer.</summary>
    public Vector2 spawnPos;

    /// <summary>The box that it hovers in: how far its middle is above the hero, and its size.</summary>
    public Vector2 wanderCenter;
    public Vector2 wanderSize;

    /// <summary>Units a second at most, and the seconds it takes to get there.</summary>
    public float wanderSpeed = 1;
    public float wanderSmoothTime = 1;
    public float goToPlayerSpeed = 1;
    public float goToPlayerSmoothTime = 1;

    public OrvSprite.HighlightArgs onDamageHighlight = new();
    public float interuptShakeAmount = 0.25f;
    public float interuptShakeTime = 1;

    /// <summary>Every which goal is the hero.</summary>
    public int moveToPlayerCount = 2;

    public Vector2 colliderOffset;
    public float colliderRadius;
    public Vector2 projectileShootPos;
    public Vector2 bitePosOffset;
    public float biteRadius;
    public DamageData biteDamage = new();
}
