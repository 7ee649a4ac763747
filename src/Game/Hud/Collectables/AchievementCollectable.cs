namespace Emberway;

/// <summary>A level of an achievement that was reached and not yet paid.</summary>
public sealed class AchievementCollectable(PlayerAchievementInst achievement) : ICollectable
{
    public readonly PlayerAchievementInst achievement = achievement;

    public CollectableType GetCollectableType() => CollectableType.Achievement;

    public UIAnimationType GetBgAnimation() => UIAnimationType.GemAura;

    public SpriteSet? GetIconAtlas() => Game.Def.uiAtlas;

    public string GetIconName() => "icon_gem_large";

    /// <summary>It may have been paid elsewhere meanwhile.</summary>
    public static bool IsReady(PlayerAchievementInst achievement) =>
        achievement.def is { } def && achievement.rewardedLevel < def.MaxLevel && achievement.GetProgressOnLevel(achievement.rewardedLevel) >= 1;
}
