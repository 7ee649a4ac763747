/*
 * Represents a stack of one modification as an inventory item, shop item and loot drop. Most
 * answers come from the definition, which is looked up on first use, and fall back to an empty
 * text or zero without one. SetUIInfoDetails combines these answers with the owning tool's name to
 * fill a details panel.
 */
namespace Emberway;

/// <summary>A stack of one modification that the player owns. Modifications are equipped on tools, not on the hero.</summary>
public sealed class ToolModInst : IInventoryItem, ILootDrop
{
    public const int MAX_STACK_SIZE = 99;

    public int defId;
    public bool isNew;
    public bool inMerchantShop;
    public int count;

    ToolModDef? _def;

    /// <summary>
    /// Cached once found, so defId must be right before the first read. A failed lookup is tried
    /// again next time.
    /// </summary>
    public ToolModDef? Def => _def ??= DefManager.GetToolModDef<ToolModDef>(defId);

    public void Initialize() { }

    public string GetIconSpriteName() => Def?.Icon ?? "";

    public string GetItemName() => Def?.Name ?? "";

    /// <summary>
    /// A hero without a tool gives null, which equals no id. Otherwise the modification counts as
    /// equipped only while its tool is in the hero's hand.
    /// </summary>
    public bool IsEquipped(CharacterClassInst character) => character.GetEquippedTool()?.equippedModDefId == defId;

    public int GetOwnedCount() => count;

    public bool CanEquip(CharacterClassInst character, out string equipRuleViolationText)
    {
        equipRuleViolationText = "";
        return true;
    }

    /// <summary>
    /// No hero slot takes a modification; ToolInst.TryEquipMod puts it on a tool.
    /// </summary>
    public EquipSlotType GetEquipSlotType() => EquipSlotType.None;

    /// <summary>
    /// The definition id stands in for an instance id, so stacks of the same modification share it.
    /// </summary>
    public long GetEquipInstanceId() => defId;

    public MerchantItemType GetMerchantType() => MerchantItemType.UNUSED_was_tool_mod;

    public int GetMerchantBuyCost() => Def?.cost ?? 0;

    public bool CostsGemsForMerchant() => Def?.costsGems ?? false;

    /// <summary>
    /// Derived from the buying cost, so a missing definition passes 0 to SellCost.
    /// </summary>
    public int GetMerchantSellCost() => MerchantPrices.SellCost(GetMerchantBuyCost());

    public void SetFromMerchantShop() => inMerchantShop = true;

    public bool InMerchantShop() => inMerchantShop;

    public void SetUIInfoDetails(UIDetailsRefs refs, CharacterClassInst classInst)
    {
        // Clears the panel first, because only some of its elements are filled below and the rest
        // would keep the previous item's content.
        refs.ClearAllUIElements();
        UIDetailsRefs.Write(refs.nameLabel, GetItemName());
        refs.nameOrvLabel?.SetColorAndStroke(UILabelColorType.White, UILabelStrokeType.Black);
        refs.Picture(Game.Def.uiAtlas, GetIconSpriteName(), Game.PLAIN_FRAME);
        // Names the tool the modification belongs to, or blanks the line if no tool is found for
        // it.
        UIDetailsRefs.Write(
            refs.descLineOne,
            DefManager.GetToolDefFromToolMod(defId) is { } tool ? Game.TEXT("ui_common_toolMod_tool").Replace("{TOOLNAME}", tool.LocalizedName) : ""
        );
        UIDetailsRefs.Write(refs.descLineTwo, Def?.Desc ?? "");
    }

    public LootDropType GetLootDropType() => LootDropType.ToolMod;

    public string GetLootDropName() => GetItemName();

    public UILabelColorType GetLootDropNameColorType() => UILabelColorType.RarityBasic;

    public UILabelStrokeType GetLootDropNameStrokeType() => UILabelStrokeType.RarityBasic;

    public string GetLootDropIconSpriteName() => "icon_loot_toolmod";

    public Rarity GetLootDropRarity() => Rarity.Basic;

    public string GetLootDropBigIconSpriteName() => GetIconSpriteName();
}
