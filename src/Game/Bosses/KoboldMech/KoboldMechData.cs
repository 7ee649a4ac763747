namespace Emberway;

/// <summary>The parameters of the mech's punches, charge and rockets.</summary>
public sealed class KoboldMechData : BossData
{
    /// <summary>The offset from its home to the place where it fires a single rocket.</summary>
    public Vector2 homeMiddleOffset;

    /// <summary>Seconds between the moves of the triple punch, and of the dance before a single punch.</summary>
    public float multiStrikeWait = 0.15f;
    public float dancePunchWait = 0.15f;

    /// <summary>The offset from the mech to the starting point of a fired fist.</summary>
    public Vector2 fistOffset;

    /// <summary>What is spawned where the mech slams the ground.</summary>
    public Spawnables? onDoubleSlam;
    public Vector2 doubleSlamProjOffset;

    /// <summary>The duration of the charge in seconds, and the fraction of the distance by the fraction of that time.</summary>
    public float chargeTime = 3;
    public Curve? chargeCurve;

    /// <summary>The offset from the position in front of the hero to the end of the charge.</summary>
    public Vector2 chargeFinalPos;

    public override IEnumerable<string> Faults() => MustBePositive((nameof(chargeTime), chargeTime));
}
