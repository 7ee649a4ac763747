namespace Emberway;

/// <summary>An entrance that a tap opens.</summary>
public sealed class ClickWarpNC : NodeComponent
{
    public ClickWarpDef? clickWarpDef;

    public override SceneObject? Spawn() => Game.CreateClickWarp(this, WorldPos).Object;
}
