/*
 * Runs one configured action of a trigger. Spawn picks the subclass for a definition;
 * PerformAction finds the targets and calls PerformActionOnTarget for each, and EndAction later
 * calls EndActionOnTarget for those that are still there. Both share _targets, so a new
 * PerformAction replaces the targets that EndAction will see. The delays are only reported here;
 * no method of this class waits for them.
 */
namespace Emberway;

/// <summary>One action of a trigger, carried out for each of its targets.</summary>
public abstract class BattleTriggerAction(int level, Actor actorSource, TriggerActionDef definition)
{
    protected readonly TriggerActionDef _definition = definition;
    protected readonly int _level = level;
    protected readonly Actor _actorSource = actorSource;

    /// <summary>The targets of the last execution. Some may be gone when the action ends.</summary>
    readonly List<Living<Actor>> _targets = [];

    protected Player? Hero => _actorSource as Player;

    public float StartDelay => _definition.actionStartDelay;

    public float EndDelay => _definition.actionEndDelay;

    /// <param name="target">Null for a place on the screen.</param>
    protected abstract void PerformActionOnTarget(Actor? target, Vector2 place);

    protected virtual void EndActionOnTarget(Actor target) { }

    public void PerformAction()
    {
        _targets.Clear();
        if (_definition.target == ActionTargetType.RelativeScreenPosition)
        {
            // The offsets are fractions of the camera bounds here, not world distances: 0.5 and
            // 0.5 give the centre. The offset type is not applied, and as no target is recorded,
            // EndAction has nothing to end.
            var screen = CameraController.worldBounds;
            PerformActionOnTarget(null, screen.Min.Vec2() + screen.Size.Vec2() * new Vector2(_definition.targetOffsetX, _definition.targetOffsetY));
            return;
        }
        _targets.AddRange(FindTargets().Select(target => new Living<Actor>(target)));
        foreach (var target in _targets)
        {
            // Checked right before each call, since the action on an earlier target may have
            // removed a later one. Without a location in the definition the place is (0, 0).
            if (target.Value is { } actor)
                PerformActionOnTarget(actor, _definition.HasLocation ? PlaceNear(actor) : default);
        }
    }

    Vector2 PlaceNear(Actor actor) =>
        actor.Transform.Position.Vec2() + FindOffset(new Vector2(_definition.targetOffsetX, _definition.targetOffsetY), _definition.offsetType);

    public void EndAction()
    {
        foreach (var target in _targets)
        {
            if (target.Value is { } actor)
                EndActionOnTarget(actor);
        }
        // Emptied so that a second EndAction does not end the action twice on the same target.
        _targets.Clear();
    }

    /// <summary>A negative number means all actors on the screen.</summary>
    List<Actor> FindTargets()
    {
        // With int.MaxValue the Take calls below let all candidates through, while a count of 0
        // leaves none.
        var count = _definition.targetCount < 0 ? int.MaxValue : _definition.targetCount;
        switch (_definition.target)
        {
            case ActionTargetType.Self:
                return [_actorSource];
            // Both types give the one player, whatever targetCount says.
            case ActionTargetType.RandomPlayers or ActionTargetType.ClosestPlayers:
                return [Game.player];
            // This guarded case must stand before the plain one, which would otherwise catch it.
            // It takes the monsters on the screen, while the plain one draws from the whole active
            // list.
            case ActionTargetType.RandomMonsters when _definition.targetCount < 0:
                return [.. ActorFactory.currentOnScreenMonsters];
            case ActionTargetType.RandomMonsters:
                // FindAll makes a new list, so the shuffle leaves the order of the factory's list
                // alone.
                var monsters = ActorFactory.activeMonsterList.FindAll(monster => monster.IsAlive());
                monsters.Shuffle();
                return [.. monsters.Take(count)];
            case ActionTargetType.ClosestMonsters:
                // The position handed over is that of the action's owner. Take keeps the first
                // entries, so the choice depends on the order of the returned list.
                var closest = ActorFactory.GetOnScreenMonstersClosestToPlayer(_actorSource.Transform.Position, float.MaxValue);
                return [.. closest.Select(found => found.Key).Where(monster => monster.IsAlive()).Take(count)];
            default:
                return [];
        }
    }

    /// <summary>
    /// An offset of (3, 2) becomes, with Random, a point between -3 and 3 by -2 and 2; with
    /// RandomFlip, 3 or -3 by 2 or -2. Each axis is drawn separately, and the types for X or Y
    /// leave the other axis unchanged.
    /// </summary>
    public static Vector2 FindOffset(Vector2 offset, TargetOffsetType offsetType) =>
        offsetType switch
        {
            TargetOffsetType.Random => new Vector2(Spread(offset.X), Spread(offset.Y)),
            TargetOffsetType.RandomFlipX => offset with { X = Flip(offset.X) },
            TargetOffsetType.RandomFlipY => offset with { Y = Flip(offset.Y) },
            TargetOffsetType.RandomFlip => new Vector2(Flip(offset.X), Flip(offset.Y)),
            TargetOffsetType.RandomX => offset with { X = Spread(offset.X) },
            TargetOffsetType.RandomY => offset with { Y = Spread(offset.Y) },
            _ => offset,
        };

    static float Spread(float value) => Rng.Range(-value, value);

    static float Flip(float value) => Utils.Random.Bool() ? value : -value;

    /// <summary>
    /// Returns null for an action type that has no class, so the caller must check the result.
    /// </summary>
    public static BattleTriggerAction? Spawn(int level, Actor actorSource, TriggerActionDef def) =>
        def.actionType switch
        {
            TriggerAction.GenEffect => new BattleTriggerGenEffectAction(level, actorSource, def),
            TriggerAction.StatusEffect => new BattleTriggerStatusEffectAction(level, actorSource, def),
            TriggerAction.AttributeChange => new BattleTriggerAttributeAction(level, actorSource, def),
            TriggerAction.BattleEffect => new BattleTriggerBattleEffectAction(level, actorSource, def),
            TriggerAction.CameraShake => new BattleTriggerCameraShakeAction(level, actorSource, def),
            TriggerAction.SpawnProjectile => new BattleTriggerSpawnProjectileAction(level, actorSource, def),
            TriggerAction.GlobalColorChange => new BattleTriggerGlobalColorAction(level, actorSource, def),
            TriggerAction.PlaySound => new BattleTriggerActionPlaySound(level, actorSource, def),
            _ => null,
        };
}
