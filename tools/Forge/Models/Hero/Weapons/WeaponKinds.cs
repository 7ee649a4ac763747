namespace Emberway.Forge;

public static class WeaponKinds
{
    /// <summary>The distance from the grip to the point, in units.</summary>
    public static float BladeLength(this WeaponKind kind) =>
        kind switch
        {
            WeaponKind.Sword => 0.56f,
            WeaponKind.Staff => 0.62f,
            WeaponKind.Axe => 0.5f,
            WeaponKind.Dagger => 0.36f,
            WeaponKind.Spear => 0.76f,
            _ => 0.44f,
        };
}
