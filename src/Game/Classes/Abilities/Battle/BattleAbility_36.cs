/*
 * Builds a stronger weapon blow in Use, then lets the ability collider call Pierce for the monster
 * it meets.
 */
namespace Emberway;

/// <summary>Pierce Strike: a thrust that ignores armour and damages it.</summary>
public sealed class BattleAbility_36 : StanceAbility
{
    DamageData pierceStrikeDamage = null!;

    public override void Use(bool freeCast)
    {
        base.Use(freeCast);
        // The value is a percentage on top of the weapon's damage: 50 gives 1.5 times the amount.
        pierceStrikeDamage = new DamageData
        {
            attackType = AttackType.Melee,
            damageElement = DamageElement.Physical,
            amount = Player.GetDamage(player.attributes, player.WeaponInst, player) * (1 + GetValue(0) / 100),
            source = player,
            ignoresDefense = true,
        };
        player.PlayAnimation(nameof(PlayerAnimations.pierce_strike));
        Audio.PlaySound(SoundFXType.AbilityRoguePierceStrike);
        player.SetAbilityColliderInfo(PlayerAnimations.pierce_strike, Pierce);
        Show(EffectType.pierce_strike_character, EffectOverlayType.Bg);
    }

    bool Pierce(Monster monster)
    {
        Game.CreateGenEffect(monster.HeadPos.Vec2(), GenEffectType.PierceStrikeShield);
        // The armour damage is applied before the blow, and does not depend on whether the blow
        // succeeds.
        monster.AddStatusEffect(new StatusEffect(StatusEffectType.Dismantle, player, StatusEffectLevel));
        return monster.TakeDamage(pierceStrikeDamage.Clone(), null);
    }
}
