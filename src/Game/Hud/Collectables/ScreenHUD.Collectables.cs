using Emberway.Utils;

namespace Emberway;

/// <summary>The column of collectable rewards. It shows one of each type; the others of that type wait until it is collected.</summary>
public sealed partial class ScreenHUD
{
    const float RiseTime = 0.1f;

    readonly List<CmpCollectable> _cmpCollectables = [];
    readonly Dictionary<CollectableType, List<ICollectable>> _collectablesByType = [];

    void InitializeCollectables()
    {
        UIComponents.CleanupOrvCmpList(_cmpCollectables);
        for (var type = CollectableType.Achievement; type < CollectableType.COUNT; type++)
            _collectablesByType[type] = [];
        foreach (var achievement in PlayerManager.playerAchievements.achieveDic.Values.Where(AchievementCollectable.IsReady))
            _collectablesByType[CollectableType.Achievement].Add(new AchievementCollectable(achievement));
        _collectablesByType[CollectableType.ProgressChest]
            .AddRange(PlayerManager.GetAllProgressChests().Where(earned => PlayerManager.GetChestInst(earned.chestId) is not null));
        _collectablesByType[CollectableType.MysteryChest].AddRange(PlayerManager.GetAllMysteryChests());
        foreach (var waiting in _collectablesByType.Values.Where(waiting => waiting.Count > 0))
            AddCollectable(TakeFirst(waiting)).Show();
    }

    static ICollectable TakeFirst(List<ICollectable> waiting)
    {
        var first = waiting[0];
        waiting.RemoveAt(0);
        return first;
    }

    CmpCollectable AddCollectable(ICollectable collectable)
    {
        var made = CmpCollectable.Spawn(CollectableContainer_UIWidget.Transform);
        made.SetContent(collectable);
        made.transform.LocalPosition = new Vector3(0, -CmpCollectable.HEIGHT * _cmpCollectables.Count, 0);
        _cmpCollectables.Add(made);
        return made;
    }

    public void AchievementReached(PlayerAchievementInst achievement)
    {
        if (!Object.ActiveInTree)
            return;
        QueueCollectable(new AchievementCollectable(achievement), out _, out var added);
        added?.Show();
    }

    /// <summary>A chest that the hero finds during the run flies to its icon.</summary>
    /// <param name="startPos">The place of the chest in the interface's world.</param>
    public void ChestFound(ICollectable chest, Vector3 startPos)
    {
        if (!Object.ActiveInTree)
            return;
        QueueCollectable(chest, out var iconPosition, out var added);
        CmpUIAnim.FlyChest(chest, startPos, iconPosition, () =>
        {
            // The run may have ended meanwhile, and the icon may show something else.
            if (added?.collectable == chest && _cmpCollectables.Contains(added))
                added.Show();
        });
    }

    /// <summary>Adds a new reward, which waits when the column already shows one of its type.</summary>
    /// <param name="iconPosition">The position of the icon to which the reward can fly.</param>
    /// <param name="added">The reward's own new icon, still hidden.</param>
    public void QueueCollectable(ICollectable collectable, out Vector3 iconPosition, out CmpCollectable? added)
    {
        var alike = _cmpCollectables.Find(shown => shown.collectable.GetCollectableType() == collectable.GetCollectableType());
        added = alike is null ? AddCollectable(collectable) : null;
        if (alike is not null)
            _collectablesByType[collectable.GetCollectableType()].Add(collectable);
        iconPosition = (alike ?? added!).IconPlace;
    }

    /// <summary>
    /// Replaces the icon's content with the next reward of its type, or else with one of a type that isn't shown. Without either the column closes
    /// the gap.
    /// </summary>
    public void UpdateWithNextAvailableCollectable(CmpCollectable shown)
    {
        var waiting = _collectablesByType[shown.collectable.GetCollectableType()];
        if (waiting.Count == 0)
            waiting = _collectablesByType
                .Where(kind => kind.Value.Count > 0 && _cmpCollectables.All(other => other.collectable.GetCollectableType() != kind.Key))
                .Select(kind => kind.Value)
                .ToList()
                .RandElement();
        if (waiting is { Count: > 0 })
        {
            shown.SetContent(TakeFirst(waiting));
            shown.Show();
            return;
        }
        foreach (var below in _cmpCollectables.Skip(_cmpCollectables.IndexOf(shown) + 1))
            Game.StartCR(
                TweenRoutines.Move(below.transform, below.transform.LocalPosition, below.transform.LocalPosition.ModY(CmpCollectable.HEIGHT), RiseTime)
            );
        _cmpCollectables.Remove(shown);
        shown.Destroy();
    }
}
