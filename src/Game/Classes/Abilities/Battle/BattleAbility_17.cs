/*
 * Feeds RollerAbility with the size, place and effects of a ball whose addedRadius increases in
 * Grow. Radius and Ahead both depend on that field, so the ball reaches wider and sits further
 * ahead as it grows.
 */
namespace Emberway;

/// <summary>Snow Roller: a snowball that grows while it rolls.</summary>
public sealed class BattleAbility_17 : RollerAbility
{
    const float startingRadius = 1;

    float addedRadius;

    protected override GenEffectType RollingEffect => GenEffectType.SnowRollerBall;

    protected override GenEffectType BurstEffect => GenEffectType.SnowRollerExplode;

    protected override float Ahead => Config.snowRollEffectYOffset + addedRadius;

    protected override float Radius => startingRadius + addedRadius;

    protected override float StrikeHeight => Config.snowRollRadiusYOffset;

    protected override StatusEffectType Weakness => StatusEffectType.Frost;

    protected override Attrib WeaknessBonus => Attrib.Enchant_SnowRollerBonusFrostDamage;

    public override void Use(bool freeCast)
    {
        base.Use(freeCast);
        // Must come before Roll, or the new ball would start at the size the last one reached.
        addedRadius = 0;
        var amount = GetDamageAmount(player.GetMATK(), Attrib.Enchant_SnowRollerScaling, GetCount(1));
        Roll(
            amount,
            DamageElement.Physical,
            Config.snowRollKnockback,
            player.GetAttributeValue(Attrib.Enchant_SnowRollerSpeedBoost),
            Config.snowRollAcceleration
        );
        Audio.PlaySound(SoundFXType.AbilitySnowRoller);
        Audio.PlaySound(SoundFXType.BattleSuperActivated);
    }

    protected override void Grow(GenEffect shown, float deltaTime)
    {
        // The scale uses the radius from before this step's growth. The same maximum caps two
        // different things: with 3, the scale stops when addedRadius is 1, but addedRadius goes on
        // to 3, which makes Radius 4.
        var scale = MathF.Min(Config.snowRollRadiusMax, 2 * addedRadius + 1) * Config.snowRollEffectScaleMul;
        shown.Transform.LocalScale = new Vector3(scale, scale, 1);
        addedRadius = MathF.Min(Config.snowRollRadiusMax, addedRadius + Config.snowRollRadiusGrowth * deltaTime);
    }

    protected override void RaiseDust(Vector2 place) => Game.CreateLargeDustParticles(2, place, place.AddY(-1));
}
