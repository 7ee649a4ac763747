/*
 * Holds a box-shaped weapon collider: on or off, size, offset and angle.
 */
namespace Emberway;

public class WeaponColliderBox
{
    public bool enabled;
    public float width;
    public float height;
    public float offsetX;
    public float offsetY;
    public float angle;
}
