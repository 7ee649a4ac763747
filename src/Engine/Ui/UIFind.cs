namespace Emberway.Engine;

/// <summary>How templates name other objects: the nearest of that name, below the asking object, then below each one above it.</summary>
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
