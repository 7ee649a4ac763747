/*
 * Lets code that holds a component add, look up and switch things on the object that owns it.
 */
namespace Emberway;

public static class OV_ComponentExtension
{
    public static T AddComponent<T>(this Component c)
        where T : Component, new() => c.Object.Add<T>();

    public static Component AddComponent(this Component c, Type kind) => c.Object.Add(kind);

    public static T GetOrAddComponent<T>(this Component c)
        where T : Component, new() => c.Object.GetOrAdd<T>();

    /// <summary>
    /// Goes through the SceneObject extension, where a component of a derived type also counts as a
    /// match.
    /// </summary>
    public static Component GetOrAddComponent(this Component c, Type kind) => c.Object.GetOrAddComponent(kind);

    /// <summary>Activates or deactivates the component's object; null and destroyed components are ignored.</summary>
    public static void SetActive(this Component? c, bool value) => c.OrNone()?.Object.SetActive(value);
}
