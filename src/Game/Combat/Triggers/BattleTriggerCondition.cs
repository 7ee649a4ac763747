/*
 * Decides whether a trigger may start or end. Spawn builds the condition for a definition, and a
 * container also spawns its appended conditions, which may be containers themselves. The base
 * Evaluate leaves the list to ConditionalEvaluator, while the subclasses test the number of
 * enemies, the time passed or the acting actor. Reset belongs after each run, because the time
 * condition measures from it.
 */
namespace Emberway;

/// <summary>A condition under which a trigger starts or ends. This class holds a list of other conditions.</summary>
public class BattleTriggerCondition : ICondition
{
    protected readonly BattleTriggerConditionDef _definition;

    protected BattleTriggerCondition(BattleTriggerConditionDef def, Actor triggerSource)
    {
        _definition = def;
        // CanAppend reads _definition, which must therefore be set first. Types other than
        // Container get an empty list, even if their definition names appended conditions.
        AppendedConditions = CanAppend ? SpawnAll(def.appendedConditions, triggerSource) : [];
    }

    public ConditionAppending Appending => _definition.appending;

    public List<ICondition> AppendedConditions { get; }

    public bool CanAppend => _definition.conditionType == TriggerActionConditionType.Container;

    public int LastFalse { get; set; }

    public int LastTrue { get; set; }

    /// <param name="arg">The actor who has set off the trigger.</param>
    public virtual bool Evaluate(object? arg) => ConditionalEvaluator.EvaluateConditions(AppendedConditions, LastFalse, LastTrue, arg);

    /// <summary>Called when the trigger has run.</summary>
    public virtual void Reset() { }

    public static List<ICondition> SpawnAll(BattleTriggerConditionDef[] defs, Actor triggerSource) => [.. defs.Select(def => Spawn(def, triggerSource))];

    /// <summary>
    /// The base class serves for containers and also for types without a class of their own, whose
    /// list stays empty.
    /// </summary>
    public static BattleTriggerCondition Spawn(BattleTriggerConditionDef def, Actor triggerSource) =>
        def.conditionType switch
        {
            TriggerActionConditionType.EnemiesOnScreen => new BattleTriggerEnemiesOnscreenCondition(def, triggerSource),
            TriggerActionConditionType.LimitedTimeInterval => new BattleTriggerTimeCondition(def, triggerSource),
            TriggerActionConditionType.Source => new BattleTriggerSourceCondition(def, triggerSource),
            _ => new BattleTriggerCondition(def, triggerSource),
        };
}

public sealed class BattleTriggerEnemiesOnscreenCondition(BattleTriggerConditionDef def, Actor triggerSource) : BattleTriggerCondition(def, triggerSource)
{
    public override bool Evaluate(object? arg) =>
        ConditionalEvaluator.OperatorEvaluate(ActorFactory.currentOnScreenMonsters.Count, _definition.number, _definition.comparisonType);
}

/// <summary>Holds when that many seconds have passed since the last time.</summary>
public sealed class BattleTriggerTimeCondition(BattleTriggerConditionDef def, Actor triggerSource) : BattleTriggerCondition(def, triggerSource)
{
    /// <summary>
    /// With a number of 5 at tick 100, a condition that starts ready gets the stamp 95 and holds as
    /// soon as the tick passes 100; otherwise it holds after 105.
    /// </summary>
    float lastTriggeredTimestamp = BattleTriggers.tick - (def.timeStartsReady ? def.number : 0);

    public override bool Evaluate(object? arg) => BattleTriggers.tick - lastTriggeredTimestamp > _definition.number;

    /// <summary>
    /// The next wait counts from this call, not from the moment when the condition first held.
    /// </summary>
    public override void Reset() => lastTriggeredTimestamp = BattleTriggers.tick;
}

/// <summary>Whether the trigger's owner or another actor has set it off.</summary>
public sealed class BattleTriggerSourceCondition(BattleTriggerConditionDef def, Actor triggerSource) : BattleTriggerCondition(def, triggerSource)
{
    readonly Actor _source = triggerSource;

    /// <summary>
    /// Compares two truth values: with isSelf the actor must be the owner, without it any other
    /// actor will do. An argument that is null or no actor fails in both cases.
    /// </summary>
    public override bool Evaluate(object? arg) => arg is Actor actor && actor == _source == _definition.isSelf;
}
