namespace Emberway;

/// <summary>The parameters of the book's flight, attacks and hit areas.</summary>
public sealed class NecroHelperData
{
    public float hpBase = 10;
    public float hpGrowth = 1;

    /// <summary>The offset from the necromancer.</summary>
    public Vector2 spawnPos;

    /// <summary>The area in which the book hovers: the height of its centre above the hero, and its size.</summary>
    public Vector2 wanderCenter;
    public Vector2 wanderSize;

    /// <summary>The maximum speed in units per second, and the seconds to reach it.</summary>
    public float wanderSpeed = 1;
    public float wanderSmoothTime = 1;
    public float goToPlayerSpeed = 1;
    public float goToPlayerSmoothTime = 1;

    public OrvSprite.HighlightArgs onDamageHighlight = new();
    public float interuptShakeAmount = 0.25f;
    public float interuptShakeTime = 1;

    /// <summary>The hero is the target of every move with this number; with 2, of every second one.</summary>
    public int moveToPlayerCount = 2;

    public Vector2 colliderOffset;
    public float colliderRadius;
    public Vector2 projectileShootPos;
    public Vector2 bitePosOffset;
    public float biteRadius;
    public DamageData biteDamage = new();
}
