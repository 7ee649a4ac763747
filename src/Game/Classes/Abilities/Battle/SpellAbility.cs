namespace Emberway;

/// <summary>A spell: the hero poses in front of a coloured backdrop, then the spell takes effect.</summary>
public abstract class SpellAbility : BattleAbility
{
    /// <summary>Rows of the backdrop's palette.</summary>
    protected enum CastingType
    {
        Fire = 1,
        Ice = 2,
        Lightning = 3,
        Earth = 4,
        Light = 5,
        Dark = 6,
    }

    protected abstract PlayerAnimations Pose { get; }

    protected abstract CastingType Casting { get; }

    public override void Use(bool freeCast)
    {
        base.Use(freeCast);
        PlayCastingAnimation($"{Pose}", (int)Casting);
    }

    public override void CastingEffectFinished()
    {
        base.CastingEffectFinished();
        Cast();
        AbilityDone();
    }

    protected virtual void Cast() { }
}
