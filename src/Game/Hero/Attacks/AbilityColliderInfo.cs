namespace Emberway;

public partial class AbilityColliderInfo
{
    public PlayerAnimations type;
    public WeaponColliderFrame[] frames = [];
}
