namespace Emberway;

/// <summary>What the hero has picked up, as far as buttons and counters show it.</summary>
public static partial class HudCalls
{
    public static event Action? LootCounterChanged;
    public static event Action? HealthPotionPickedUp;
    public static event Action? ToolChanged;
    public static event Action<ItemInst>? ItemChanged;

    /// <summary>Another item lies in the slot.</summary>
    public static event Action<int>? ItemSlotChanged;

    /// <summary>The elements that shall be seen, a bit each.</summary>
    public static event Action<int>? ElementsWanted;

    public static void RefreshLootCounter() => LootCounterChanged?.Invoke();

    public static void PickUpHealthPotion() => HealthPotionPickedUp?.Invoke();

    public static void InitToolButton() => ToolChanged?.Invoke();

    public static void UpdateItemButton(ItemInst item) => ItemChanged?.Invoke(item);

    public static void ResetItemButton(int slotIndex) => ItemSlotChanged?.Invoke(slotIndex);

    public static void ShowElementBits(int elements) => ElementsWanted?.Invoke(elements);

    static void ResetLoot()
    {
        LootCounterChanged = HealthPotionPickedUp = ToolChanged = null;
        ItemChanged = null;
        ItemSlotChanged = ElementsWanted = null;
    }
}
