namespace Emberway;

// What the developer's screen asks of the server. Players are refused.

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
    /// <summary>Who is at home, as the save keeps it.</summary>
    public string json = "";
}
