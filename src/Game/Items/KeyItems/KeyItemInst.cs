using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>A key item that the player owns. There is only one of each, and it can't be lost.</summary>
public sealed class KeyItemInst : IInventoryItem, ILootDrop
{
    public int keyItemId;

    /// <summary>1 while the item is switched on; only some can be switched.</summary>
    public int status;

    public bool isNew;

    [JsonIgnore]
    public bool inMerchantShop;

    KeyItemDef? _keyItemDef;

    public KeyItemDef? Def => _keyItemDef ??= DefManager.GetKeyItemDef(keyItemId);

    public void Initialize() { }

    public string GetIconSpriteName() => Def?.Icon ?? "";

    public string GetItemName() => Def?.Name ?? "";

    /// <summary>Key items are always active.</summary>
    public bool IsEquipped(CharacterClassInst character) => true;

    public int GetOwnedCount() => PlayerManager.keyItems.HasKeyItem(keyItemId) ? 1 : 0;

    public bool CanEquip(CharacterClassInst character, out string equipRuleViolationText)
    {
        equipRuleViolationText = "";
        return !PlayerManager.keyItems.HasKeyItem(keyItemId);
    }

    public EquipSlotType GetEquipSlotType() => EquipSlotType.None;

    public long GetEquipInstanceId() => keyItemId;

    public MerchantItemType GetMerchantType() => MerchantItemType.KeyItem;

    public int GetMerchantBuyCost() => Def?.cost ?? 0;

    public bool CostsGemsForMerchant() => Def?.costsGems ?? false;

    public int GetMerchantSellCost() => MerchantPrices.SellCost(GetMerchantBuyCost());

    public void SetFromMerchantShop() => inMerchantShop = true;

    public bool InMerchantShop() => inMerchantShop;

    public void SetUIInfoDetails(UIDetailsRefs refs, CharacterClassInst classInst)
    {
        refs.ClearAllUIElements();
        UIDetailsRefs.Write(refs.nameLabel, GetItemName());
        refs.nameOrvLabel?.SetColorAndStroke(UILabelColorType.White, UILabelStrokeType.Black);
        refs.Picture(Game.Def.miscAtlas, GetIconSpriteName(), Game.PLAIN_FRAME);
        UIDetailsRefs.Write(refs.descLineOne, Game.TEXT("ui_common_keyitem"));
        UIDetailsRefs.Write(refs.descLineTwo, Def?.Desc ?? "");
    }

    public LootDropType GetLootDropType() => LootDropType.KeyItem;

    public string GetLootDropName() => GetItemName();

    public UILabelColorType GetLootDropNameColorType() => UILabelColorType.RarityBasic;

    public UILabelStrokeType GetLootDropNameStrokeType() => UILabelStrokeType.RarityBasic;

    public string GetLootDropIconSpriteName() => "icon_loot_key_item";

    public Rarity GetLootDropRarity() => Rarity.None;

    public SpriteSet? GetLootDropBigIconAtlas() => Game.Def.miscAtlas;

    public string GetLootDropBigIconSpriteName() => GetIconSpriteName();
}
