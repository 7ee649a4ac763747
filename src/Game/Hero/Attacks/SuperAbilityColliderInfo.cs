/*
 * Pairs one super animation with the weapon colliders of its frames.
 */
namespace Emberway;

public class SuperAbilityColliderInfo
{
    public PlayerSuperAnimations type;
    public WeaponColliderFrame[] frames = [];
}
