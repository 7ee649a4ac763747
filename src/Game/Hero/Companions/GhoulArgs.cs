/*
 * Holds the settings for Ghoul: where and how long it walks and rests, how it strikes and which
 * palette variations it may get.
 */
namespace Emberway;

public class GhoulArgs
{
    public Curve? wanderCurve;
    public Vector2 wanderOffset;
    public Vector2 wanderBox;
    public Vector2 damageOffset;
    public float attackTime = 15;
    /// <summary>
    /// Compared with the hero's run animation speed after playerRunAnimationMult is applied; only a
    /// greater value forces the view from behind.
    /// </summary>
    public float playerIsGivinerCutoff;
    public DamageData damageData = new();
    public float wanderSmoothTime = 0.5f;
    public float wanderSmoothMaxSpeed = 1;
    public float wanderTimeMin;
    public float wanderTimeMax;
    public float playerRunAnimationMult = 2;
    public float idleTimeMin;
    public float idleTimeMax;
    public float moveSpeed = 1;
    public int paletteVariationMin = 1;
    public int paletteVariationMax = 9;
}
