namespace Emberway;

/// <summary>An owned lure: the stack of items in the bag, with its lure definition.</summary>
public sealed class LureInstance(ItemInst itemInst, LureDef lureDef)
{
    public readonly ItemInst itemInst = itemInst;
    public readonly LureDef lureDef = lureDef;
    public readonly int defId = lureDef.id;

    /// <summary>True when some of these lures were lost since the last report.</summary>
    public bool dirty => FishingManager.anglerData.lostLures.Contains(this);

    public int lureCount
    {
        get => itemInst.count;
        set => itemInst.count = value;
    }

    public bool isNew
    {
        get => itemInst.isNew;
        set => itemInst.isNew = value;
    }

    public bool IsEquipped => defId == FishingManager.anglerData.equippedLureId;

    public bool IsEquipable() => lureCount >= 1 && lureDef.IsEquipable();

    public string CountString() => lureCount >= 2 ? $"x{lureCount}" : lureCount.ToString();
}
