/*
 * Deals one area blow in front of the hero and ends the ability in the same call; only the carried
 * cut effect lives on until its clip finishes. CutOpenWounds can turn the blow into a critical hit
 * for each monster that bleeds.
 */
namespace Emberway;

/// <summary>Slash: one wide cut before the hero.</summary>
public sealed class BattleAbility_6 : BattleAbility
{
    /// <summary>The number of this ability's clip among the slash effects.</summary>
    const int WideCut = 1;

    public override void Use(bool freeCast)
    {
        base.Use(freeCast);
        var config = Game.Def.abilityAdjustments;
        var damage = CreateDamage(GetDamageAmount(player.GetATK(), Attrib.Enchant_SlashScaling), DamageElement.Weapon, GetValue(1), config.slash_knockbackY);
        var point = player.CenterPos + config.slashSpawnOffset;
        var cut = player.Carry(GenEffectType.NagaFangChargeAttack, point);
        cut.AddRandomClips();
        cut.PlayClipIndex(WideCut, onAnimationFinished: cut.Kill);
        Game.DamageMonstersInRadius(point, damage, finalDamageDealt: CutOpenWounds);
        player.PlayAnimation(Player.ANIM_ATTACK);
        // A time of zero turns the colour flash off.
        if (config.slashPaletteAnimTime > 0)
            Game.player.PlayFullPaletteAnim(Game.Def.animPaletteDefs.blueAnim, config.slashPaletteAnimTime);
        Audio.PlaySound(SoundFXType.AbilitySlash);
        AbilityDone();
    }

    void CutOpenWounds(Monster monster, DamageData blow)
    {
        // Only a bleeding monster gets a roll; a value of 0.2 means 20 percent.
        if (!monster.HasStatusEffect(StatusEffectType.Bleed) || !Utils.Random.PassesRandomRoll(GetValue(2) * 100))
            return;
        // Raises the amount in place, so the flag below must be set with it to mark the blow as
        // critical.
        player.ApplyCritDamageAmount(blow.damageElement, ref blow.amount);
        blow.isCriticalHit = true;
    }
}
