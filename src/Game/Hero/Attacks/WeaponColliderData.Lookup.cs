/*
 * Finds a weapon's collider animation by its type's name; until Initialize has run, lookups give
 * null.
 */
namespace Emberway;

public partial class WeaponColliderData
{
    Dictionary<string, WeaponColliderAnimation> _animations = [];

    public void Initialize() => _animations = animations.ToDictionary(animation => animation.type.ToString());

    public WeaponColliderAnimation? GetAnimation(string name) => _animations.GetValueOrDefault(name);
}
