namespace Emberway;

public partial class WeaponColliderData
{
    public GearSubtype weaponType;
    public WeaponColliderAnimation[] animations = [];
}
