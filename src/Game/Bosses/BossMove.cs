namespace Emberway;

/// <summary>What a boss does in one of its states.</summary>
/// <param name="name">The state's name in the boss's definition.</param>
/// <param name="busy">How long the action takes once the boss has arrived, in seconds. The state must last longer; 0 when it can end at any time.</param>
/// <param name="begin">Called when the boss enters the state.</param>
public sealed class BossMove(string name, float busy, Action<BossState> begin)
{
    public string Name => name;

    public float Busy => busy;

    public void Begin(BossState state) => begin(state);
}
