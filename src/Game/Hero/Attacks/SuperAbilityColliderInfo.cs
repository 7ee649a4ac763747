namespace Emberway;

public partial class SuperAbilityColliderInfo
{
    public PlayerSuperAnimations type;
    public WeaponColliderFrame[] frames = [];
}
