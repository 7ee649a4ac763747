namespace Emberway;

public class LureDef
{
    public int id;
    public int itemDefId;
    public int requiredFishScore;
    public int requiredKeyItem = 10;
    public float surfaceEffect = 1;
    public float underEffect = 1;

    // A lure: an item that attracts fish.

    ItemDef? _itemDef;

    public ItemDef? ItemDef => _itemDef ??= DefManager.GetItemDef(itemDefId);

    public string IconName() => ItemDef?.IconSpriteName ?? "";

    public string Name() => ItemDef?.LocalizedName ?? "";

    public string Description() => ItemDef?.LocalizedDescription ?? "";

    public bool IsEquipable() => FishingManager.anglerData.FishScore() >= requiredFishScore && PlayerManager.keyItems.HasKeyItem(requiredKeyItem);
}
