namespace Emberway;

/// <summary>A lure is an item that fish take an interest in.</summary>
public partial class LureDef
{
    ItemDef? _itemDef;

    public ItemDef? ItemDef => _itemDef ??= DefManager.GetItemDef(itemDefId);

    public string IconName() => ItemDef?.IconSpriteName ?? "";

    public string Name() => ItemDef?.LocalizedName ?? "";

    public string Description() => ItemDef?.LocalizedDescription ?? "";

    public bool IsEquipable() => FishingManager.anglerData.FishScore() >= requiredFishScore && PlayerManager.keyItems.HasKeyItem(requiredKeyItem);
}
