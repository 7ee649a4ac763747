namespace Emberway;

/// <summary>A portal, and the area it leads to.</summary>
public sealed class WarpPortalNC : NodeComponent
{
    public WarpPortalType warpPortalType;
    public int areaId;

    public override SceneObject? Spawn() => Game.CreateWarpPortal(this, WorldPos).Object;
}
