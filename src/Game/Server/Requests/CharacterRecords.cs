/*
 * Carries the data for resetting and upgrading skills, switching class and syncing achievements.
 * The types hold fields without logic, and LocalGateway.Answer has no arm for these requests.
 */
namespace Emberway;

// Classes, skills and achievements, for a remote server. The game handles these itself.

/// <summary>CharacterClassService.ResetSkillPoints</summary>
public sealed class ResetSkillPointsRequest : AuthenticatedServerRequest
{
    public int classDefId;
    public int goldCost;
    public bool isForcedReset;
}

/// <summary>
/// Skills and abilities come back together with the gold total, so one answer covers both the
/// refund and its price.
/// </summary>
public sealed class ResetSkillPointsResponse : BaseServerResponse
{
    public bool success;
    public int skillPointsToAdd;
    public long goldTotal;
    public SkillInst[] skills = [];
    public AbilityInst[] abilities = [];
    public bool wasForced;
}

public sealed class SwitchCharacterClassRequest : AuthenticatedServerRequest
{
    public int classDefId;
}

public sealed class SwitchCharacterClassResponse : BaseServerResponse
{
    public bool success;
    public int newSelectedClass;
    public bool removedEmberprint;
}

public sealed class UpgradeSkillClassRequest : AuthenticatedServerRequest
{
    public int skillDefId;
    public int classDefId;
}

/// <summary>
/// Names neither the class nor the skill, so the receiver needs the request to know what was
/// upgraded.
/// </summary>
public sealed class UpgradeSkillClassResponse : BaseServerResponse
{
    public bool success;
    public SkillInst[] newSkills = [];
    public AbilityInst[] newAbilities = [];
}

/// <summary>
/// Unlike the other requests here, it has no response type of its own beside it.
/// </summary>
public sealed class AchievementSyncRequest : AuthenticatedServerRequest
{
    public PlayerAchievementInst[] achievements = [];
}
