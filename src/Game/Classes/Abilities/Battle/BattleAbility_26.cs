namespace Emberway;

/// <summary>Lightning: the player points, and it strikes there at once. The pose comes with it.</summary>
public sealed class BattleAbility_26 : SpellAbility
{
    protected override PlayerAnimations Pose => PlayerAnimations.mage_ability_lightning;

    protected override CastingType Casting => CastingType.Lightning;

    public override bool IsTargetable() => true;

    public override void UseTargetted(Vector3 worldPosition)
    {
        Use(false);
        ExitCastMode();
        Game.SpawnLightningBolt(player, BattleEffectLevel, worldPosition.Vec2());
    }
}
