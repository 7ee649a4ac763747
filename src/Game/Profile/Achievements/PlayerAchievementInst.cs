using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>The player's progress on an achievement, and how many of its levels have been rewarded.</summary>
public sealed class PlayerAchievementInst
{
    public int achieveId;
    public int progress;
    public int rewardedLevel;

    [JsonIgnore]
    public bool dirty;

    [JsonIgnore]
    public PlayerAchievementDef? def;

    public float normalizedProgress => def is { TotalProgress: > 0 } ? Math.Clamp((float)progress / def.TotalProgress, 0, 1) : 0;

    /// <summary>
    /// The progress on one level, counted from the previous level's goal; 1 or more when it is complete. The previous level may be rewarded although its
    /// goal isn't reached: an update can raise goals.
    /// </summary>
    public float GetProgressOnLevel(int level, out int progressOnLevel, out int totalGoal)
    {
        progressOnLevel = progress;
        totalGoal = 0;
        if (def is null || level < 0 || level >= def.goals.Length)
            return 0;
        totalGoal = def.goals[level];
        if (level >= 1)
        {
            progressOnLevel = Math.Max(0, progress - def.goals[level - 1]);
            totalGoal -= def.goals[level - 1];
        }
        return (float)progressOnLevel / totalGoal;
    }

    public float GetProgressOnLevel(int level) => GetProgressOnLevel(level, out _, out _);

    public int CheckCurrentLevelFromProgress() => def?.goals.Count(goal => progress >= goal) ?? 0;
}
