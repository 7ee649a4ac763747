namespace Emberway;

/// <summary>Lightning: strikes at once where the player taps. The casting pose follows.</summary>
public sealed class BattleAbility_26 : SpellAbility
{
    protected override PlayerAnimations Pose => PlayerAnimations.mage_ability_lightning;

    protected override CastingType Casting => CastingType.Lightning;

    public override bool IsTargetable() => true;

    /// <summary>The ability points may have been spent while the player was choosing a target.</summary>
    public override void UseTargetted(Vector3 worldPosition)
    {
        if (!CanUse())
        {
            ExitCastMode();
            Audio.PlaySound(SoundFXType.UiClickNegative);
            return;
        }
        Use(false);
        ExitCastMode();
        Game.SpawnLightningBolt(player, BattleEffectLevel, worldPosition.Vec2());
    }
}
