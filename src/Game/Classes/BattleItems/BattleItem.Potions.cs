/*
 * Scales the amounts of health and ability potions and elixirs by the hero's bonuses before
 * handing them to the player. Percentages are added up first and applied once: 20 for potions in
 * general and 10 for health potions turn 100 health into 130.
 */
namespace Emberway;

/// <summary>Potions give what their definition says, and what the hero gets out of them besides.</summary>
public abstract partial class BattleItem
{
    protected void HealPlayerFromPotion(float health)
    {
        var percent = PotionBonus(ItemSharedCooldownType.HPPotion, Attrib.IncreaseHPPotionValue);
        // The status is used up by this one potion, full health or not.
        if (_player.HasStatusEffect(StatusEffectType.QuenchThirst))
        {
            percent += _player.GetAttributeValue(Attrib.HPPotionIncreasePercent);
            _player.RemoveStatusEffectType(StatusEffectType.QuenchThirst);
        }
        // Checked before the healing, so a potion that merely fills him up gives no Overheal.
        if (_player.isFullHealth && _player.HasAttribVal(Attrib.PPOverHealHealthIncrease))
            _player.AddStatusEffect(new StatusEffect(StatusEffectType.Overheal, this, 1));
        _player.HealHP(health * (1 + percent / 100), true);
    }

    protected void GiveAPToPlayerFromPotion(float points) =>
        _player.ModifyAP(points * (1 + PotionBonus(ItemSharedCooldownType.APPotion, Attrib.IncreaseAPPotionValue) / 100), true, false, true);

    protected void RestoreHPAPFromElixir(float health, float points)
    {
        // No group is passed, so an elixir gets only the general potion bonus, and that only if
        // its subtype is Potion.
        var factor = 1 + PotionBonus(ItemSharedCooldownType.None, Attrib.None) / 100;
        _player.ElixirModifyHPAP(health * factor, points * factor, true);
    }

    /// <summary>Percent.</summary>
    float PotionBonus(ItemSharedCooldownType group, Attrib ofGroup) =>
        (ItemDef.subtype == ItemSubtype.Potion ? _player.GetAttributeValue(Attrib.IncreasePotionValue) : 0)
        + (group != ItemSharedCooldownType.None && ItemDef.sharedCooldownType == group ? _player.GetAttributeValue(ofGroup) : 0);
}
