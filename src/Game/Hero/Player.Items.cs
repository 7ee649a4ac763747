namespace Emberway;

/// <summary>The items that the hero carries in the run.</summary>
public sealed partial class Player
{
    /// <summary>More seconds than any cooldown has.</summary>
    const float AnyCooldown = 999999;

    readonly BattleItem?[] _battleItems = new BattleItem?[EquipSlot.MAX_ITEM_SLOTS];

    public BattleItem? GetBattleItem(int slotIndex) => slotIndex >= 0 && slotIndex < _battleItems.Length ? _battleItems[slotIndex] : null;

    public void SetBattleItem(int slotIndex, BattleItem? item)
    {
        _battleItems[slotIndex] = item;
        item?.SetPlayer(this);
    }

    public bool IsBattleItemInCastMode() => Array.Exists(_battleItems, item => item?.IsInCastMode() == true);

    public bool HasItemOnCooldown() => Array.Exists(_battleItems, item => item?.IsOnCooldown() == true);

    public int GetNumberOfItemsOnCooldown() => _battleItems.Count(item => item?.IsOnCooldown() == true);

    /// <summary>Returns true when an item was on cooldown.</summary>
    public bool ResetRandomItemCooldowns()
    {
        if (_battleItems.Where(item => item?.IsOnCooldown() == true).ToList().RandElement() is not { } item)
            return false;
        item.ReduceCooldown(AnyCooldown);
        item.button?.PlayButtonFlashEffect();
        return true;
    }

    /// <summary>An item without a group has its own cooldown.</summary>
    public void SetBattleItemCooldownForType(ItemSharedCooldownType group, float cooldown, ItemInst used)
    {
        foreach (var item in _battleItems)
        {
            if (item is not null && (group != ItemSharedCooldownType.None || item.ItemDef.id == used.itemDefId))
                item.SetSharedCooldownTime(group, cooldown);
        }
    }

    public void ReduceItemCooldownsByPercentOfBaseCooldown(float fraction)
    {
        foreach (var item in _battleItems)
            item?.ReduceCurrentCooldownByPercentOfBaseCooldown(fraction);
        ScreenHUD.instance.OrNone()?.PlayItemsCooldownReduceEffect();
    }

    public void ReducePotionCooldownTime(float seconds)
    {
        foreach (var item in _battleItems)
        {
            if (item?.ItemDef.subtype != ItemSubtype.Potion || !item.IsOnCooldown())
                continue;
            item.ReduceCooldown(seconds);
            item.button?.PlayCooldownReduceEffect();
        }
    }

    void TickBattleItems(float dt)
    {
        foreach (var item in _battleItems)
            item?.Tick(dt);
    }
}
