namespace Emberway;

/// <summary>What happens by itself when something else does.</summary>
public static class BattleTriggers
{
    public static void Tick(float dt) { }

    public static void TriggerTripped(TriggerType trigger, Actor tripSource) { }
}
