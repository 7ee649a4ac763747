namespace Emberway.Engine;

/// <summary>Finds objects that templates refer to by name: the nearest one below the searching object, then below each of its parents.</summary>
static class UIFind
{
    public static SceneObject? Near(SceneObject from, string name)
    {
        for (var at = from.Transform; at is not null; at = at.Parent)
        {
            if (Below(at, name) is { } found)
                return found;
        }
        Log.Warning($"{from.Name} finds no object \"{name}\" near it");
        return null;
    }

    public static SceneObject? Below(Transform at, string name)
    {
        if (at.Name == name)
            return at.Object;
        for (var i = 0; i < at.ChildCount; i++)
        {
            if (Below(at.GetChild(i), name) is { } found)
                return found;
        }
        return null;
    }
}
