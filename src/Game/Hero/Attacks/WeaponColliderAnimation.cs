namespace Emberway;

public partial class WeaponColliderAnimation
{
    public PlayerAnimations type;
    public WeaponColliderFrame[] frames = [];
}
