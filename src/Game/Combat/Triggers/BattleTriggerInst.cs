/*
 * Runs a trigger's actions in a coroutine when its starting event arrives and its conditions hold,
 * and ends them on the concluding event or when the run is cleared. BattleTriggers registers
 * Triggered and EndTriggered as callbacks for the two events. Both paths share _activated: Abandon
 * clears it, and the coroutine looks at it before each action.
 */
namespace Emberway;

/// <summary>One trigger of the current run: when it starts, what it does and when it ends.</summary>
public sealed class BattleTriggerInst
{
    readonly List<ICondition> _initConditions;
    readonly List<ICondition> _concludeConditions;
    readonly BattleTriggerAction[] _actions;
    readonly int _initlastTrue;
    readonly int _initlastFalse;
    readonly int _concludelastTrue;
    readonly int _concludelastFalse;
    bool _activated;

    public BattleTriggerInst(BattleTriggerDef def, Actor source, int level)
    {
        _initConditions = BattleTriggerCondition.SpawnAll(def.initiateConditions, source);
        _concludeConditions = BattleTriggerCondition.SpawnAll(def.concludeConditions, source);
        // AssignValues gives true before false, while EvaluateConditions takes false before true;
        // both are ints, so a swap would still compile.
        ConditionalEvaluator.SetLastRequiredCheck(_initConditions).AssignValues(out _initlastTrue, out _initlastFalse);
        ConditionalEvaluator.SetLastRequiredCheck(_concludeConditions).AssignValues(out _concludelastTrue, out _concludelastFalse);
        // OfType drops a null from Spawn, so the loops over _actions need no null check.
        _actions = [.. def.actions.Select(action => BattleTriggerAction.Spawn(level, source, action)).OfType<BattleTriggerAction>()];
    }

    public void Triggered(Actor tripSource)
    {
        if (!ConditionalEvaluator.EvaluateConditions(_initConditions, _initlastFalse, _initlastTrue, tripSource))
            return;
        _activated = true;
        Game.StartRunCR(TriggeredCR());
    }

    /// <summary>The time between two starts counts from the end of the last execution.</summary>
    IEnumerator TriggeredCR()
    {
        foreach (var action in _actions)
        {
            if (action.StartDelay > 0)
                yield return Wait.SecondsWhile(action.StartDelay, Game.NotPaused);
            // Checked after the wait, because Abandon may have run during the delay.
            if (!_activated)
                break;
            action.PerformAction();
            if (action.EndDelay > 0)
                yield return Wait.SecondsWhile(action.EndDelay, Game.NotPaused);
        }
        // Also reached after the break, so an abandoned execution resets its conditions too.
        foreach (var condition in _initConditions.OfType<BattleTriggerCondition>())
            condition.Reset();
    }

    public void EndTriggered(Actor tripSource)
    {
        // _activated stays true after the coroutine has finished, so a later event can still end
        // actions already performed.
        if (_activated && ConditionalEvaluator.EvaluateConditions(_concludeConditions, _concludelastFalse, _concludelastTrue, tripSource))
            Abandon();
    }

    public void Abandon()
    {
        _activated = false;
        // Ends each action, even one whose turn never came; BattleTriggers.Clear also abandons
        // triggers that never started.
        foreach (var action in _actions)
            action.EndAction();
    }
}
