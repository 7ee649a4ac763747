namespace Emberway;

// Gear, tools and key items, for a remote server. The game handles these itself.

/// <summary>PlayerService.EquipToolMod</summary>
public sealed class EquipToolModRequest : AuthenticatedServerRequest
{
    public int toolDefId;
    public int toolModDefId;
}

public sealed class EquipToolModResponse : BaseServerResponse
{
    public bool success;
}

/// <summary>PlayerService.ActivatePlayerPerk</summary>
public sealed class SetPlayerPerkActiveRequest : AuthenticatedServerRequest
{
    public int perkDefId;
    public bool active;
}

public sealed class SetPlayerPerkActiveResponse : BaseServerResponse
{
    public bool success;
    public int perkDefId;
    public bool active;
}

public sealed class UnlockKeyItemRequest : AuthenticatedServerRequest
{
    public int keyItemId;
}

public sealed class UnlockKeyItemResponse : BaseServerResponse
{
    public bool success;
    public int keyItemId;
    public int newStatus;
}

public sealed class UpdateEquipSlotRequest : AuthenticatedServerRequest
{
    public int classDefId;
    public int slotType;
    public int slotIndex;
    public long instanceId;
}

public sealed class UpdateEquipSlotResponse : BaseServerResponse
{
    public bool success;
}

public sealed class UpgradeGearLevelRequest : AuthenticatedServerRequest
{
    public long gearId;
}

public sealed class UpgradeGearLevelResponse : BaseServerResponse
{
    public bool success;
    public long serverGoldBalance;
}

public sealed class RerollGearPerksRequest : AuthenticatedServerRequest
{
    public long gearId;
}

public sealed class RerollGearPerksResponse : BaseServerResponse
{
    public bool success;
    public long serverGemBalance;
    public int perk1DefId;
    public int perk2DefId;
    public int perk3DefId;
}

/// <summary>The progress of a piece's three perks.</summary>
public sealed class GearPerkUpdateData
{
    public long gearId;
    public float perk1XP;
    public float perk2XP;
    public float perk3XP;
}

public sealed class SellGearRequest : AuthenticatedServerRequest
{
    public long gearId;
    public int inventoryType;
}

public sealed class SellGearResponse : BaseServerResponse
{
    public bool success;
    public long serverGoldBalance;
}
