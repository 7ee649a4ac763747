namespace Emberway;

/// <summary>A chest earned by distance.</summary>
public sealed class ProgressChestInst : ICollectable
{
    public long id;
    public int eventId;

    /// <summary>The index of the event's reward.</summary>
    public int level;

    /// <summary>The chest in the bags.</summary>
    public long chestId;

    public ChestDef? ChestDef =>
        DefManager.GetChestDistanceEventDef(eventId)?.distanceRewards.ElementAtOrDefault(level) is { } reward
            ? DefManager.GetChestDef(reward.chestDefId)
            : null;

    public CollectableType GetCollectableType() => CollectableType.ProgressChest;

    public UIAnimationType GetBgAnimation() => UIAnimationType.ChestReady;

    public SpriteSet? GetIconAtlas() => Game.Def.uiAtlas;

    public string GetIconName() => ChestDef?.IconSpriteName ?? "";
}
