namespace Emberway;

public partial class GearInstance : IInventoryItem
{
    GearDef? _gearDef;

    /// <summary>An unknown id gives a definition without any strength, never none.</summary>
    public GearDef GearDef => _gearDef ??= DefManager.GetGearDef(gearDefId) ?? new GearDef();

    public void Initialize() => DO_NOT_USE_isNew |= Game.localDataInstance.CheckForNotification(id, NotificationType.Gear);

    public GearInstance Init()
    {
        Initialize();
        return this;
    }

    public bool IsEquipped(CharacterClassInst character) => character.IsGearCurrentlyEquipped(this);

    public EquipSlotType GetEquipSlotType() => GearDef.type switch
    {
        GearType.Weapon => EquipSlotType.Weapon,
        GearType.Armor => EquipSlotType.Armor,
        GearType.Helmet => EquipSlotType.Helmet,
        GearType.Accessory => EquipSlotType.Accessory,
        _ => EquipSlotType.None,
    };

    public bool DO_NOT_USE_IsNew(CharacterClassInst character) => DO_NOT_USE_isNew;

    public int GetCreationUnixTime() => createdAtUnixTime;

    public long GetEquipInstanceId() => gearDefId;
}
