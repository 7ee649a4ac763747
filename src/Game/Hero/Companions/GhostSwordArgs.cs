/*
 * Holds the settings that GhostSword reads throughout its life; times count down by the frame
 * time, and offsets are relative to the hero.
 */
namespace Emberway;

public class GhostSwordArgs
{
    public Curve? wanderCurve;
    public Vector2 wanderOffset;
    public Vector2 wanderBox;
    public Vector2 damageOffset;
    public float attackTime = 15;
    public DamageData damageData = new();
    public float wanderTimeMin;
    public float wanderTimeMax;
    /// <summary>
    /// Scales how fast the wander time is used up: at 2, a wander time of 4 lasts 2 seconds.
    /// </summary>
    public float moveSpeed = 1;
    public float laughTime = 8;
}
