/*
 * Shocks monsters around the hero for as long as the armor's status effect lasts. Use computes the
 * damage once and adds the status effects; Tick calls Shock at each interval and ends the ability
 * when the status is gone. The status effect, not a timer here, decides the duration.
 */
namespace Emberway;

/// <summary>Lightning Armor: while it lasts, enemies near the hero get a shock at regular intervals.</summary>
public sealed class BattleAbility_7 : BattleAbility
{
    /// <summary>The number of shocks that share a bonus for the whole ability.</summary>
    const int UsualShocks = 10;

    DamageData damage = null!;
    float shockRate;
    float curShockTime;

    public BattleAbility_7() => canUseWeaponDuring = true;

    public override void Use(bool freeCast)
    {
        base.Use(freeCast);
        shockRate = GetValue(1);
        // Zero makes the first shock come on the first tick that is not held up.
        curShockTime = 0;
        damage = CreateDamage(GetDamageAmount(player.GetMATK(), Attrib.Enchant_LightningArmorScaling, UsualShocks), DamageElement.Lightning, GetValue(2));
        player.AddStatusEffect(new StatusEffect(StatusEffectType.LightningArmor, player, StatusEffectLevel));
        if (player.HasAttribVal(Attrib.Enchant_EnchantDefenses))
            player.AddStatusEffect(new StatusEffect(StatusEffectType.EnchantDefences, player, StatusEffectLevel));
        // The fraction is cut off first, so a value below 1 adds no effect, and 2.7 adds level 2.
        if ((int)player.GetAttributeValue(Attrib.Enchant_EnhanceLightning) is > 0 and var level)
            player.AddStatusEffect(new StatusEffect(StatusEffectType.EnhanceLightning, player, level));
        Audio.PlaySound(SoundFXType.AbilityAdventurerEnchant);
    }

    public override void Tick(float deltaTime)
    {
        // In a cut scene the armor's status effect stands still, too.
        if (!Game.player.IsAlive() || Game.state == GameState.Cutscene)
            return;
        if (curShockTime <= 0)
        {
            Shock();
            // The interval starts afresh, without the time by which the last one was overrun, so a
            // long tick gives one shock and not several.
            curShockTime = shockRate;
        }
        curShockTime -= deltaTime;
        // Checked after the shock, so even a status that has just ended leaves that tick's shock
        // in place.
        if (!player.HasStatusEffect(StatusEffectType.LightningArmor))
            AbilityDone();
    }

    void Shock()
    {
        var config = Game.Def.abilityAdjustments;
        // A time of zero turns the colour flash off, while the spark, the sound and the damage
        // remain.
        if (config.lightingArmorPaletteAnimTime > 0)
            Game.player.PlayFullPaletteAnim(Game.Def.animPaletteDefs.shockAnim, config.lightingArmorPaletteAnimTime);
        // The spark is tied to the hero's transform, and random flips keep repeated shocks from
        // looking alike.
        Game.CreateGenEffect(player.CenterPos, GenEffectType.StaticShock, flipOnX: Utils.Random.Bool(), flipOnY: Utils.Random.Bool())
            .SetParentAndOffset(player.Transform, new Vector3(player.CenterPos, 0));
        Audio.PlaySound(SoundFXType.BattleEffectShock);
        Game.DamageMonstersInRadius(player.CenterPos + config.lightingArmorShockOffset, damage, monster =>
            Game.CreateGenEffect(monster.BodyPos.Vec2(), GenEffectType.Shock)
        );
    }
}
