using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>How far an achievement has come and how many of its levels were paid out.</summary>
public sealed partial class PlayerAchievementInst
{
    public int achieveId;
    public int progress;
    public int rewardedLevel;

    [JsonIgnore] public bool dirty;
}
