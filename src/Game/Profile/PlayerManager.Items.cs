namespace Emberway;

public static partial class PlayerManager
{
    static Dictionary<int, ItemInst> _itemInstances = [];
    static List<ItemInst> disabledItems = [];

    static void SetItems(ItemInst[] saved)
    {
        _itemInstances = [];
        disabledItems = [.. saved.Where(item => DefManager.IsItemDisabled(item.itemDefId))];
        foreach (var item in saved.Except(disabledItems))
        {
            item.Initialize();
            AddItems(item, false, false, false);
        }
    }

    /// <summary>Adds to the player's stack, as far as it may grow. Gives the item slot it went into, or -1.</summary>
    public static int AddItems(ItemInst itemIn, bool setNewFlag, bool tryToEquip, bool refreshEquipCount)
    {
        SaveSoon();
        if (_itemInstances.TryGetValue(itemIn.itemDefId, out var entry))
        {
            entry.count = Math.Min(Add(entry.count, itemIn.count), Math.Max(entry.count, entry.Def?.maxQuantity ?? int.MaxValue));
        }
        else
        {
            entry = itemIn;
            entry.isNew |= setNewFlag;
            _itemInstances.Add(entry.itemDefId, entry);
        }
        var slot = tryToEquip ? TryEquipItem(entry) : -1;
        if (slot >= 0)
            HandToHero(slot);
        if (refreshEquipCount)
            entry.RefreshEquipCount(CurrentClassInst);
        return slot;
    }

    /// <summary>An item went into a slot by itself: in a run he can use it at once.</summary>
    static void HandToHero(int slot)
    {
        if (Game.focus != GameFocus.AdventureMode)
            return;
        CreateBattleItem(slot);
        ScreenHUD.instance.OrNone()?.ResetItemButton(slot);
    }

    public static ItemInst? GetItemInstance(int itemDefId) => _itemInstances.GetValueOrDefault(itemDefId);

    public static bool HasItemCount(int itemDefId, int count) => GetItemInstance(itemDefId) is { } item && item.count >= count;

    public static List<ItemInst> GetAllItemInstances() => [.. _itemInstances.Values];

    public static int TryEquipItem(ItemInst item) =>
        CurrentClassInst is { } current && item.CanEquip(current, out _) ? current.TryEquip(EquipSlotType.Item, item.itemDefId) : -1;

    public static void UseConsumable(ItemInst item)
    {
        if (item.Def?.type != ItemType.Consumable)
            return;
        item.count--;
        if (item.count <= 0)
            _itemInstances.Remove(item.itemDefId);
    }

    public static void DeleteItem(ItemInst item)
    {
        _itemInstances.Remove(item.itemDefId);
        foreach (var inst in _classInstances.Values)
            inst.UnequipItem(item);
    }

    public static void SetItemCountFromSoldInstance(ItemInst item)
    {
        if (GetItemInstance(item.itemDefId) is not { } entry)
            return;
        if (item.count < 1)
            DeleteItem(entry);
        else
            entry.count = item.count;
    }

    public static bool IsItemCurrentlyEquipped(ItemInst item) => _classInstances.Values.Any(inst => inst.IsItemCurrentlyEquipped(item));

    public static bool IsItemCurrentlyEquippedInSlotIndex(int index) => CurrentClassInst?.IsItemCurrentlyEquippedInSlotIndex(index) ?? false;

    public static bool HasRequiredClassItem(int requiredKeyItemDefId) => requiredKeyItemDefId < 0 || keyItems.HasKeyItem(requiredKeyItemDefId);
}
