/*
 * Creates, ticks and clears the things on the road. Each Create method takes an instance from the
 * pool through Take, initialises it and adds it to the end of the list for its kind. UpdateThings
 * then ticks that list and hands back what has gone, and ClearThings hands back everything at
 * once. Other parts of Game search and damage the same lists directly.
 */
namespace Emberway;

/// <summary>Everything that stands on the road, a list a kind. Things come from their pools and go back to them.</summary>
public sealed partial class Game
{
    /// <summary>
    /// New things go to the end, so list order is order of age; Nearest relies on that for ties.
    /// </summary>
    public static readonly List<Obstacle> currentObstacles = [];
    public static readonly List<Pickup> currentPickups = [];
    public static readonly List<Breakable> currentBreakables = [];
    public static readonly List<Trunk> currentTrunks = [];

    /// <summary>Effects that decorate the road; they live in the list of effects too.</summary>
    public static readonly List<GenEffect> currentProps = [];

    public static Obstacle CreateObstacle(ObstacleType type, Vector2 position)
    {
        var obstacle = Take(Def.obstacleDefs.template, position);
        obstacle.Init(type);
        currentObstacles.Add(obstacle);
        return obstacle;
    }

    public static Obstacle CreateObstacle(ObstacleNC component, Vector2 position) => CreateObstacle(component.obstacleType, position);

    public static Pickup CreatePickup(PickupNC component, Vector2 position)
    {
        var pickup = Take(Def.pickupDefs.template, position);
        pickup.Init(component.pickupType, component.AreaId);
        currentPickups.Add(pickup);
        return pickup;
    }

    public static Breakable CreateBreakable(BreakableNC component, Vector2 position)
    {
        var breakable = Take(Def.breakableDefs.template, position);
        breakable.Init(component.breakableType, component);
        currentBreakables.Add(breakable);
        return breakable;
    }

    public static Trunk CreateTrunk(TrunkNC component, Vector2 position)
    {
        var trunk = Take(Def.trunkDefs.trunkTemplate, position);
        trunk.Init(component);
        currentTrunks.Add(trunk);
        return trunk;
    }

    /// <summary>
    /// Places the thing at depth 0. A missing template throws here and names the kind, before
    /// anything has been added to a list.
    /// </summary>
    static T Take<T>(T? template, Vector2 position) where T : WorldThing =>
        ObjectPooling.Spawn(template ?? throw new InvalidOperationException($"{typeof(T).Name} has no template"), new Vector3(position, 0))!;

    /// <summary>Ticks the living; those that have gone leave in the same pass, and nobody after them is missed.</summary>
    static void UpdateThings<T>(List<T> things, float dt) where T : WorldThing
    {
        // Count is read anew on each turn, so a thing that is added during a Tick gets its own
        // Tick in the same pass.
        for (var i = 0; i < things.Count; i++)
        {
            var thing = things[i];
            // Asked before the Tick, so a thing that goes during its own Tick is removed in the
            // next pass.
            if (!thing.IsGone)
            {
                thing.Tick(dt);
                continue;
            }
            // Cleanup comes before the return to the pool, which may hand the instance out again.
            thing.DeathCleanup();
            ObjectPooling.Despawn(thing);
            // The step back makes up for the shift: when index 1 of three is removed, the third
            // moves to 1, and i goes to 0 and back to 1.
            things.RemoveAt(i--);
        }
    }

    static void ClearThings<T>(List<T> things) where T : WorldThing
    {
        // Living things are handed back too. DeathCleanup must not change this list, or the
        // foreach throws.
        foreach (var thing in things)
        {
            thing.DeathCleanup();
            ObjectPooling.Despawn(thing);
        }
        things.Clear();
    }

    public static void UpdateObstacles(float dt) => UpdateThings(currentObstacles, dt);

    public static void UpdatePickups(float dt) => UpdateThings(currentPickups, dt);

    public static void UpdateBreakables(float dt) => UpdateThings(currentBreakables, dt);

    public static void UpdateTrunks(float dt) => UpdateThings(currentTrunks, dt);

    public static void ClearObstacles() => ClearThings(currentObstacles);

    public static void ClearPickups() => ClearThings(currentPickups);

    public static void ClearBreakables() => ClearThings(currentBreakables);

    public static void ClearTrunks() => ClearThings(currentTrunks);
}
