namespace Emberway;

/// <summary>The parameters of the queen's ground slams and leaps.</summary>
public sealed class GoblinQueenData : BossData
{
    /// <summary>The offset from the position in front of the hero to the queen's landing place.</summary>
    public Vector2 buttSlamOffset;

    /// <summary>Seconds of rest after a slam, and seconds of laughing before that when it has stunned the hero for the first time.</summary>
    public float buttSlamDelay = 0.25f;
    public float buttSlamFirstStunDelay = 0.5f;

    /// <summary>Seconds in the air, of crouching before the leap, and of resting after it.</summary>
    public float targetedButtSlamDuration = 1;
    public float targetedButtSlamDelay = 0.3f;
    public float targetedButtSlamIdle = 0.2f;

    /// <summary>The fraction of the distance, and the height, by the fraction of the flight time.</summary>
    public Curve? gotoCryPosCurve;
    public Curve? cryScaleCurve;

    /// <summary>How much larger the queen appears at the highest point, and how much smaller her shadow.</summary>
    public float maxAirScale = 1.2f;
    public Vector2 shadowOffset;

    /// <summary>Seconds of rest after a throw.</summary>
    public float goblinTossWaitTime = 0.15f;

    public override IEnumerable<string> Faults() =>
        [.. MustBePositive((nameof(targetedButtSlamDuration), targetedButtSlamDuration)), .. MustEndAtZero(nameof(cryScaleCurve), cryScaleCurve)];
}
