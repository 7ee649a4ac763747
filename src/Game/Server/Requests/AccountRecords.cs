/*
 * Carries the data for version checks, loading and creating accounts, platform login and
 * diagnostics. The types hold fields without logic, and a request is paired with its response by
 * name. The requests derive from BaseServerRequest rather than AuthenticatedServerRequest.
 * LocalGateway.Answer has no arm for them, so one sent there would go on to AnswerDeveloper.
 */
namespace Emberway;

// Accounts, versions and error reports, for a remote server.

public sealed class VersionCheckRequest : BaseServerRequest;

public sealed class VersionCheckResponse : BaseServerResponse
{
    public bool success;
}

public sealed class EditorCreateAccountRequest : BaseServerRequest
{
    public string guid = "";
    public string gender = "";
    public int skinColorId;
    public int hairColorId;
    public int hairStyleId;
    public int favouriteColorId;
}

/// <summary>
/// The player data stays null until it is set, so a reader has to allow for an answer without it.
/// </summary>
public sealed class EditorCreateAccountResponse : BaseServerResponse
{
    public bool alreadyExists;
    public PlayerData? playerData;
}

public sealed class EditorLoadPlayerRequest : BaseServerRequest
{
    public string guid = "";
}

public sealed class EditorLoadPlayerResponse : BaseServerResponse
{
    public bool notFound;
    public PlayerData? playerData;
}

public sealed class LogErrorRequest : BaseServerRequest
{
    public int pId;
    public string platform = "";
    public string logMessage = "";
    public string stackTrace = "";
    public string userInfo = "";
}

/// <summary>
/// Two kinds of context travel together: the device and app, and the place in the game, from the
/// screen down to the node.
/// </summary>
public sealed class LowMemoryWarningRequest : BaseServerRequest
{
    public string guid = "";
    public int pId;
    public string clientVersion = "";
    public float appRunningDuration;
    public string deviceModel = "";
    public string os = "";
    public string memorySize = "";
    public string currentScreen = "";
    public string currentInnerScreen = "";
    public string currentSubscreen = "";
    public string currentPopup = "";
    public string gameState = "";
    public long battleId;
    public int areaId;
    public int nodeId;
}

public sealed class IOSPlatformLoginResponse : BaseServerResponse
{
    public bool notFound;
    public string token = "";
    public PlayerData? playerData;
    public string gameCenterId = "";
    public bool platformAccountFound;
    public string guid = "";
    public bool linked;
    public bool mismatch;
}

/// <summary>
/// Has the same five appearance fields as EditorCreateAccountRequest, but no guid, and is not a
/// request itself.
/// </summary>
public sealed class CreatePlayerData
{
    public string gender = "";
    public int skinColorId;
    public int hairColorId;
    public int hairStyleId;
    public int favouriteColorId;
}
