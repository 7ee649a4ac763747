/*
 * Decides once whether the hero's arrival triggers the event, then spawns things and runs a screen
 * overlay. CanSpawn does the deciding and remembers it in hasEvaluated until Reset; Spawn only
 * carries the event out, and does nothing unless the game is in the Playing state.
 */
namespace Emberway;

/// <summary>An event that is triggered when the hero passes; a one-shot event happens only once on this device.</summary>
public sealed class EventNC : NodeComponent
{
    public Spawnables? spawnables;
    public UIOverlayParams? uiOverlayParams;
    public bool oneShot;
    public bool ignoreRadius;
    public bool hasEvaluated;

    public override void Reset() => hasEvaluated = false;

    public override bool CanSpawn()
    {
        // Failing here leaves hasEvaluated false, so the question is asked again later.
        if (hasEvaluated || !GenericCanSpawn() || !(ignoreRadius || Game.PlayerWithinRadius(WorldPos, radius)))
            return false;
        hasEvaluated = true;
        // A repeatable event passes at once, without its id being recorded.
        return !oneShot || Game.localDataInstance.seenNodeEventIds.AddIfNotExists(globalId);
    }

    public override SceneObject? Spawn()
    {
        if (Game.state != GameState.Playing)
            return null;
        spawnables?.Spawn(new Vector3(WorldPos, 0), AreaId);
        if (uiOverlayParams is not null)
            UI.blackOverlay?.RunOverlayParams(uiOverlayParams);
        return null;
    }
}
