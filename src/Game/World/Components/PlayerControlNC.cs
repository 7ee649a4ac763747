namespace Emberway;

/// <summary>Makes the hero do things in order when he comes by, once. Warps use its place too.</summary>
public sealed partial class PlayerControlNC : NodeComponent
{
    public List<PlayerControlType> controlTypes = [];
    public int additionalValue;
    public string chara = "";

    public override void Tick(float dt)
    {
        if (!Game.PlayerWithinRadius(WorldPos, radius) || Game.player!.currentArea is null)
            return;
        state = State.Dead;
        foreach (var control in controlTypes)
            Perform(control, Game.player!);
    }
}
