/*
 * Offers the section's paths while the hero is within the radius and settles on one when the hero
 * leaves it. CanSpawn fills currentPathTypes, Spawn shows them as arrows, and Tick checks the
 * hero's lane against them, so the list must be filled before the other two run.
 */
namespace Emberway;

/// <summary>A fork: arrows show the paths while the hero is near, and the hero's lane at the fork decides.</summary>
public sealed class SplitPathChoiceNC : NodeComponent
{
    public MapPathTriggerType triggerType;
    public bool dontShowUIArrows;
    public List<MapPathType> ignoredPathTypes = [];
    public List<MapPathType> currentPathTypes = [];

    public override bool CanSpawn()
    {
        if (state != State.NotActive || !visualMapSection.Exists() || !WithinMapPathTrigger() || !MeetsConditionalCheck())
            return false;
        currentPathTypes = [.. visualMapSection.totalPathTypes.Where(type => !ignoredPathTypes.Contains(type))];
        // With a single path left there is no choice, and the component doesn't activate.
        return currentPathTypes.Count > 1;
    }

    public bool WithinMapPathTrigger() => Game.PlayerWithinRadius(WorldPos, radius);

    public bool MeetsMapPathRequirement(MapPathType type) => true;

    public override SceneObject? Spawn()
    {
        if (!Game.player.Exists() || dontShowUIArrows)
            return null;
        var away = WorldPos - Game.player.Position;
        // Lies on the far side of the radius as seen from the hero: from (0, 0), a fork at (0, 4)
        // with radius 2 gives (0, 6). A zero vector is left alone because normalizing it would
        // give NaN.
        var tracked = WorldPos + (away == Vector2.Zero ? away : Vector2.Normalize(away) * radius);
        ScreenHUD.instance.OrNone()?.ShowFork(currentPathTypes, tracked);
        return null;
    }

    public override void Tick(float dt)
    {
        if (WithinMapPathTrigger())
            return;
        state = State.Dead;
        var lane = Game.player.OrNone()?.currentLane ?? LanePosition.CenterLane;
        if (!dontShowUIArrows)
            ScreenHUD.instance.OrNone()?.HideArrows(lane);
        var wanted = lane switch
        {
            LanePosition.RightLane => MapPathType.Right,
            LanePosition.LeftLane => MapPathType.Left,
            _ => MapPathType.Straight,
        };
        // Straight needs no switch, and the map swaps its section only if this section could
        // change path.
        if (wanted != MapPathType.Straight && currentPathTypes.Contains(wanted) && visualMapSection!.TrySwitchPathByType(wanted))
            Map.SwapInNodeSectionOfType(wanted);
    }
}
