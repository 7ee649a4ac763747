/*
 * Lets a piece of gear act as an inventory item that can be worn, removed, labelled and marked as
 * new. Equipping goes through the character, which receives the definition id rather than the
 * instance id; the slot follows from the definition's type. Texts with numbers need calculated
 * attributes, so GetItemName refreshes them before it rounds.
 */
namespace Emberway;

public partial class GearInstance : IInventoryItem
{
    /// <summary>
    /// Filled on the first read of GearDef; changing gearDefId afterwards doesn't replace it.
    /// </summary>
    GearDef? _gearDef;

    /// <summary>Never null: an unknown id gives an empty definition without any values.</summary>
    public GearDef GearDef => _gearDef ??= DefManager.GetGearDef(gearDefId) ?? new GearDef();

    public string RarityString => rarity.LocalizedName();

    public bool IsAccessory => GearDef.type == GearType.Accessory;

    /// <summary>
    /// The |= keeps a flag that is already set, so a missing notification can't clear it.
    /// </summary>
    public void Initialize() => DO_NOT_USE_isNew |= Game.localDataInstance.CheckForNotification(id, NotificationType.Gear);

    /// <summary>
    /// Returns the piece itself, so that it can be initialized within an expression.
    /// </summary>
    public GearInstance Init()
    {
        Initialize();
        return this;
    }

    public string GetIconSpriteName() => GearDef.IconSpriteName;

    /// <summary>The frame doesn't depend on the rarity; the colour of the name does.</summary>
    public string GetFrameIconSpriteName() => GearDef.FrameSpriteName;

    public bool IsEquipped(CharacterClassInst character) => character.IsGearCurrentlyEquipped(this);

    public void Equip(CharacterClassInst character, EquipSlotType equipSlotType, int slotIndex) => character.Equip(equipSlotType, slotIndex, gearDefId);

    public void EquipOnCurrentClass()
    {
        // Does nothing without a current class; otherwise it uses slot index 0, for accessories
        // too.
        if (PlayerManager.CurrentClassInst is { } current)
            Equip(current, GetEquipSlotType(), 0);
    }

    public void Unequip(CharacterClassInst character)
    {
        // A negative index means that the character doesn't wear this piece, and nothing is sent.
        if (character.GetEquipSlotIndex(this) is >= 0 and var slot)
            character.Unequip(GetEquipSlotType(), slot, updateServer: true, refreshUI: true);
    }

    /// <summary>
    /// Pieces don't stack: each instance counts as one.
    /// </summary>
    public int GetOwnedCount() => 1;

    public int GetBaseLevel(CharacterClassInst character) => level;

    /// <summary>
    /// A piece that is already worn gives false as well. The text stays empty in either case, so
    /// callers have only the result to go by.
    /// </summary>
    public bool CanEquip(CharacterClassInst character, out string equipRuleViolationText)
    {
        equipRuleViolationText = "";
        return CharacterClassInst.CanEquipGearSubtype(GearDef.subtype) && !IsEquipped(character);
    }

    public EquipSlotType GetEquipSlotType() =>
        GearDef.type switch
        {
            GearType.Weapon => EquipSlotType.Weapon,
            GearType.Armor => EquipSlotType.Armor,
            GearType.Helmet => EquipSlotType.Helmet,
            GearType.Accessory => EquipSlotType.Accessory,
            _ => EquipSlotType.None,
        };

    public Rarity GetRarity() => rarity;

    /// <summary>
    /// Only accessories have this mode.
    /// </summary>
    public bool HasEquipMode() => IsAccessory;

    public bool DO_NOT_USE_IsNew(CharacterClassInst character) => DO_NOT_USE_isNew;

    public void DO_NOT_USE_ClearNewFlag(CharacterClassInst character) => DO_NOT_USE_isNew = false;

    public int GetCreationUnixTime() => createdAtUnixTime;

    public bool ShowTrashIcon() => true;

    public bool ShowDetailsIcon() => true;

    /// <summary>
    /// Returns the definition id, matching what Equip passes to the character.
    /// </summary>
    public long GetEquipInstanceId() => gearDefId;

    /// <summary>A short text for the piece's slot.</summary>
    public string GetItemName()
    {
        // Rounded needs the attributes, and this also picks up a changed upgrade level.
        RefreshAttribs();
        return GearDef.type switch
        {
            GearType.Weapon => LocalizationManager.NameAndValue(Game.TEXT("ui_common_atk"), $"{Rounded(Attrib.Damage):n0}"),
            GearType.Armor or GearType.Helmet => LocalizationManager.NameAndValue(Game.TEXT("ui_common_def"), $"{Rounded(Attrib.Defense):n0}"),
            GearType.Accessory => GearDef.Name,
            _ => "",
        };
    }

    /// <summary>
    /// Call RefreshAttribs before this. Halves go to the even number: 12.5 gives 12 and 13.5 gives
    /// 14.
    /// </summary>
    int Rounded(Attrib attribute) => (int)MathF.Round(attributes!.GetAttributeValue(attribute));
}
