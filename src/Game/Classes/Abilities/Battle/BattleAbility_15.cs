/*
 * Throws one snowball and is done at once; ThrownAbility calls OnImpact when it lands. Frost and
 * damage are separate: the frost roll belongs to the monster the ball collides with, while the
 * burst damages all monsters in the radius without chilling them.
 */
namespace Emberway;

/// <summary>Snowball: a quick throw with ice damage.</summary>
public sealed class BattleAbility_15 : ThrownAbility
{
    const float Knockback = 0.1f;

    float frostChance;

    public override void Use(bool freeCast)
    {
        base.Use(freeCast);
        // Set before the throw, because OnImpact builds its damage from it.
        damageAmount = GetDamageAmount(player.GetATK(), Attrib.Enchant_SnowBallScaling);
        frostChance = (GetValue(2) + player.GetAttributeValue(Attrib.Enchant_SnowballFrostChance)) * 100;
        Audio.PlaySound(SoundFXType.AbilitySnowball);
        Throw(ProjectileType.Snowball)?.onMonsterCollision = (monster, _) =>
        {
            if (monster.IsAlive() && Utils.Random.PassesRandomRoll(frostChance))
                monster.AddStatusEffect(new StatusEffect(StatusEffectType.Frost, player, StatusEffectLevel));
        };
        AbilityDone();
    }

    protected override void OnImpact(Vector2 position)
    {
        var center = position + Config.snowballExplosionOffset;
        Game.CreateGenEffect(center, GenEffectType.SnowballExplosion);
        Audio.PlaySequence(SoundSequenceType.AbilitySnowballHit);
        // The blow's element is Physical; the cold lies in the frost roll.
        Game.DamageMonstersInRadius(center, CreateDamage(damageAmount, DamageElement.Physical, Config.snowballExplosionRadius, Knockback));
    }
}
