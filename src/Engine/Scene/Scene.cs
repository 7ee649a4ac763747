using System.Numerics;

namespace Emberway.Engine;

/// <summary>All objects in the world, and the only place where they are removed.</summary>
public static class Scene
{
    static readonly List<SceneObject> roots = [];
    static readonly List<SceneObject> doomed = [];

    public static IReadOnlyList<SceneObject> Roots => roots;

    internal static void AddRoot(SceneObject item)
    {
        if (!item.IsTemplate)
            roots.Add(item);
    }

    internal static void RemoveRoot(SceneObject item) => roots.Remove(item);

    /// <summary>Creates a copy of a template with the same name, and places it before any of its callbacks is called.</summary>
    public static SceneObject Instantiate(SceneObject template, Vector3 position = default, float rotation = 0, Transform? parent = null)
    {
        var source = template.Template ?? throw new ArgumentException($"{template.Name} is no template");
        var copy = source.Build(false);
        copy.Transform.SetParent(parent, false);
        if (parent is null)
            AddRoot(copy);
        if (position != default)
            copy.Transform.Position = position;
        if (rotation != 0)
            copy.Transform.Rotation = rotation;
        copy.SetActive(source.Active);
        return copy;
    }

    /// <summary>Creates a copy of the template with this component, and returns the copy's component.</summary>
    public static T Instantiate<T>(T template, Vector3 position = default, float rotation = 0, Transform? parent = null)
        where T : Component => (T)Instantiate(template.Object, position, rotation, parent).Components[template.Object.Components.IndexOf(template)];

    static int IndexOf<T>(this IReadOnlyList<Component> list, T item)
        where T : Component
    {
        for (var i = 0; i < list.Count; i++)
        {
            if (list[i] == item)
                return i;
        }
        return -1;
    }

    /// <summary>The first active object of exactly that name.</summary>
    public static SceneObject? Find(string name)
    {
        foreach (var root in roots)
        {
            if (Find(root, name) is { } found)
                return found;
        }
        return null;
    }

    static SceneObject? Find(SceneObject at, string name)
    {
        if (!at.ActiveInTree)
            return null;
        if (at.Name == name)
            return at;
        for (var i = 0; i < at.Transform.ChildCount; i++)
        {
            if (Find(at.Transform.GetChild(i).Object, name) is { } found)
                return found;
        }
        return null;
    }

    public static T? FindComponent<T>()
        where T : class
    {
        foreach (var root in roots)
        {
            if (root.GetInChildren<T>() is { } found)
                return found;
        }
        return null;
    }

    internal static void DestroyLater(SceneObject item)
    {
        if (!item.Destroyed)
            doomed.Add(item);
    }

    /// <summary>Removes destroyed objects; called once, at the end of a step.</summary>
    public static void Sweep()
    {
        for (var i = 0; i < doomed.Count; i++)
            doomed[i].DestroyNow();
        doomed.Clear();
    }

    public static void Clear()
    {
        while (roots.Count > 0)
            roots[^1].DestroyNow();
        doomed.Clear();
    }
}
