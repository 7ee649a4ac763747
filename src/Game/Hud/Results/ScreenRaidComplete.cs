namespace Emberway;

/// <summary>The results of a completed rush, with its reward at the end.</summary>
public sealed class ScreenRaidComplete : ScreenVictory
{
    UIWidget RaidContainer_UIWidget = null!;
    UISprite RaidIcon_UISprite = null!;

    /// <summary>The reward of the last completed rush.</summary>
    public static RewardData? successReward;

    protected override UIWidget Badge => RaidContainer_UIWidget;

    protected override UISprite BadgeIcon => RaidIcon_UISprite;

    protected override (string Name, string Icon) Place => Rushes.currentActiveRush is { } rush ? (rush.Name, rush.LargeIcon) : ("", "");

    protected override void Revealed() => Game.HandleRewards(successReward, chestOpenClip: Game.Def.raidChestClip);

    [StaticReset]
    internal static void ResetStatics() => successReward = null;
}
