/*
 * Decides whether an ability can be paid for and runs its cooldown. Costs are worked out from the
 * definition and the hero's current attributes each time they are asked for. StartCooldown loads
 * the unmodified cooldown, and TickCooldown then drains it faster or slower according to the
 * hero's modifiers. Both share currentCooldownTime, where 0 means ready.
 */
namespace Emberway;

/// <summary>The cost of a use, and the cooldown after it.</summary>
public partial class BattleAbility
{
    const int NoDefinition = 999999;

    /// <summary>
    /// HasEnoughAP already checks against the doubled price when the ability is on cooldown and the
    /// hero has DeepThought.
    /// </summary>
    public bool CanUse() => HasEnoughAP() && (currentCooldownTime <= 0 || player.HasAttribVal(Attrib.DeepThought));

    public bool HasEnoughAP() => player.GetCurrentAP() >= GetApCost();

    /// <summary>True when the hero may use the ability during its cooldown, at twice the cost.</summary>
    public bool IsDesperationActive() => IsOnCooldown() && player.HasAttribVal(Attrib.DeepThought);

    /// <summary>
    /// The price depends on the cooldown state, so Use reads it before StartCooldown; read
    /// afterwards, a normal use could be charged double.
    /// </summary>
    public int GetApCost() => GetModifiedApCost(player, AbilityDef, IsDesperationActive());

    public static int GetModifiedApCost(Player hero, Ability_Def? ability, bool desperate)
    {
        // Free abilities leave here, because the minimum of 1 below would otherwise give them a
        // price.
        if (ability is not { abilityCost: > 0 })
            return 0;
        // Reductions are added up and applied once, not multiplied. Elements that aren't listed
        // get the general reduction alone.
        var percent =
            hero.GetAttributeValue(Attrib.AbilityCostDecrease)
            + ability.element switch
            {
                DamageElement.Darkness => hero.GetAttributeValue(Attrib.DarkAbilityAPCostReduction),
                DamageElement.Fire => hero.GetAttributeValue(Attrib.FireAbilityAPCostReduction),
                DamageElement.Lightning => hero.GetAttributeValue(Attrib.LightningAbilityAPCostReduction),
                DamageElement.Ice => hero.GetAttributeValue(Attrib.IceAbilityAPCostReduction),
                _ => 0,
            };
        if (hero.isLowHealth)
            percent += hero.GetAttributeValue(Attrib.APCostReductionBelow20PercentHP);
        if (hero.HasStatusEffect(StatusEffectType.ManaShield))
            percent += hero.GetAttributeValue(Attrib.PreserveShieldApReductionPercent);
        // A cost of 25 with 30 percent off is 17.5, which is floored to 17, or 34 when desperate.
        // Doubling comes after rounding and the minimum, so a desperate use costs at least 2, even
        // with reductions above 100 percent.
        var cost = Math.Max(1, (int)MathF.Floor(ability.abilityCost * (1 - percent / 100)));
        return desperate ? cost * 2 : cost;
    }

    /// <summary>Percent by which the cooldown runs faster.</summary>
    public static float GetCooldownDecreaseModifiers(Player hero, Ability_Def? ability)
    {
        if (ability is null)
            return 0;
        var percent = hero.GetAttributeValue(Attrib.AbilityCooldownDecrease);
        // Exactly half of the AP doesn't qualify.
        if (hero.GetAPRatio() < 0.5f)
            percent += hero.GetAttributeValue(Attrib.AbilityCooldownDecreaseBelow50PercentAP);
        if (hero.GetHPRatio() >= 1)
            percent += hero.GetAttributeValue(Attrib.AbilityCooldownDecreaseAtFullHP);
        // Physical abilities leave here, so they don't get the bonus shared by the other elements.
        if (ability.element == DamageElement.Physical)
            return percent + hero.GetAttributeValue(Attrib.PhysicalAbilityCooldownDecrease);
        return percent
            + hero.GetAttributeValue(Attrib.ElementalAbilityCooldownDecrease)
            + ability.element switch
            {
                DamageElement.Light => hero.GetAttributeValue(Attrib.LightAbilityCooldownDecrease),
                DamageElement.Darkness => hero.GetAttributeValue(Attrib.DarkAbilityCooldownDecrease),
                DamageElement.Fire => hero.GetAttributeValue(Attrib.FireAbilityCooldownDecrease),
                DamageElement.Ice => hero.GetAttributeValue(Attrib.IceAbilityCooldownDecrease),
                DamageElement.Lightning => hero.GetAttributeValue(Attrib.LightningAbilityCooldownDecrease),
                DamageElement.Earth => hero.GetAttributeValue(Attrib.EarthAbilityCooldownDecrease),
                DamageElement.Poison => hero.GetAttributeValue(Attrib.PoisonAbilityCooldownDecrease),
                _ => 0,
            };
    }

    /// <summary>
    /// A multiplier for elapsed time: 25 percent gives 1.25, so a cooldown of 10 seconds is over
    /// after 8. It is evaluated again on each tick, so a change in HP or AP alters the speed
    /// midway.
    /// </summary>
    public float GetCooldownMod() => 1 + GetCooldownDecreaseModifiers(player, AbilityDef) / 100;

    /// <summary>The cooldown in seconds after all modifiers.</summary>
    public static int GetModifiedCooldownTime(Player hero, Ability_Def? ability) =>
        Math.Max(0, (int)MathF.Round((ability?.cooldown ?? NoDefinition) / (1 + GetCooldownDecreaseModifiers(hero, ability) / 100)));

    /// <summary>The remaining part of the cooldown, from 1 to 0.</summary>
    public float CooldownPercent() => AbilityDef is { cooldown: > 0 and var whole } ? currentCooldownTime / whole : 0;

    public bool IsOnCooldown() => currentCooldownTime > 0;

    /// <summary>
    /// Modifiers must not be applied here, since TickCooldown already applies them as speed.
    /// Without a definition the cooldown is practically endless.
    /// </summary>
    public void StartCooldown() => currentCooldownTime = ScreenDebug.cooldownsOff ? 0 : AbilityDef?.cooldown ?? float.MaxValue;

    /// <summary>
    /// Update calls this while the ability isn't active, so the cooldown stands still until
    /// AbilityDone.
    /// </summary>
    public void TickCooldown(float deltaTime)
    {
        if (Game.DecrementTimer(ref currentCooldownTime, GetCooldownMod() * deltaTime))
            button?.PlayButtonFlashEffect();
    }

    /// <summary>
    /// Stops at 0 and, unlike FinishCooldown, doesn't flash the button.
    /// </summary>
    public void ReduceCooldown(float seconds) => currentCooldownTime = MathF.Max(currentCooldownTime - seconds, 0);

    public void ZeroOutCooldown() => currentCooldownTime = 0;

    /// <summary>Ends the cooldown and shows it on the button.</summary>
    public void FinishCooldown()
    {
        ZeroOutCooldown();
        button?.PlayButtonFlashEffect();
    }
}
