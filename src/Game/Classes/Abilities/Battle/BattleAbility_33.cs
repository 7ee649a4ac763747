/*
 * Prepares the damage in Use and hands the hit to the ability collider, which calls back with the
 * monster to hurt.
 */
namespace Emberway;

/// <summary>Gut Shot: one hard thrust.</summary>
public sealed class BattleAbility_33 : StanceAbility
{
    DamageData gutShotDamage = null!;

    public override void Use(bool freeCast)
    {
        base.Use(freeCast);
        gutShotDamage = new DamageData
        {
            attackType = AttackType.Melee,
            damageElement = DamageElement.Physical,
            amount = GetValue(0),
            source = player,
        };
        player.PlayAnimation(nameof(PlayerAnimations.gut_shot));
        Audio.PlaySound(SoundFXType.AbilityRogueGutShot);
        // Each hit gets its own clone, so changes made to one blow do not reach the next.
        player.SetAbilityColliderInfo(PlayerAnimations.gut_shot, monster => monster.TakeDamage(gutShotDamage.Clone(), null));
        Show(EffectType.gut_shot, EffectOverlayType.Bg);
    }
}
