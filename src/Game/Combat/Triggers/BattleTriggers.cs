namespace Emberway;

/// <summary>Effects that happen automatically on certain events. They are created anew for every run.</summary>
public static class BattleTriggers
{
    static readonly Dictionary<TriggerType, List<Action<Actor>>> _triggeredActions = [];
    static readonly List<BattleTriggerInst> _triggers = [];
    static bool initialized;

    /// <summary>Seconds since the start of the run, including pauses.</summary>
    public static float tick { get; private set; }

    /// <summary>Ends all triggers that are still active, so that no bonus reaches the next run.</summary>
    public static void InitializeForBattle()
    {
        Clear();
        initialized = true;
        _triggeredActions[TriggerType.OnAttack] = [];
        _triggeredActions[TriggerType.EnterCriticalHealth] = [];
    }

    [StaticReset]
    internal static void ResetStatics()
    {
        _triggers.Clear();
        Clear();
    }

    public static void Clear()
    {
        _triggers.ForEach(trigger => trigger.Abandon());
        _triggers.Clear();
        _triggeredActions.Clear();
        tick = 0;
        initialized = false;
    }

    public static void Tick(float dt) => tick += dt;

    /// <param name="level">The level of the gear that brings the trigger.</param>
    public static void RegisterTrigger(BattleTriggerDef newTrigger, Actor source, int level)
    {
        if (!initialized)
            return;
        var trigger = new BattleTriggerInst(newTrigger, source, level);
        _triggers.Add(trigger);
        Register(newTrigger.initiatedOn, trigger.Triggered);
        Register(newTrigger.concludedOn, trigger.EndTriggered);
    }

    static void Register(TriggerType type, Action<Actor> callback) => _triggeredActions.GetValueOrDefault(type)?.Add(callback);

    public static void RegisterGearPerkEffect(Player player, GearInstance gear, GearPerkDef perk)
    {
        if (perk.hasEffectTrigger)
            RegisterTrigger(perk.EffectTrigger, player, player.ClampedPowerLevelVal(gear.level));
    }

    /// <summary>Runs the triggers of that event in the order in which they were registered. A trigger may register others.</summary>
    public static void TriggerTripped(TriggerType trigger, Actor tripSource)
    {
        if (!_triggeredActions.TryGetValue(trigger, out var callbacks))
            return;
        for (var i = 0; i < callbacks.Count; i++)
            callbacks[i](tripSource);
    }
}
