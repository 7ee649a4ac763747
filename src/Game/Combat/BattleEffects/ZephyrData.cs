/*
 * Holds tuning values: damage, curves and ranges of a flight, and how many are spawned at what
 * interval.
 */
namespace Emberway;

public class ZephyrData
{
    public DamageData damageData = new();
    /// <summary>
    /// Null until the data supplies a curve.
    /// </summary>
    public Curve? flightHeightCurve;
    public Curve? flightMoveCurve;
    public float flightTimeMin;
    public float flightTimeMax;
    public float flightHeightMin;
    public float flightHeightMax;
    public Vector2 damageOffset;
    public int spawnCountBase = 1;
    public float spawnCountGrowth = 0.03f;
    public float spawnDelay = 0.1f;
    public Vector2 spawnPosOffset;
    public bool useTargetDistance;
}
