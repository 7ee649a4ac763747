namespace Emberway;

public sealed class BreakableNC : NodeComponent
{
    public BreakableType breakableType;
    public SessionSecretType secretType;

    /// <summary>Ids of components that are disabled when this one has been broken.</summary>
    public List<int> onBreakCmpsToDisable = [];

    public bool broken;

    public override bool CanSpawnDuringCredits() => true;

    public override SceneObject? Spawn()
    {
        broken = false;
        return Game.CreateBreakable(this, WorldPos).Object;
    }
}
