/*
 * Pairs one player animation with the weapon colliders of its frames.
 */
namespace Emberway;

public class WeaponColliderAnimation
{
    public PlayerAnimations type;
    public WeaponColliderFrame[] frames = [];
}
