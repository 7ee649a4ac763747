namespace Emberway;

/// <summary>A chest that stores the hero's loot.</summary>
public sealed class TrunkNC : NodeComponent
{
    public TrunkType trunkType;

    public override SceneObject? Spawn() => Game.CreateTrunk(this, WorldPos).Object;
}
