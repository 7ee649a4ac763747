namespace Emberway;

/// <summary>A merchant's stall beside the road.</summary>
public sealed class MerchantNC : NodeComponent
{
    public MerchantType merchantType;

    public override SceneObject? Spawn() => Game.CreateMerchant(this, WorldPos).Object;
}
