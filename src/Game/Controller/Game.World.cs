/*
 * Creates, ticks, removes and finds the things that stand on the road. A Create method spawns an
 * instance through Take, initialises it and only then appends it to its list. From there
 * UpdateThings ticks it until it reports IsGone, or ClearThings takes it away early; both run
 * DeathCleanup before the instance goes back to the pool. The queries read the same lists without
 * changing them, so list order, which is creation order, decides which of several candidates is
 * found. Props differ: they are effects held in currentProps, and are ended with Kill instead of
 * being despawned here.
 */
namespace Emberway;

/// <summary>All objects on the road, one list per type. They come from pools and return to them.</summary>
public sealed partial class Game
{
    /// <summary>
    /// The obstacle enters the list only after Init, so a pass over currentObstacles doesn't meet
    /// one whose type is still unset.
    /// </summary>
    public static Obstacle CreateObstacle(ObstacleType type, Vector2 position)
    {
        var obstacle = Take(Def.obstacleDefs.template, position);
        obstacle.Init(type);
        currentObstacles.Add(obstacle);
        return obstacle;
    }

    /// <summary>
    /// Builds on the overload that takes a type and links the node component afterwards. Init has
    /// therefore already run when nodeCmp is set and can't rely on it.
    /// </summary>
    public static Obstacle CreateObstacle(ObstacleNC component, Vector2 position)
    {
        var obstacle = CreateObstacle(component.obstacleType, position);
        obstacle.nodeCmp = component;
        return obstacle;
    }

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

    public static Switch CreateSwitch(SwitchNC component, Vector2 position)
    {
        // These flags live on the node component and not on the pooled switch, so a choice left
        // from an earlier use of the same component would otherwise still count for the new
        // switch.
        component.correctChoice = component.wrongChoice = false;
        return Create(currentSwitches, Def.switchDefs.switchTemplate, position, made => made.Init(component));
    }

    public static MapTrigger CreateMapTrigger(TriggerNC component, Vector2 position) =>
        Create(currentMapTriggers, Def.triggerDefs.triggerTemplate, position, made => made.Init(component));

    public static AreaSign CreateAreaSign(SplitAreaChoiceNC component, Vector2 position) =>
        Create(currentAreaSigns, Def.areaSignDefs.signTemplate, position, made => made.Init(component));

    public static GameModeChoiceSign CreateGameModeChoiceSign(GameModeChoiceNC component, Vector2 position) =>
        Create(currentGameModeChoiceSigns, Def.gameModeChoiceSignDefs.signTemplate, position, made => made.Init(component));

    public static WarpPortal CreateWarpPortal(WarpPortalNC component, Vector2 position) =>
        Create(currentWarpPortals, Def.warpPortalDefs.portalTemplate, position, made => made.Init(component));

    /// <summary>
    /// The template comes from a resource path instead of Def. If nothing is loaded, Take throws
    /// and names the type.
    /// </summary>
    public static Clickable CreateClickable(ClickableNC component, Vector2 position) =>
        Create(currentClickables, Resources.Load<Clickable>("World/Clickable"), position, made => made.Init(component));

    public static Merchant CreateMerchant(MerchantNC component, Vector2 position) =>
        Create(currentMerchants, Def.merchantDefs.merchantTemplate, position, made => made.Init(component));

    public static Emberprint CreateEmberprint(EmberprintNC component, Vector2 position) =>
        Create(currentEmberprints, Def.emberprintDefs.emberprintTemplate, position, made => made.Init(component));

    public static ClickWarp CreateClickWarp(ClickWarpNC component, Vector2 position) =>
        Create(currentClickWarps, Resources.Load<ClickWarp>("World/ClickWarp"), position, made => made.Init(component));

    /// <summary>
    /// Shared path for types whose setup fits in one callback. The order matters: init runs on a
    /// spawned instance that is not yet in the list, so anything init does by searching the list
    /// won't find it.
    /// </summary>
    static T Create<T>(List<T> things, T? template, Vector2 position, Action<T> init)
        where T : WorldThing
    {
        var made = Take(template, position);
        init(made);
        things.Add(made);
        return made;
    }

    /// <summary>
    /// A missing template fails here with the type's name, before the pool is asked for anything.
    /// The thing is placed at depth 0.
    /// </summary>
    static T Take<T>(T? template, Vector2 position)
        where T : WorldThing =>
        ObjectPooling.Spawn(template ?? throw new InvalidOperationException($"{typeof(T).Name} has no template"), new Vector3(position, 0))!;

    /// <summary>Ticks all objects of a list; those that have ended are removed in the same pass.</summary>
    static void UpdateThings<T>(List<T> things, float dt)
        where T : WorldThing
    {
        // The count is read again on each turn, so things appended by a Tick are still ticked in
        // this pass. A thing that ends during its own Tick stays in the list until the next pass.
        for (var i = 0; i < things.Count; i++)
        {
            var thing = things[i];
            if (!thing.IsGone)
            {
                thing.Tick(dt);
                continue;
            }
            // Cleanup comes first, because after Despawn the pool may hand the instance out again.
            thing.DeathCleanup();
            ObjectPooling.Despawn(thing);
            // Stepping back keeps the next thing from being skipped. With A, B, C and B gone at
            // index 1, C moves to index 1; i drops to 0, the loop raises it to 1, and C is ticked.
            things.RemoveAt(i--);
        }
    }

    static void ClearThings<T>(List<T> things)
        where T : WorldThing
    {
        // DeathCleanup must not add to or remove from this same list, since changing a list during
        // foreach throws. The list is emptied only after the loop for that reason.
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

    public static void UpdateSwitches(float dt) => UpdateThings(currentSwitches, dt);

    public static void UpdateMapTriggers(float dt) => UpdateThings(currentMapTriggers, dt);

    public static void UpdateAreaSigns(float dt) => UpdateThings(currentAreaSigns, dt);

    public static void UpdateGameModeChoiceSigns(float dt) => UpdateThings(currentGameModeChoiceSigns, dt);

    public static void UpdateWarpPortals(float dt) => UpdateThings(currentWarpPortals, dt);

    public static void UpdateClickables(float dt) => UpdateThings(currentClickables, dt);

    public static void UpdateMerchants(float dt) => UpdateThings(currentMerchants, dt);

    public static void UpdateClickWarps(float dt) => UpdateThings(currentClickWarps, dt);

    public static void ClearSwitches() => ClearThings(currentSwitches);

    public static void ClearMapTriggers() => ClearThings(currentMapTriggers);

    public static void ClearAreaSigns() => ClearThings(currentAreaSigns);

    public static void ClearGameModeChoiceSigns() => ClearThings(currentGameModeChoiceSigns);

    public static void ClearWarpPortals() => ClearThings(currentWarpPortals);

    public static void ClearMerchants() => ClearThings(currentMerchants);

    public static void ClearClickables() => ClearThings(currentClickables);

    public static void UpdateEmberprints(float dt) => UpdateThings(currentEmberprints, dt);

    public static void ClearEmberprints() => ClearThings(currentEmberprints);

    public static void ClearClickWarps() => ClearThings(currentClickWarps);

    public static void ClearObstacles() => ClearThings(currentObstacles);

    public static void ClearPickups() => ClearThings(currentPickups);

    public static void ClearBreakables() => ClearThings(currentBreakables);

    public static void ClearTrunks() => ClearThings(currentTrunks);

    // Queries about objects on the road, for the hero, companions and touches.

    public static bool ObstaclesWithinRadius(float radius, Vector2 position, out Vector2 firstPos, bool mustBeSlashable = false)
    {
        // Takes the first match in creation order, not the nearest. Obstacles without a definition
        // are passed over, and unslashable ones count only when mustBeSlashable is false.
        var found = currentObstacles.Find(obstacle =>
            obstacle.curDef is { } def && (def.slashable || !mustBeSlashable) && CircleWithinCircle(obstacle.Position, position, def.clickRadius, radius)
        );
        // Zero is also a possible place on the road, so callers must go by the returned bool and
        // not by the position.
        firstPos = found?.Position ?? Vector2.Zero;
        return found is not null;
    }

    public static bool PickupsWithinRadius(float radius, Vector2 position, out Vector2 firstPos)
    {
        // Reach and nearness are both measured at the collider's centre, while the position handed
        // out is the pickup's own. Pickups already taken or dead can still be in the list, so they
        // are filtered out.
        var found = Nearest(
            currentPickups,
            position,
            pickup => pickup.ColliderCenter,
            pickup => !pickup.isPickedUp && !pickup.isDead && CircleWithinCircle(pickup.ColliderCenter, position, pickup.curDef!.colliderRadius, radius)
        );
        firstPos = found?.Position ?? Vector2.Zero;
        return found is not null;
    }

    /// <summary>The lane of the right plate, or the hero's lane without one.</summary>
    public static bool SwitchesWithinRadius(float radius, Vector2 position, out LanePosition lanePos)
    {
        // Every set within reach offers its first visible, pressable plate on a correct lane, or
        // null if it has none. Of the plates found, the one from the set created last wins.
        var right = currentSwitches
            .Where(set => set.curDef is { } def && CircleWithinCircle(set.Position, position, def.stepOnRadius, radius))
            .Select(set => set.Plates.FirstOrDefault(plate => plate is { canPress: true, hidden: false } && plate.IsCorrectLane()))
            .LastOrDefault(plate => plate is not null);
        lanePos = right?.lanePosition ?? player.currentLane;
        return right is not null;
    }

    public static bool BreakablesWithinRadius(float radius, Vector2 position, out Vector2 closestPos)
    {
        // A breakable that is no longer alive can remain in the list until the next update, so the
        // state is checked as well as the distance.
        var found = Nearest(
            currentBreakables,
            position,
            breakable => breakable.Position,
            breakable =>
                breakable.state == Breakable.State.Alive && CircleWithinCircle(breakable.ColliderCenter, position, breakable.curDef!.colliderRadius, radius)
        );
        closestPos = found?.Position ?? Vector2.Zero;
        return found is not null;
    }

    /// <summary>At equal distance, the one that was created first.</summary>
    static T? Nearest<T>(List<T> things, Vector2 to, Func<T, Vector2> placeOf, Predicate<T> counts)
        where T : WorldThing
    {
        T? nearest = null;
        var least = float.MaxValue;
        foreach (var thing in things)
        {
            // Squared distances sort the same way as real ones and need no root. For squared
            // distances 9, 4 and 4, the second replaces the first, and the third is skipped
            // because 4 >= 4.
            if (!counts(thing) || Vector2.DistanceSquared(placeOf(thing), to) >= least)
                continue;
            least = Vector2.DistanceSquared(placeOf(thing), to);
            nearest = thing;
        }
        return nearest;
    }

    /// <summary>The factor by which obstacles reduce the top speed at a position; an obstacle that stops the hero ends the search.</summary>
    public static float ObstacleSpeedModifier(Vector2 worldPosition)
    {
        // Zero means that nothing slows the hero here, and 1 means a full stop.
        var modifier = 0f;
        foreach (var obstacle in currentObstacles)
        {
            // Slows must stay last in the condition: it writes to modifier, so it may run only for
            // an obstacle that still has health and covers the position.
            if (
                obstacle.curHeath > 0
                && obstacle.unwalkableBounds.Contains(new Vector3(worldPosition, 0))
                && Slows(obstacle.curDef!.stopsPlayer, obstacle.curDef.speedModifier, ref modifier)
            )
                break;
        }
        return modifier;
    }

    public static float BreakableSpeedModifier(Vector2 worldPosition)
    {
        // Works like ObstacleSpeedModifier, but on breakables. The two results are separate, so a
        // caller that needs both must combine them.
        var modifier = 0f;
        foreach (var breakable in currentBreakables)
        {
            if (
                breakable.curHeath > 0
                && breakable.unwalkableBounds.Contains(new Vector3(worldPosition, 0))
                && Slows(breakable.curDef!.stopsPlayer, breakable.curDef.speedModifier, ref modifier)
            )
                break;
        }
        return modifier;
    }

    /// <summary>Returns true when no further obstacle has to be checked.</summary>
    static bool Slows(bool stops, float speedModifier, ref float modifier)
    {
        // The value is overwritten, not added up. Overlapping things with 0.3 and then 0.5 give
        // 0.5; one that stops the hero gives 1 and ends the caller's loop.
        modifier = stops ? 1 : speedModifier;
        return modifier >= 1;
    }

    /// <summary>
    /// Without a predicate the result is empty, not the whole list. FindAll builds a new list, so
    /// callers may change the result without touching currentObstacles.
    /// </summary>
    public static List<Obstacle> GetCurrentObjectsThatPass(Predicate<Obstacle>? predicate) => predicate is null ? [] : currentObstacles.FindAll(predicate);

    /// <summary>
    /// Any missing link, from the hero to the section's node, gives false.
    /// </summary>
    public static bool EmberprintStationActive() =>
        player.OrNone()?.onSection.OrNone()?.currentNode?.emberprints.Exists(station => station.state == NodeComponent.State.Active) ?? false;

    public static PlayerControlNC? GetPlayerControlOfType(PlayerControlNC.PlayerControlType type) =>
        Map.currentSection.OrNone()?.currentNode?.GetPlayerControlOfType(type);

    /// <summary>Whether a touch began in the area in this step.</summary>
    public static bool ClickingWithinRadius(Vector2 position, float radius)
    {
        // A tap that turns the page of a dialogue isn't meant for the crate behind it.
        if (!CameraController.mainCam.Exists() || UI.IsShowingPopup())
            return false;
        foreach (var touch in Input.Touches)
        {
            // Touches are in screen coordinates, so they are converted first; depth is dropped
            // because the distance is measured on the road's plane. Only the Began phase counts,
            // so a finger that is held or slides into the area doesn't trigger.
            var place = CameraController.mainCam.ScreenToWorld(touch.Position);
            if (touch.Phase == TouchPhase.Began && Vector2.Distance(new Vector2(place.X, place.Y), position) <= radius)
                return true;
        }
        return false;
    }

    public static bool PlayerWithinRadius(Vector2 center, float radius) => player.Exists() && PlayerWithinRadius(player, center, radius);

    /// <summary>
    /// Comparing squares avoids the root, and the edge counts as inside: with radius 2, a hero 2
    /// away gives 4 &lt;= 4. The hero must exist; the overload without a hero checks that first.
    /// </summary>
    public static bool PlayerWithinRadius(Player hero, Vector2 center, float radius) => Vector2.DistanceSquared(hero.Position, center) <= radius * radius;

    /// <summary>
    /// Distance in world units that a prop may lie below the lower screen edge before it is
    /// removed. With the edge at 10, a prop at 8 stays and one at 7.9 goes.
    /// </summary>
    const float PropMargin = 2;

    /// <summary>
    /// Gives null for a missing component or one that isn't a PropNC, so callers can pass any node
    /// component.
    /// </summary>
    public static GenEffect? CreateProp(NodeComponent? component, Vector2 position)
    {
        if (component is not PropNC prop)
            return null;
        var effect = CreateGenEffect(position, prop.genEffectType, prop.paletteOverride, null, 1, null, prop.flipOnX, false);
        effect.flipOnX = prop.flipOnX;
        effect.autoDisposeWhenFinished = prop.destroyWhenFinished;
        currentProps.Add(effect);
        return effect;
    }

    /// <summary>The props are ticked with the effects; here they are only removed when they have left the screen.</summary>
    public static void UpdateProps()
    {
        // Runs backwards so that a removal shifts only props that were already checked. Kill is
        // also called on props that are dead already.
        for (var i = currentProps.Count - 1; i >= 0; i--)
        {
            var prop = currentProps[i];
            if (!prop.dead && prop.Transform.Position.Y + PropMargin >= CameraController.Min.Y)
                continue;
            prop.Kill();
            currentProps.RemoveAt(i);
        }
    }

    public static void ClearProps()
    {
        foreach (var prop in currentProps)
            prop.Kill();
        currentProps.Clear();
    }

    public static List<GenEffect> GetCurrentPropsOfType(GenEffectType type) => currentProps.FindAll(prop => prop.currentDef?.type == type);

    /// <summary>
    /// The oldest match, or null if there is none; TutorialEmberCR finds the ember this way and
    /// skips the merge on null. A prop without a current definition doesn't match any type.
    /// </summary>
    public static GenEffect? GetPropOfType(GenEffectType type) => currentProps.Find(prop => prop.currentDef?.type == type);
}
