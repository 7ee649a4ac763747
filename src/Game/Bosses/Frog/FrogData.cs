namespace Emberway;

/// <summary>The parameters of the frog king's spitting, rolling and tongue attacks.</summary>
public sealed class FrogData : BossData
{
    public Vector2 bileSpawnOffset;

    /// <summary>How the frog's subjects appear and are thrown out; they land anywhere in the box.</summary>
    public OrvSprite.HighlightArgs vomitFlash = new();
    public Vector2 vomitSpawnOffset;
    public Vector2 vomitSpawnSize;
    public Vector2 vomitForce = new(0, -0.1f);
    public Vector2 vomitDeccel = new(0, 0.1f);
    public float vomitTime = 1;
    public int baseSpawnCount = 1;

    /// <summary>The duration of the roll in seconds, and the box in which it hits.</summary>
    public float rollTime;
    public Vector2 rollHitBoxSize;
    public Vector2 rollHitBoxOffset;
    public Curve? rollCurve;
    public float dustEmitTime;

    /// <summary>Where the frog lands after the roll, relative to one of the hero's lanes, and the duration of that flight in seconds.</summary>
    public Vector2 cryOffset;
    public float hitWallTime;

    /// <summary>How much larger the frog appears at the highest point, and the curves of its flight.</summary>
    public float maxAirScale = 2;
    public Curve? gotoCryPosCurve;
    public Curve? cryScaleCurve;

    /// <summary>The duration of the crying in seconds; never longer than the flight.</summary>
    public float cryTime = 2;

    /// <summary>The start of the long tongue, its duration in seconds, and the stretch of its middle part.</summary>
    public Vector2 tongueOffset;
    public Curve? tongueCurve;
    public float tongueTime = 0.5f;
    public float tongueScaleMin = 1;
    public float tongueScaleMax = 40;

    /// <summary>Seconds of rest after three spits.</summary>
    public float spitDelay = 1;

    public override IEnumerable<string> Faults() =>
        [
            .. MustBePositive(
                (nameof(rollTime), rollTime),
                (nameof(hitWallTime), hitWallTime),
                (nameof(tongueTime), tongueTime),
                (nameof(dustEmitTime), dustEmitTime)
            ),
            .. MustEndAtZero(nameof(cryScaleCurve), cryScaleCurve),
        ];
}
