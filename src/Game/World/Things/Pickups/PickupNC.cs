/*
 * Spawns a pickup at the node's world position through Game.CreatePickup and returns its scene
 * object.
 */
namespace Emberway;

public sealed class PickupNC : NodeComponent
{
    public PickupType pickupType;

    public override SceneObject? Spawn() => Game.CreatePickup(this, WorldPos).Object;
}
