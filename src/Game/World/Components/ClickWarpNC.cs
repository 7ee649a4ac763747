namespace Emberway;

/// <summary>An entrance that opens when the player taps it.</summary>
public sealed class ClickWarpNC : NodeComponent
{
    public ClickWarpDef? clickWarpDef;

    public override SceneObject? Spawn() => Game.CreateClickWarp(this, WorldPos).Object;
}
