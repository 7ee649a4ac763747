namespace Emberway;

/// <summary>The items that he has taken into the run.</summary>
public sealed partial class Player
{
    readonly BattleItem?[] _battleItems = new BattleItem?[EquipSlot.MAX_ITEM_SLOTS];

    public BattleItem? GetBattleItem(int slotIndex) => slotIndex >= 0 && slotIndex < _battleItems.Length ? _battleItems[slotIndex] : null;

    public void SetBattleItem(int slotIndex, BattleItem? item)
    {
        _battleItems[slotIndex] = item;
        item?.SetPlayer(this);
    }

    void IProfileHero.SetBattleItem(int slotIndex, ItemInst? item) => SetBattleItem(slotIndex, BattleItem.Create(item));

    public bool IsBattleItemInCastMode() => Array.Exists(_battleItems, item => item?.IsInCastMode() == true);

    public bool HasItemOnCooldown() => Array.Exists(_battleItems, item => item?.IsOnCooldown() == true);

    public int GetNumberOfItemsOnCooldown() => _battleItems.Count(item => item?.IsOnCooldown() == true);

    /// <summary>True when there was one to make ready.</summary>
    public bool ResetRandomItemCooldowns()
    {
        if (_battleItems.Where(item => item?.IsOnCooldown() == true).ToList().RandElement() is not { } item)
            return false;
        item.ReduceCooldown(AnyCooldown);
        return true;
    }

    /// <summary>An item of no group cools down alone.</summary>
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
    }

    public void ReducePotionCooldownTime(float seconds)
    {
        foreach (var item in _battleItems)
        {
            if (item?.ItemDef.subtype == ItemSubtype.Potion)
                item.ReduceCooldown(seconds);
        }
    }

    void TickBattleItems(float dt)
    {
        foreach (var item in _battleItems)
            item?.Tick(dt);
    }
}
