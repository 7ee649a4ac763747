/*
 * Holds a round weapon collider: on or off, radius and offset.
 */
namespace Emberway;

public class WeaponColliderCircle
{
    public bool enabled;
    public float radius;
    public float offsetX;
    public float offsetY;
}
