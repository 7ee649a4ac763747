/*
 * Runs a use from sound to effect: UseItem plays the sounds, may remove a negative status, pays
 * through Spend and then calls the subclass's Apply. Spend counts the use, takes the item unless
 * IsKept spares it, and starts the shared cooldown. Nothing here asks whether the item is ready or
 * in stock; CanUse answers that for the caller.
 */
namespace Emberway;

/// <summary>The steps that every use takes before the item does what it does.</summary>
public abstract partial class BattleItem
{
    const int Poor = 1000;
    const float ExtraThrowDelay = 0.2f;

    /// <param name="freeUse">It is neither counted nor spent, and nothing rests for it.</param>
    public void UseItem(bool freeUse)
    {
        Audio.PlaySounds(ItemDef.useSounds);
        Audio.PlaySequence(ItemDef.soundSequence);
        if (IsHealthPotion && Rolls(Attrib.RmNegStatEffectOnHPPotUsePerc))
            _player.RemoveRandomNegativeStatusEffect();
        // Paying comes before the effect: Count and IsKept look at health and QuenchThirst, which
        // a potion's Apply may change.
        if (!freeUse)
            Spend();
        Apply();
    }

    /// <summary>What it does.</summary>
    protected abstract void Apply();

    bool IsHealthPotion => ItemDef.sharedCooldownType == ItemSharedCooldownType.HPPotion;

    /// <summary>
    /// The cast drops the fraction, so 12.9 rolls as 12 and anything below 1 as 0.
    /// </summary>
    bool Rolls(Attrib chance) => Utils.Random.PassesRandomRoll((int)_player.GetAttributeValue(chance));

    void Spend()
    {
        // Statistics and achievements belong to the local player, so uses by other Player objects
        // aren't counted.
        if (_player == Game.player)
            Count();
        if (!IsKept())
        {
            // Both the owned and the equipped number fall; GetItemCount reads the second.
            _itemInst.count--;
            _itemInst.equippedCount--;
        }
        // The cooldown starts even when the item was kept.
        _player.SetBattleItemCooldownForType(ItemDef.sharedCooldownType, ItemDef.cooldownSeconds, _itemInst);
        _player.FlashForItemOrAbilityUse();
        // The extra throw is a free use and skips Spend, so it can't set off another.
        if (ItemDef.subtype == ItemSubtype.Throw && Rolls(Attrib.ThrowAdditionalItemChance))
            Game.DelayedInRun(() => UseItem(true), ExtraThrowDelay);
    }

    void Count()
    {
        if (PlayerManager.Gold < Poor)
            PlayerStatManager.IncrementStat(PlayerStat.UseBattleItemsWithLessThan1000Gold, 1);
        if (_player.isLowHealth)
            PlayerStatManager.IncrementStat(PlayerStat.UseBattleItemsAtLowHp, 1);
        if (IsHealthPotion && _player.isFullHealth)
            PlayerStatManager.IncrementStat(PlayerStat.UseHpPotionWhileAtFullHealth, 1);
        PlayerStatManager.IncrementStat(PlayerStat.UseBattleItems, 1);
        PlayerManager.playerAchievements.ModProgress(Achieve.Resourceful, 1);
        PlayerManager.IncreaseUsageCount(UsageType.Items, ItemDef.id, 1);
    }

    /// <summary>Luck, poverty or thirst may leave it in his bag.</summary>
    bool IsKept()
    {
        // The chances are added for a single roll: 10 and 15 give 25 while gold is below 1000,
        // otherwise 10. The thirst roll is made only if this one fails.
        var chance = _player.GetAttributeValue(Attrib.DontConsumeBattleItemOnUseChance);
        if (PlayerManager.Gold < Poor)
            chance += _player.GetAttributeValue(Attrib.PPFrequentItemerFreeItemChance);
        return Utils.Random.PassesRandomRoll((int)chance)
            || IsHealthPotion && _player.HasStatusEffect(StatusEffectType.QuenchThirst) && Rolls(Attrib.QuenchThirstDontConsumeHPPotionChance);
    }
}
