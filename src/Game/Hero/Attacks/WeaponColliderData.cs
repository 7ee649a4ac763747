/*
 * Holds one weapon type's collider animations and finds them by type name once Initialize has
 * built the table.
 */
namespace Emberway;

public class WeaponColliderData
{
    public GearSubtype weaponType;
    public WeaponColliderAnimation[] animations = [];

    Dictionary<string, WeaponColliderAnimation> _animations = [];

    /// <summary>
    /// Throws if two animations share a type.
    /// </summary>
    public void Initialize() => _animations = animations.ToDictionary(animation => animation.type.ToString());

    public WeaponColliderAnimation? GetAnimation(string name) => _animations.GetValueOrDefault(name);
}
