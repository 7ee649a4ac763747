namespace Emberway;

/// <summary>Lightning: the player points, and it strikes there at once. The pose comes with it.</summary>
public sealed class BattleAbility_26 : SpellAbility
{
    protected override PlayerAnimations Pose => PlayerAnimations.mage_ability_lightning;

    protected override CastingType Casting => CastingType.Lightning;

    public override bool IsTargetable() => true;

    /// <summary>The points may have gone while the player was looking for a place.</summary>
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
