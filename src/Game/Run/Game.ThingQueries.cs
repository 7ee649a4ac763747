/*
 * Answers questions of place about the obstacles, pickups and breakables in the lists of Game, and
 * about the hero, the current node and the touches. The radius searches give a bool and a
 * position, which is zero when nothing was found, so callers must go by the bool. The speed
 * modifiers go through the things whose unwalkable bounds contain a point and let Slows decide
 * when to stop.
 */
namespace Emberway;

/// <summary>What the hero, his helper and the player's finger ask about the things on the road.</summary>
public sealed partial class Game
{
    public static bool ObstaclesWithinRadius(float radius, Vector2 position, out Vector2 firstPos, bool mustBeSlashable = false)
    {
        // Find gives the first match in list order, which needn't be the nearest. An obstacle
        // without a definition is passed over.
        var found = currentObstacles.Find(obstacle => obstacle.curDef is { } def && (def.slashable || !mustBeSlashable)
            && CircleWithinCircle(obstacle.Position, position, def.clickRadius, radius));
        firstPos = found?.Position ?? Vector2.Zero;
        return found is not null;
    }

    public static bool PickupsWithinRadius(float radius, Vector2 position, out Vector2 firstPos)
    {
        // Distance is measured to the collider's centre, but the caller gets the pickup's
        // Position.
        var found = Nearest(currentPickups, position, pickup => pickup.ColliderCenter,
            pickup => !pickup.isPickedUp && !pickup.isDead && CircleWithinCircle(pickup.ColliderCenter, position, pickup.curDef!.colliderRadius, radius));
        firstPos = found?.Position ?? Vector2.Zero;
        return found is not null;
    }

    public static bool BreakablesWithinRadius(float radius, Vector2 position, out Vector2 closestPos)
    {
        // The collider's centre decides whether a breakable is in reach, its Position which one is
        // nearest.
        var found = Nearest(currentBreakables, position, breakable => breakable.Position,
            breakable => breakable.state == Breakable.State.Alive && CircleWithinCircle(breakable.ColliderCenter, position, breakable.curDef!.colliderRadius, radius));
        closestPos = found?.Position ?? Vector2.Zero;
        return found is not null;
    }

    /// <summary>Of equals the one that has stood longest.</summary>
    static T? Nearest<T>(List<T> things, Vector2 to, Func<T, Vector2> placeOf, Predicate<T> counts) where T : WorldThing
    {
        T? nearest = null;
        var least = float.MaxValue;
        foreach (var thing in things)
        {
            // With >= a later thing at the same distance doesn't replace an earlier one: squared
            // distances of 9, 4 and 4 give the second thing.
            if (!counts(thing) || Vector2.DistanceSquared(placeOf(thing), to) >= least)
                continue;
            least = Vector2.DistanceSquared(placeOf(thing), to);
            nearest = thing;
        }
        return nearest;
    }

    /// <summary>The part of his top speed that obstacles take from whoever stands there: one that stops him answers at once.</summary>
    public static float ObstacleSpeedModifier(Vector2 worldPosition)
    {
        var modifier = 0f;
        // Each living obstacle under the point overwrites the modifier: 0.3 followed by 0.5 leaves
        // 0.5. One that stops the hero gives 1 and ends the loop.
        foreach (var obstacle in currentObstacles)
        {
            if (obstacle.curHeath > 0 && obstacle.unwalkableBounds.Contains(new Vector3(worldPosition, 0)) && Slows(obstacle.curDef!.stopsPlayer, obstacle.curDef.speedModifier, ref modifier))
                break;
        }
        return modifier;
    }

    public static float BreakableSpeedModifier(Vector2 worldPosition)
    {
        var modifier = 0f;
        foreach (var breakable in currentBreakables)
        {
            if (breakable.curHeath > 0 && breakable.unwalkableBounds.Contains(new Vector3(worldPosition, 0)) && Slows(breakable.curDef!.stopsPlayer, breakable.curDef.speedModifier, ref modifier))
                break;
        }
        return modifier;
    }

    /// <summary>True when nothing further has to be asked.</summary>
    static bool Slows(bool stops, float speedModifier, ref float modifier)
    {
        // Written even when the answer is false, so the caller keeps the value of a thing that
        // only slows. A speedModifier of 1 or more ends the search just as a full stop does.
        modifier = stops ? 1 : speedModifier;
        return modifier >= 1;
    }

    /// <summary>
    /// No predicate means no obstacles, not all of them. The list is a new one, so changing it
    /// leaves currentObstacles alone.
    /// </summary>
    public static List<Obstacle> GetCurrentObjectsThatPass(Predicate<Obstacle>? predicate) => predicate is null ? [] : currentObstacles.FindAll(predicate);

    /// <summary>
    /// False as soon as the hero, his section or its node is missing.
    /// </summary>
    public static bool EmberprintStationActive() =>
        player.OrNone()?.onSection.OrNone()?.currentNode?.emberprints.Exists(station => station.state == NodeComponent.State.Active) ?? false;

    /// <summary>
    /// Goes by the map's current section, not by the one the hero is on.
    /// </summary>
    public static PlayerControlNC? GetPlayerControlOfType(PlayerControlNC.PlayerControlType type) =>
        Map.currentSection.OrNone()?.currentNode?.GetPlayerControlOfType(type);

    /// <summary>A finger that came down this step.</summary>
    public static bool ClickingWithinRadius(Vector2 position, float radius)
    {
        if (!CameraController.mainCam.Exists())
            return false;
        foreach (var touch in Input.Touches)
        {
            var place = CameraController.mainCam.ScreenToWorld(touch.Position);
            // Only the Began phase counts, so a finger that stays down doesn't answer again on
            // later steps.
            if (touch.Phase == TouchPhase.Began && Vector2.Distance(new Vector2(place.X, place.Y), position) <= radius)
                return true;
        }
        return false;
    }

    public static bool PlayerWithinRadius(Vector2 center, float radius) => player.Exists() && PlayerWithinRadius(player, center, radius);

    /// <summary>
    /// Compares squares, which saves a root, and the edge counts: from (0, 0) to (3, 4) with radius
    /// 5 is 25 &lt;= 25.
    /// </summary>
    public static bool PlayerWithinRadius(Player hero, Vector2 center, float radius) => Vector2.DistanceSquared(hero.Position, center) <= radius * radius;
}
