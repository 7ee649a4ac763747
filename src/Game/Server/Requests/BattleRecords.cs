/*
 * Describes what a run reports and what a server may send back. BattleSyncData is the shared
 * payload: both the final report and the sync during a run carry it, next to the session's
 * statistics. LocalGateway.Answer confirms SubmitBattleStatsRequest and OutpostSyncRequest with a
 * bare success and has no arm for the other requests here. Apart from the inRequest flag and
 * OutpostSyncRequest.Report, the types hold data without logic.
 */
namespace Emberway;

// Reports on a run. The game grants and saves everything itself, so the in-process server only confirms them.

/// <summary>BattleService.SubmitStats</summary>
public sealed class SubmitBattleStatsRequest : AuthenticatedServerRequest
{
    /// <summary>True from the end of a run until its report is confirmed; only one is sent at a time.</summary>
    public static bool inRequest;

    public int distance;
    public int duration;
    public int kills;
    public BattleSyncData? syncData;
    public BattleSessionStats? sessionStats;
    public long[] securedGearIds = [];
    public long[] securedChestIds = [];

    /// <summary>
    /// The flag is static and outlives the request that set it. Without a reset, a true left behind
    /// would make a later run look as if its report were still on the way.
    /// </summary>
    [StaticReset]
    internal static void ResetStatics() => inRequest = false;
}

/// <summary>
/// The in-process answer sets nothing but success, so the arrays are then empty, data is null and
/// notEnoughInvSpace is false.
/// </summary>
public sealed class SubmitBattleStatsResponse : BaseServerResponse
{
    public bool success;
    public GearInstance[] newGearInstances = [];
    public ChestInst[] newChestInstances = [];
    public BattleSyncResponseData? data;
    public bool notEnoughInvSpace;
}

public sealed class SyncBattleStateRequest : AuthenticatedServerRequest
{
    public BattleSyncData? syncData;
    public BattleSessionStats? sessionStats;
}

/// <summary>
/// Shares its payload type with SubmitBattleStatsResponse, so a change to BattleSyncResponseData
/// affects both answers.
/// </summary>
public sealed class SyncBattleStateResponse : BaseServerResponse
{
    public bool success;
    public BattleSyncResponseData? data;
}

/// <summary>BattleService.CheckForSpecificDrop</summary>
public sealed class CheckForSpecificDropRequest : AuthenticatedServerRequest
{
    public LootItemSpecificType specificType;
    public int areaId;
    public int playerLevel;
    public CharacterClass classDefId;
    public int specificCount;
    public int specificId;
}

/// <summary>
/// Repeats the type, count, id and area of the request, so the answer can be understood without it.
/// The gear is null unless it is set.
/// </summary>
public sealed class CheckForSpecificDropResponse : BaseServerResponse
{
    public bool success;
    public LootItemSpecificType specificType;
    public int specificCount;
    public int specificId;
    public GearInstance? gear;
    public int areaId;
}

public sealed class OutpostSyncRequest : AuthenticatedServerRequest
{
    public long[] securedGearIds = [];
    public long[] securedChestIds = [];

    /// <summary>Tells the server what a death can't take any more. The loot is safe whether or not the report arrives.</summary>
    public static void Report(List<ILootDrop> secured)
    {
        // The mixed loot is split by type and reduced to ids. Loot that is neither gear nor a
        // chest is left out of the report.
        var request = new OutpostSyncRequest
        {
            function = "BattleService.OutpostSyncRequest",
            securedGearIds = [.. secured.OfType<GearInstance>().Select(gear => gear.id)],
            securedChestIds = [.. secured.OfType<ChestInst>().Select(chest => chest.id)],
        };
        // Nothing is sent when both lists are empty. Two pieces of gear and no chest make 2, which
        // is enough. The callback ignores the answer, as nothing here depends on it.
        if (request.securedGearIds.Length + request.securedChestIds.Length > 0)
            ServerManager.SendRequest(request, null, _ => { });
    }
}

/// <summary>
/// LocalGateway.Answer always sets this to true and doesn't read the reported ids.
/// </summary>
public sealed class OutpostSyncResponse : BaseServerResponse
{
    public bool success;
}

public sealed class UseReviveGemsRequest : AuthenticatedServerRequest
{
    public int gemCost;
}

public sealed class UseReviveGemsResponse : BaseServerResponse
{
    public bool success;
    public long newGemBalance;
}

public sealed class CreateEmberprintRequest : AuthenticatedServerRequest
{
    public int startingNodeId;
    public int loopCount;
    public bool watchedAd;
    public int areaId;
    public int[] loopingBonusIds = [];
}

/// <summary>
/// Node and loop count appear here as well as in the request, next to the gem balance.
/// </summary>
public sealed class CreateEmberprintResponse : BaseServerResponse
{
    public bool success;
    public int startingNodeId;
    public int loopCount;
    public long newGemBalance;
    public bool fromWatchedAd;
}

/// <summary>
/// The event is optional and null by default; the other fields are plain numbers, a flag and the
/// type of start.
/// </summary>
public sealed class StartGameRequest : AuthenticatedServerRequest
{
    public bool hasPendingGuildApplication;
    public int monsterMastery;
    public int achievements;
    public int perks;
    public int charmCards;
    public StartGameType type;
    public int classDefId;
    public int level;
    public int startingAreaId;
    public int startingNodeId;
    public ChestDistanceEventInst? eventInst;
}

/// <summary>Everything that was gained in a run.</summary>
public sealed class BattleSyncData
{
    /// <summary>
    /// The arrays start empty and not null, so a payload without statistics or achievements can
    /// still be looped over. The event alone may be null.
    /// </summary>
    public long battleId;
    public int earnedGold;
    public int earnedGems;
    public float xpEarned;
    public MonsterStats[] updatedMonsterStats = [];
    public PlayerStatInst[] stats = [];
    public PlayerAchievementInst[] achievements = [];
    public AreaInfo[] visitedAreaData = [];
    public string npcStateJSON = "";
    public int toolDefId;
    public int equippedModDefId;
    public ChestDistanceEventInst? eventInst;
}

/// <summary>
/// The claimed gold, gems and experience stand opposite the earned amounts in BattleSyncData. The
/// level-up data is null unless it is set.
/// </summary>
public sealed class BattleSyncResponseData
{
    public int claimedGold;
    public int claimedGems;
    public float claimedXp;
    public PlayerPerkInst[] newPerks = [];
    public CharacterLevelUpData? levelUpData;
}
