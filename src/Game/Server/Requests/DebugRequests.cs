/*
 * Carries the commands of the developer screen and their results. LocalGateway.Answer names none
 * of these requests, so they reach AnswerDeveloper through its last arm. The types hold data
 * without logic; a request is paired with its response by name. Some are meant for a remote
 * server, because the developer screen changes the profile directly.
 */
namespace Emberway;

// Requests of the developer screen. They are refused for normal players.

public sealed class DEBUG_BasicRequest : AuthenticatedServerRequest;

public sealed class DEBUG_BasicResponse : BaseServerResponse
{
    public bool success;
}

public sealed class DEBUG_GiveItemRequest : AuthenticatedServerRequest
{
    public int itemDefId;
    public int count;
}

/// <summary>
/// The item is null unless it is set, so success should be checked before it is shown.
/// </summary>
public sealed class DEBUG_GiveItemResponse : BaseServerResponse
{
    public bool success;
    public ItemInst? itemInst;
}

public sealed class DEBUG_GiveGearRequest : AuthenticatedServerRequest
{
    public int gearDefId;
    public int level;
    public int rarity;
}

/// <summary>
/// Has no field for the reason of a failure, unlike PurchaseStoreItemResponse, which can carry a
/// GearGenerationError.
/// </summary>
public sealed class DEBUG_GiveGearResponse : BaseServerResponse
{
    public bool success;
    public GearInstance? gearInst;
}

public sealed class DEBUG_GiveAllGearRequest : AuthenticatedServerRequest;

public sealed class DEBUG_GiveAllGearResponse : BaseServerResponse
{
    public bool success;
}

public sealed class DEBUG_UnlockVellTownRequest : AuthenticatedServerRequest
{
    /// <summary>The characters in the town, in the format of the save.</summary>
    public string json = "";
}

/// <summary>Buys an item of the developers' shop.</summary>
public sealed class PurchaseStoreItemRequest : AuthenticatedServerRequest
{
    public int storeItemId;
}

/// <summary>The purchase, already paid and granted.</summary>
public sealed class PurchaseStoreItemResponse : BaseServerResponse
{
    public bool success;
    public long gold;
    public long gems;

    /// <summary>
    /// This flag, isGear and isTool tell which kind of goods was bought. The object beside each is
    /// null unless it is set, so the flag should be read first.
    /// </summary>
    public bool isItem;
    public ItemInst? itemInst;

    public bool isGear;
    public GearInstance? gearInst;

    /// <summary>True when there was no such gear; nothing was paid.</summary>
    public bool isGearError;
    /// <summary>
    /// Gives the reason that belongs to isGearError, and is null when there is none.
    /// </summary>
    public GearGenerationError? gearError;

    public bool isTool;
    public ToolInst? toolInst;
}

// For a remote server; here the developer screen changes the profile itself.

/// <summary>DebugService.ResetAccount</summary>
public sealed class DEBUG_ResetAccountRequest : AuthenticatedServerRequest;

public sealed class DEBUG_ResetAccountResponse : BaseServerResponse
{
    public bool success;
}

public sealed class DEBUG_DeleteAllGearRequest : AuthenticatedServerRequest;

public sealed class DEBUG_DeleteAllGearResponse : BaseServerResponse
{
    public bool success;
}

public sealed class DEBUG_GiveXpRequest : AuthenticatedServerRequest
{
    public int xp;
}

/// <summary>
/// Repeats the amount of experience, so the result can be shown without the request. The level-up
/// data may be null.
/// </summary>
public sealed class DEBUG_GiveXpResponse : BaseServerResponse
{
    public bool success;
    public CharacterLevelUpData? levelUpData;
    public int xp;
}

/// <summary>
/// Gems and gold are handled separately, each with a flag for zeroing and an amount to add. The
/// defaults, false and 0, ask for no change, so one currency can be changed alone.
/// </summary>
public sealed class DEBUG_ModifyCurrencyRequest : AuthenticatedServerRequest
{
    public bool zeroGems;
    public int gemsToAdd;
    public bool zeroGold;
    public int goldToAdd;
}

/// <summary>
/// Returns balances and not differences, so the receiver can replace its own numbers with them.
/// </summary>
public sealed class DEBUG_ModifyCurrencyResponse : BaseServerResponse
{
    public bool success;
    public long serverGemBalance;
    public long serverGoldBalance;
}

public sealed class DEBUG_DeleteAccountRequest : AuthenticatedServerRequest
{
    public PlatformType platformType;
    public string platformId = "";
    public bool deleteOldData;
}

/// <summary>
/// Repeats deleteOldData, so the receiver can tell which kind of deletion was answered.
/// </summary>
public sealed class DEBUG_DeleteAccountResponse : BaseServerResponse
{
    public bool success;
    public bool deleteOldData;
}

/// <summary>
/// The account is named by platform type and id together, and newPlayerId is the player it is to be
/// linked to.
/// </summary>
public sealed class DEBUG_LinkAccountRequest : AuthenticatedServerRequest
{
    public PlatformType platformType;
    public string platformId = "";
    public int newPlayerId;
}

public sealed class DEBUG_LinkAccountResponse : BaseServerResponse
{
    public bool success;
}
