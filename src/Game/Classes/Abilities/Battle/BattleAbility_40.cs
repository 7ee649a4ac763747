/*
 * Throws a bomb and ends the ability at once. The bomb does the rest through two callbacks, one
 * for the cloud where it explodes and one for the poison on each monster it damages.
 */
namespace Emberway;

/// <summary>Old Recipe: a bomb with a cloud that poisons everybody it hurts.</summary>
public sealed class BattleAbility_40 : BattleAbility
{
    const float ThrowDistance = 5;
    const int Puffs = 15;
    const float PuffSpread = 0.75f;

    /// <summary>The palette row of the cloud.</summary>
    const int Purple = 4;

    public override void Use(bool freeCast)
    {
        base.Use(freeCast);
        BattleItemBomb
            .SpawnBomb(player, BattleItemType.PoisonBomb, new Vector3(player.HeadPos, 0), ThrowDistance, PoisonBombExploded, PoisonBombDamagedMonster)
            .SetDamageAndRadiusIncrease(GetValue(0), GetValue(1));
        AbilityDone();
    }

    void PoisonBombExploded(Vector3 place)
    {
        // Puffs lie within 0.75 of the value: with 2, up to 1.5 from the centre.
        for (var i = 0; i < Puffs; i++)
            Game.CreateGenEffect(place.Vec2() + Rng.InsideUnitCircle * (GetValue(1) * PuffSpread), GenEffectType.PoisonBombExplosion, Purple);
    }

    void PoisonBombDamagedMonster(Monster monster)
    {
        // The blast may already have killed the monster, which then gets no poison.
        if (monster.IsAlive())
            monster.AddStatusEffect(new StatusEffect(StatusEffectType.Poison, player, player.GetModifiedPoisonValue(StatusEffectLevel)));
    }
}
