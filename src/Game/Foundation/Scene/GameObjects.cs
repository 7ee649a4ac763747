/*
 * Builds a new object, adds the listed component types and places it under a parent; the shorter
 * overloads end in the one that takes a list.
 */
namespace Emberway.Utils;

/// <summary>Scene objects that are created at run time: containers and objects with a sprite.</summary>
public static class GameObjects
{
    public static Transform Create(string name, Transform? parent, bool worldPositionStays) => Create(name, [], parent, worldPositionStays);

    public static Transform Create(string name, Type kind, Transform? parent, bool worldPositionStays) => Create(name, [kind], parent, worldPositionStays);

    public static Transform Create(string name, List<Type> kinds, Transform? parent, bool worldPositionStays)
    {
        var made = new SceneObject(name);
        // Components are added in list order, before the parent is set.
        foreach (var kind in kinds)
            made.Add(kind);
        made.Transform.SetParent(parent, worldPositionStays);
        return made.Transform;
    }
}
