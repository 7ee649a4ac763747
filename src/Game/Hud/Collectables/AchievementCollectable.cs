namespace Emberway;

/// <summary>An achievement level that was reached but not rewarded yet.</summary>
public sealed class AchievementCollectable(PlayerAchievementInst achievement) : ICollectable
{
    public readonly PlayerAchievementInst achievement = achievement;

    public CollectableType GetCollectableType() => CollectableType.Achievement;

    public UIAnimationType GetBgAnimation() => UIAnimationType.GemAura;

    public SpriteSet? GetIconAtlas() => Game.Def.uiAtlas;

    public string GetIconName() => "icon_gem_large";

    /// <summary>Returns false when the reward has been collected elsewhere.</summary>
    public static bool IsReady(PlayerAchievementInst achievement) =>
        achievement.def is { } def && achievement.rewardedLevel < def.MaxLevel && achievement.GetProgressOnLevel(achievement.rewardedLevel) >= 1;
}
