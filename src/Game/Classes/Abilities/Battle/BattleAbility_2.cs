/*
 * Throws a bomb and ends at once; on impact it shows a cloud, deals Poison damage in a radius and
 * rolls for poisoning. The cloud is only a visual: monsters are checked once, at the impact.
 */
namespace Emberway;

/// <summary>Poison Bomb: a cloud that may poison enemies inside it.</summary>
public sealed class BattleAbility_2 : ThrownAbility
{
    const int Puffs = 15;
    const float PuffSpread = 0.75f;
    const float BurstHeight = 0.5f;

    float poisonChance;

    public override void Use(bool freeCast)
    {
        base.Use(freeCast);
        damageAmount = GetDamageAmount(player.GetATK(), Attrib.Enchant_PoisonBombScaling);
        poisonChance = (GetValue(2) + player.GetAttributeValue(Attrib.Ability_PBombPoisonChance)) * 100;
        Throw(ProjectileType.BomboldBomb);
        Audio.PlaySound(SoundFXType.AbilityRoguePoisonBomb);
        AbilityDone();
    }

    protected override void OnImpact(Vector2 position)
    {
        var radius = GetValue(1);
        var center = position.AddY(BurstHeight);
        for (var i = 0; i < Puffs; i++)
            Game.CreateGenEffect(center + Rng.InsideUnitCircle * (radius * PuffSpread), GenEffectType.PoisonBombExplosion);
        Game.DamageMonstersInRadius(center, CreateBurst(DamageElement.Poison, radius), monster =>
        {
            // Rolled after the damage, so monsters killed by the burst are skipped.
            if (monster.IsAlive() && Utils.Random.PassesRandomRoll(poisonChance))
                monster.AddStatusEffect(new StatusEffect(StatusEffectType.Poison, player, player.GetModifiedPoisonValue(StatusEffectLevel)));
        });
    }
}
