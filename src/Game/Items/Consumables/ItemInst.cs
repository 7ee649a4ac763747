/*
 * Represents an owned stack and answers what the inventory, equipment, merchant and loot displays
 * ask about it. Just the def id, the count and the new flag are meant for saving; the def is
 * looked up on demand and the other fields describe the running session. Equipping is stored in
 * the character's slots by def id, not in the stack, so whether it is equipped is found by
 * searching those slots. The equipped count is a separate number that must be refreshed when the
 * count or the character changes.
 */
using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>A stack of one item that the player owns; there is at most one stack of each item.</summary>
public sealed class ItemInst : IInventoryItem, ILootDrop
{
    public int itemDefId;
    public int count;
    public bool isNew;

    /// <summary>
    /// Not serialized, so it has to be set again through RefreshEquipCount after loading.
    /// </summary>
    [JsonIgnore]
    public int equippedCount;

    /// <summary>
    /// True while a sale of this stack waits for the server; PopupItemDetails uses it to prevent a
    /// second sale.
    /// </summary>
    [JsonIgnore]
    public bool activeServerRequest;

    [JsonIgnore]
    public bool inMerchantShop;

    ItemDef? _def;

    /// <summary>
    /// Only a def that was found is kept. While there is none, each access looks it up again, and
    /// callers have to handle null.
    /// </summary>
    public ItemDef? Def => _def ??= DefManager.GetItemDef(itemDefId);

    /// <summary>
    /// The flag can only be switched on here: a stack that is already new stays new, whatever the
    /// notification check returns.
    /// </summary>
    public void Initialize() => isNew |= Game.localDataInstance.CheckForNotification(itemDefId, NotificationType.Items);

    /// <summary>The first stack of an item is stored as the player's own, so other views use a copy.</summary>
    public ItemInst CloneIt() => (ItemInst)MemberwiseClone();

    public string GetIconSpriteName() => Def?.IconSpriteName ?? "";

    public string GetItemName() => Def?.LocalizedName ?? "";

    static int OpenSlots => CharacterClassInst.GetNumberOfEquipSlots(EquipSlotType.Item);

    /// <summary>
    /// Searches just the first OpenSlots entries, so an item in a slot beyond them doesn't count as
    /// equipped. The result is -1 if there is no match, and the slot array must have at least
    /// OpenSlots entries.
    /// </summary>
    int SlotOf(CharacterClassInst character) =>
        Array.FindIndex(character.GetEquipSlotsOfType(EquipSlotType.Item), 0, OpenSlots, slot => slot.defId == itemDefId);

    public bool IsEquipped(CharacterClassInst character) => SlotOf(character) >= 0;

    public void Equip(CharacterClassInst character, EquipSlotType equipSlotType, int slotIndex)
    {
        // Refreshed first, so that the count is already right for whatever character.Equip sets
        // off.
        RefreshEquipCount(character);
        character.Equip(equipSlotType, slotIndex, itemDefId);
    }

    public void Unequip(CharacterClassInst character)
    {
        // The count drops to 0 even if the item is in none of the open slots; only the slot change
        // below depends on finding it.
        equippedCount = 0;
        if (SlotOf(character) is >= 0 and var slot)
            character.Unequip(EquipSlotType.Item, slot, updateServer: true, refreshUI: true);
    }

    public int GetOwnedCount() => count;

    public int GetEquippedCount() => equippedCount;

    /// <summary>Only battle items can be equipped, and only one potion of each type.</summary>
    public bool CanEquip(CharacterClassInst character, out string equipRuleViolationText)
    {
        equipRuleViolationText = "";
        if (Def is not { } def)
            return false;
        // The text key also marks the item as a potion: null means that the rule of one per type
        // doesn't apply.
        var potion = def.sharedCooldownType switch
        {
            ItemSharedCooldownType.HPPotion => "ui_hp_potion_name",
            ItemSharedCooldownType.APPotion => "ui_ap_potion_name",
            ItemSharedCooldownType.AltPotion => "ui_alt_potion_name",
            _ => null,
        };
        // Compares cooldown types, not ids, so a small and a large health potion exclude each
        // other. A slot whose item has no stack or def yields null and never matches. The potion
        // itself counts as well if it is already equipped.
        if (
            potion is not null
            && character
                .GetEquipSlotsOfType(EquipSlotType.Item)
                .Any(slot => PlayerManager.GetItemInstance((int)slot.defId)?.Def?.sharedCooldownType == def.sharedCooldownType)
        )
        {
            equipRuleViolationText = Game.TEXT("ui_potion_rule").Replace("{POTION_TYPE}", Game.TEXT(potion));
            return false;
        }
        // A refusal here comes without a rule text, unlike the one for potions.
        return def.type == ItemType.Battle && !IsEquipped(character);
    }

    /// <summary>Sets the number that is taken into a run: all of them, but for potions no more than the class can carry.</summary>
    public void RefreshEquipCount(CharacterClassInst? character) =>
        equippedCount = Def?.subtype == ItemSubtype.Potion && character is not null ? Math.Min(count, character.PotionCapacity) : count;

    public EquipSlotType GetEquipSlotType() => EquipSlotType.Item;

    public Rarity GetRarity() => Def?.rarity ?? Rarity.None;

    public bool HasEquipMode() => true;

    public bool DO_NOT_USE_IsNew(CharacterClassInst character) => isNew;

    public void DO_NOT_USE_ClearNewFlag(CharacterClassInst character) => isNew = false;

    public bool ShowTrashIcon() => true;

    public bool ShowDetailsIcon() => true;

    /// <summary>
    /// The def id can stand for the instance, as there is at most one stack of each item.
    /// </summary>
    public long GetEquipInstanceId() => itemDefId;

    // Prices, descriptions and look-ups of stacks.

    public MerchantItemType GetMerchantType() => MerchantItemType.Item;

    public int GetMerchantBuyCost() => Def?.cost ?? 0;

    public bool CostsGemsForMerchant() => Def?.currencyType == CurrencyType.Gem;

    /// <summary>Merchants pay gold, even for items that cost gems. The price is also valid outside a shop.</summary>
    public int GetMerchantSellCost()
    {
        float price = GetMerchantBuyCost();
        // Only gem prices are converted: 5 gems * 8.3 = 41.5 is rounded up to 42, while a price of
        // 42 gold goes to PaidFor unchanged.
        return MerchantPrices.PaidFor(CostsGemsForMerchant() ? MathF.Ceiling(DefManager.itemDefDataFile.gemCostToGoldCostRatio * price) : price);
    }

    public void SetFromMerchantShop() => inMerchantShop = true;

    public bool InMerchantShop() => inMerchantShop;

    public void SetUIInfoDetails(UIDetailsRefs refs, CharacterClassInst classInst)
    {
        refs.ClearAllUIElements();
        // Returning after the clearing leaves the view empty instead of showing the previous item.
        if (Def is not { } def)
            return;
        refs.Name(this);
        refs.Picture(Game.Def.uiAtlas, def.IconSpriteName, def.FrameSpriteName);
        UIDetailsRefs.Write(
            refs.descLineOne,
            Game.TEXT("ui_item_details_rarity")
                .Replace("{RARITY}", def.rarity.LocalizedName())
                .Replace("{ITEM_TYPE}", def.TypeString)
                .Replace("{ITEM_SUBTYPE}", def.SubtypeString)
        );
        UIDetailsRefs.Write(refs.descLineTwo, def.LocalizedDescription);
    }

    public LootDropType GetLootDropType() => LootDropType.Item;

    public string GetLootDropName() => GetItemName();

    public string GetLootDropMiniLootName() => $"{GetItemName()} x{count}";

    public UILabelColorType GetLootDropNameColorType() => GetRarity().GetRarityColorType();

    public UILabelStrokeType GetLootDropNameStrokeType() => GetRarity().GetRarityStrokeType();

    public string GetLootDropIconSpriteName() => "icon_loot_items";

    public Rarity GetLootDropRarity() => GetRarity();

    public string GetLootDropBigIconSpriteName() => GetIconSpriteName();
}
