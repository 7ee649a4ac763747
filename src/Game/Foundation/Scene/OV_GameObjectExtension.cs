/*
 * Wraps a scene object's active switch, component lookup and child list; most overloads for
 * components just pass on to their object. GetChildren supplies the direct children for
 * DestroyAllChildren and for the tag search, which calls itself to go deeper. It reads them
 * lazily, so the child list must not shrink during a loop over it.
 */
namespace Emberway;

/// <summary>Extensions for showing, hiding and finding scene objects.</summary>
public static class OV_GameObjectExtension
{
    public static void Show(this SceneObject go) => go.SetActive(true);

    public static void Show(this Component c) => c.Object.Show();

    public static void Hide(this SceneObject go) => go.SetActive(false);

    public static void Hide(this Component c) => c.Object.Hide();

    public static void ShowIfHidden(this SceneObject go) => go.SetActive(true);

    public static void ShowIfHidden(this Component c) => c.Object.Show();

    public static void HideIfShown(this SceneObject go) => go.SetActive(false);

    public static void HideIfShown(this Component c) => c.Object.Hide();

    public static void SetActiveIfNot(this SceneObject go, bool value) => go.SetActive(value);

    public static void SetActiveIfNot(this Component c, bool value) => c.Object.SetActive(value);

    public static void Toggle(this SceneObject? go)
    {
        // Null and destroyed objects are ignored. The object's own switch is flipped, whatever the
        // state of its parents.
        if (go.Exists())
            go.SetActive(!go.ActiveSelf);
    }

    public static void Toggle(this Component? c) => c.OrNone()?.Object.Toggle();

    /// <summary>The object's own switch, whatever its parents' are.</summary>
    public static bool IsActive(this Component? c) => c.Exists() && c.Object.ActiveSelf;

    public static void SetParent(this SceneObject go, Transform? parent) => go.Transform.SetParent(parent);

    public static T GetOrAddComponent<T>(this SceneObject go)
        where T : Component, new() => go.GetOrAdd<T>();

    /// <summary>
    /// The first component whose type is the kind or derives from it is returned; only without one
    /// is a new component added.
    /// </summary>
    public static Component GetOrAddComponent(this SceneObject go, Type kind) => go.Components.FirstOrDefault(kind.IsInstanceOfType) ?? go.Add(kind);

    /// <summary>The component on a child, which is given by its name or by a path of names with slashes.</summary>
    public static T? GetComponentInChild<T>(this SceneObject go, string childName)
        where T : class => go.Find(childName)?.Get<T>();

    public static T? GetComponentInChild<T>(this Transform root, string childName)
        where T : class => root.Object.GetComponentInChild<T>(childName);

    /// <summary>The object itself or the first active one below it that has the tag.</summary>
    public static SceneObject? GetChildWithTag(this SceneObject go, string tag)
    {
        if (go.Tag == tag)
            return go;
        // Searches depth first: a match deep below the first child is returned before the second
        // child is looked at. An inactive child closes off its whole branch.
        foreach (var child in go.GetChildren())
        {
            if (child.ActiveInTree && child.GetChildWithTag(tag) is { } found)
                return found;
        }
        return null;
    }

    public static SceneObject? GetFirstChild(this SceneObject go) => go.Transform.ChildCount > 0 ? go.Transform.GetChild(0).Object : null;

    public static IEnumerable<SceneObject> GetChildren(this SceneObject go)
    {
        // Counted once, when the loop starts; if a child left meanwhile, later indexes would shift
        // and the last would be out of range.
        var count = go.Transform.ChildCount;
        for (var i = 0; i < count; i++)
            yield return go.Transform.GetChild(i).Object;
    }

    public static string GetParentName(this SceneObject go) => go.Transform.Parent?.Name ?? "";

    /// <summary>Destroys the children at the end of the step, except inactive ones.</summary>
    public static void DestroyAllChildren(this SceneObject go)
    {
        // A forward loop works here because Destroy waits until the end of the step, so the
        // children keep their indexes.
        foreach (var child in go.GetChildren())
        {
            if (child.ActiveInTree)
                child.Destroy();
        }
    }

    public static void DestroyAllChildren(this Transform transform) => transform.Object.DestroyAllChildren();

    public static void DestroyChildrenImmediate(this SceneObject go)
    {
        // DestroyNow takes effect at once, so the loop runs from the end: removing index 2 leaves
        // 0 and 1 in place.
        for (var i = go.Transform.ChildCount - 1; i >= 0; i--)
        {
            if (go.Transform.GetChild(i).Object is { ActiveInTree: true } child)
                child.DestroyNow();
        }
    }
}
