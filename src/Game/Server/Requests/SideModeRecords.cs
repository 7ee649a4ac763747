namespace Emberway;

// Dungeons and minigames, for a remote server. The game handles these itself.

/// <summary>DungeonService.StartDungeon</summary>
public sealed class StartDungeonRequest : AuthenticatedServerRequest
{
    public int dungeonDefId;
    public bool foundNaturally;
}

public sealed class StartDungeonResponse : BaseServerResponse
{
    public bool success;
    public int freePlayTimestampUnix;
}

/// <summary>DungeonService.EndDungeon</summary>
public sealed class EndDungeonRequest : AuthenticatedServerRequest
{
    public int dungeonDefId;
    public long runTimeInMiliseconds;
    public bool completed;
}

public sealed class EndDungeonResponse : BaseServerResponse
{
    public bool success;
    public long fastestTimeMiliseconds;
    public int completedTimes;
    public int attempts;
    public int dungeonDefId;
}

public sealed class DiscoveredDungeonRequest : AuthenticatedServerRequest
{
    public int dungeonDefId;
}

public sealed class DiscoveredDungeonResponse : BaseServerResponse
{
    public bool success;
    public DungeonInst? dungeonInst;
}

/// <summary>MinigameService.DiscoveredMinigame</summary>
public sealed class DiscoveredMinigameRequest : AuthenticatedServerRequest
{
    public int minigameDefId;
}

public sealed class DiscoveredMinigameResponse : BaseServerResponse
{
    public bool success;
    public int freePlayCharges;
    public MinigameInst? minigameInst;
}

public sealed class StartMinigameRequest : AuthenticatedServerRequest
{
    public int minigameDefId;
}

public sealed class StartMinigameResponse : BaseServerResponse
{
    public bool success;
    public int freePlayTimestampUnix;
    public int bonusPlayCount;
    public int freePlayCharges;
}

public sealed class EndMinigameRequest : AuthenticatedServerRequest
{
    public int minigameDefId;
    public int score;
}

public sealed class EndMinigameResponse : BaseServerResponse
{
    public bool success;
    public RewardData? rewardData;
    public int minigameDefId;
    public int prizeResetTimestampUnix;
    public int[] claimedPrizeIds = [];
    public OneTimePrizeInst[] oneTimePrizeInsts = [];
}

public sealed class ClaimMinigameBonusRequest : AuthenticatedServerRequest;

public sealed class ClaimMinigameBonusResponse : BaseServerResponse
{
    public bool success;
    public RewardData? rewardData;
}
