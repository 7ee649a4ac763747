/*
 * Holds one frame's weapon colliders, a box and a circle, and two flags.
 */
namespace Emberway;

public class WeaponColliderFrame
{
    public bool additionalHit;
    public bool freezeShadow;
    public WeaponColliderBox boxCollider = new();
    public WeaponColliderCircle circleCollider = new();
}
