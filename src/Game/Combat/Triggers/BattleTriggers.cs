namespace Emberway;

/// <summary>What happens by itself when something else does. Made anew for every run.</summary>
public static class BattleTriggers
{
    static readonly Dictionary<TriggerType, List<Action<Actor>>> _triggeredActions = [];
    static readonly List<BattleTriggerInst> _triggers = [];
    static bool initialized;

    /// <summary>Seconds since the run began, pauses included.</summary>
    public static float tick { get; private set; }

    /// <summary>What nobody has ended yet ends here: nothing that a trigger gave in one run reaches the next.</summary>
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

    /// <param name="level">Of the piece that brings the trigger.</param>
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

    /// <summary>In the order in which they were registered. One that is tripped may register others.</summary>
    public static void TriggerTripped(TriggerType trigger, Actor tripSource)
    {
        if (!_triggeredActions.TryGetValue(trigger, out var callbacks))
            return;
        for (var i = 0; i < callbacks.Count; i++)
            callbacks[i](tripSource);
    }
}
