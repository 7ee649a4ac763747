namespace Emberway;

public class AbilityColliderInfo
{
    public PlayerAnimations type;
    public WeaponColliderFrame[] frames = [];
}
