namespace Emberway;

/// <summary>How the mech strikes, charges and fires its fists.</summary>
public sealed class KoboldMechData : BossData
{
    /// <summary>From its home to where it fires a single rocket.</summary>
    public Vector2 homeMiddleOffset;

    /// <summary>Seconds between the moves of the three strikes, and of the dance before a single one.</summary>
    public float multiStrikeWait = 0.15f;
    public float dancePunchWait = 0.15f;

    /// <summary>From the mech to where a fist leaves it.</summary>
    public Vector2 fistOffset;

    /// <summary>What jumps out of the ground where it slams it.</summary>
    public Spawnables? onDoubleSlam;
    public Vector2 doubleSlamProjOffset;

    /// <summary>Seconds of the charge, and how much of the way is done by the part of them.</summary>
    public float chargeTime = 3;
    public Curve? chargeCurve;

    /// <summary>From where it would walk to reach the hero to where its charge ends.</summary>
    public Vector2 chargeFinalPos;

    public override float RoutineTime(BossDef boss, BossState state) =>
        state.name switch
        {
            "PUNCH" => dancePunchWait + ClipTime(boss, KoboldMechBoss.ATTACK),
            "MULTI_STRIKE" => 3 * (multiStrikeWait + ClipTime(boss, KoboldMechBoss.ATTACK)),
            "CHARGE" => chargeTime,
            "DOUBLE_SLAM" => ClipTime(boss, KoboldMechBoss.GROUND_SLAM),
            "ROCKET_PUNCH" => ClipTime(boss, KoboldMechBoss.SHOOT_FIST),
            "MULTI_ROCKET" => 3 * ClipTime(boss, KoboldMechBoss.SHOOT_FIST),
            _ => 0,
        };

    public override IEnumerable<string> Faults() => MustBePositive((nameof(chargeTime), chargeTime));
}
