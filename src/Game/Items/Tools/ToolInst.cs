/*
 * Represents an owned tool by its definition id, level and equipped modification, and answers the
 * inventory's and loot display's questions about it. The definition is looked up on first use and
 * supplies names and icons. Changes of modification go through TryEquipMod, which checks, stores,
 * saves and reports them, or through DropModAboveLevel, which falls back to the default. Equipping
 * the tool itself is passed on to the character.
 */
using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>A tool that the player owns, with its one modification.</summary>
public sealed class ToolInst : IInventoryItem, ILootDrop
{
    public int toolDefId;
    public int level;
    public int equippedModDefId;
    public bool isNew;

    /// <summary>
    /// A callback can't be written to JSON, so it must be set again after loading.
    /// </summary>
    [JsonIgnore]
    public Action? onEquip;

    /// <summary>
    /// Not serialized, so a loaded tool starts outside the shop.
    /// </summary>
    [JsonIgnore]
    public bool inMerchantShop;

    ToolDef? _toolDef;

    /// <summary>
    /// Cached after the first successful lookup, so a later change of toolDefId has no effect here.
    /// A null result isn't kept, and the next read looks again.
    /// </summary>
    public ToolDef? ToolDef => _toolDef ??= DefManager.GetToolDef(toolDefId);

    /// <summary>
    /// A flag that is already set stays set. The operator doesn't short-circuit, so the
    /// notification check runs even then.
    /// </summary>
    public void Initialize() => isNew |= Game.localDataInstance.CheckForNotification(toolDefId, NotificationType.Tools);

    public ToolInst Init()
    {
        Initialize();
        return this;
    }

    /// <summary>The icon depends on the tool's modification.</summary>
    public string GetIconSpriteName() => DefManager.GetToolModDef<ToolModDef>(equippedModDefId)?.battleToolIcon ?? ToolDef?.Icon ?? "";

    public string GetItemName() => ToolDef?.LocalizedName ?? "";

    /// <summary>
    /// Compares by definition id in tool slot 0, so two instances of the same tool count as the
    /// same one.
    /// </summary>
    public bool IsEquipped(CharacterClassInst character) => character.IsEquipped(EquipSlotType.Tool, 0, toolDefId);

    public void Equip(CharacterClassInst character, EquipSlotType equipSlotType, int slotIndex)
    {
        character.Equip(equipSlotType, slotIndex, toolDefId);
        // Runs after the character has changed, so listeners see the new equipment.
        onEquip?.Invoke();
    }

    public void Unequip(CharacterClassInst character) => character.Unequip(EquipSlotType.Tool, 0, updateServer: true, refreshUI: true);

    /// <summary>
    /// Both limits must allow it: the level has to be below the cap in the tool data, and
    /// UpgradeDef must accept it.
    /// </summary>
    public bool CanUpgrade() => level < DefManager.toolDataFile.maxToolLevel && UpgradeDef.CanUpgrade(level);

    public int GetBaseLevel(CharacterClassInst character) => level;

    public bool CanEquip(CharacterClassInst character, out string equipRuleViolationText)
    {
        equipRuleViolationText = "";
        return true;
    }

    public EquipSlotType GetEquipSlotType() => EquipSlotType.Tool;

    public Rarity GetRarity() => Rarity.Basic;

    public bool DO_NOT_USE_IsNew(CharacterClassInst character) => isNew;

    public void DO_NOT_USE_ClearNewFlag(CharacterClassInst character) => isNew = false;

    public void SetFromMerchantShop() => inMerchantShop = true;

    public bool InMerchantShop() => inMerchantShop;

    /// <summary>
    /// The definition id serves as the instance id, matching what Equip passes to the character.
    /// </summary>
    public long GetEquipInstanceId() => toolDefId;

    public LootDropType GetLootDropType() => LootDropType.Tool;

    public string GetLootDropName() => GetItemName();

    public UILabelColorType GetLootDropNameColorType() => UILabelColorType.White;

    public UILabelStrokeType GetLootDropNameStrokeType() => UILabelStrokeType.Black;

    public Color GetLootDropNameColor() => Color.White;

    public Color GetLootDropNameEffectColor() => Color.Black;

    public string GetLootDropIconSpriteName() => "icon_loot_tools";

    public Rarity GetLootDropRarity() => Rarity.Basic;

    public string GetLootDropBigIconSpriteName() => GetIconSpriteName();

    // The tool's modification.

    /// <summary>The hero must have the tool equipped, and its level must be high enough.</summary>
    public bool CanEquipMod(ToolModDef mod) =>
        mod.id != equippedModDefId && level >= mod.unlockLevel && PlayerManager.CurrentClassInst is { } current && IsEquipped(current);

    public bool TryEquipMod(ToolModDef mod)
    {
        // Also refuses the modification that is already on the tool, so choosing it again causes
        // no save or message.
        if (!CanEquipMod(mod))
            return false;
        // The id is set before saving so that the save contains it. The save stays local, and the
        // server is told by the separate call after it.
        equippedModDefId = mod.id;
        PlayerManager.SavePlayerData(toCloud: false);
        PlayerManager.SendToolModEquip(this, mod.id);
        return true;
    }

    /// <summary>Replaces a modification whose required level is above the tool's, which an update may have caused.</summary>
    public void DropModAboveLevel()
    {
        // Leaves the tool alone when it has no modifications or the equipped one has no
        // definition, since comparing null with the level is false. At level 5, a modification
        // that unlocks at 8 is replaced and one that unlocks at 5 is kept.
        if (ToolDef is not { modificationDefIds.Length: > 0 } def || !(DefManager.GetToolModDef<ToolModDef>(equippedModDefId)?.unlockLevel > level))
            return;
        equippedModDefId = def.DefaultModDefId;
        PlayerManager.SendToolModEquip(this, equippedModDefId);
    }
}
