namespace Emberway;

/// <summary>A rush is beaten. Its reward comes last.</summary>
public sealed class ScreenRaidComplete : ScreenVictory
{
    UIWidget RaidContainer_UIWidget = null!;
    UISprite RaidIcon_UISprite = null!;

    /// <summary>Of the rush that was beaten last.</summary>
    public static RewardData? successReward;

    protected override UIWidget Badge => RaidContainer_UIWidget;

    protected override UISprite BadgeIcon => RaidIcon_UISprite;

    protected override (string Name, string Icon) Place => Rushes.currentActiveRush is { } rush ? (rush.Name, rush.LargeIcon) : ("", "");

    protected override void Revealed() => Game.HandleRewards(successReward, chestOpenClip: Game.Def.raidChestClip);

    [StaticReset]
    internal static void ResetStatics() => successReward = null;
}
