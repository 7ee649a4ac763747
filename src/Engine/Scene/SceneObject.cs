namespace Emberway.Engine;

/// <summary>A named node of the scene with a transform and any number of components.</summary>
public sealed class SceneObject : SceneThing
{
    readonly List<Component> components = [];
    bool activeSelf = true;
    int? ownLayer;
    int layer;

    public SceneObject(string name = "Object", Transform? parent = null)
    {
        Name = name;
        Transform = Add<Transform>();
        Scene.AddRoot(this);
        Transform.SetParent(parent, false);
        RefreshActive();
    }

    /// <summary>Built inactive, so that its parts can be assembled before any callback is called.</summary>
    internal SceneObject(string name, bool asTemplate)
    {
        Name = name;
        IsTemplate = asTemplate;
        activeSelf = false;
        Transform = Add<Transform>();
    }

    public string Name { get; set; }

    public string Tag { get; set; } = "";

    /// <summary>The layer from 0 to 31, for queries and cameras. Objects in the interface use its layer unless they are given another.</summary>
    public int Layer
    {
        get => layer;
        set
        {
            ownLayer = value;
            RefreshLayer();
        }
    }

    internal void RefreshLayer()
    {
        var now = ownLayer ?? (Transform.Parent?.Object.layer == Engine.Layer.Interface ? Engine.Layer.Interface : 0);
        if (now == layer)
            return;
        layer = now;
        for (var i = 0; i < Transform.ChildCount; i++)
            Transform.GetChild(i).Object.RefreshLayer();
    }

    public Transform Transform { get; }

    /// <summary>Templates are never active and never in the scene; they are only copied.</summary>
    public bool IsTemplate { get; internal set; }

    internal Template? Template { get; set; }

    /// <summary>How many times the object has been used. The number increases when a pool takes the object back.</summary>
    public int Life { get; private set; }

    public void EndLife() => Life++;

    public IReadOnlyList<Component> Components => components;

    public bool ActiveSelf => activeSelf;

    public bool ActiveInTree { get; private set; }

    public void SetActive(bool value)
    {
        if (activeSelf == value || Destroyed)
            return;
        activeSelf = value;
        RefreshActive();
    }

    internal void RefreshActive()
    {
        var parent = Transform.Parent;
        var active = activeSelf && !IsTemplate && !Destroyed && (parent is null || parent.Object.ActiveInTree);
        if (active == ActiveInTree)
            return;
        ActiveInTree = active;
        // Callbacks may add, remove or activate objects: iterate by index, and stop when a callback has changed the state again.
        for (var i = 0; i < components.Count && ActiveInTree == active; i++)
            components[i].Refresh();
        for (var i = 0; i < Transform.ChildCount && ActiveInTree == active; i++)
            Transform.GetChild(i).Object.RefreshActive();
        if (!active && !ActiveInTree)
            Routines.StopAll(this);
    }

    public T Add<T>()
        where T : Component, new() => (T)Add(new T());

    public Component Add(Type type) => Add((Component)Activator.CreateInstance(type)!);

    Component Add(Component component)
    {
        component.Object = this;
        components.Add(component);
        if (ActiveInTree)
            component.Refresh();
        return component;
    }

    public void Remove(Component component)
    {
        if (components.Remove(component))
            component.Release();
    }

    public T? Get<T>()
        where T : class
    {
        foreach (var component in components)
        {
            if (component is T found)
                return found;
        }
        return null;
    }

    public T GetOrAdd<T>()
        where T : Component, new() => Get<T>() ?? Add<T>();

    public T? GetInParents<T>()
        where T : class
    {
        for (var at = Transform; at is not null; at = at.Parent)
        {
            if (at.Object.Get<T>() is { } found)
                return found;
        }
        return null;
    }

    public T? GetInChildren<T>(bool includeInactive = false)
        where T : class
    {
        if (!includeInactive && !ActiveInTree)
            return null;
        if (Get<T>() is { } own)
            return own;
        for (var i = 0; i < Transform.ChildCount; i++)
        {
            if (Transform.GetChild(i).Object.GetInChildren<T>(includeInactive) is { } found)
                return found;
        }
        return null;
    }

    /// <summary>All components of a type on this object and below it, depth first.</summary>
    public void Collect<T>(List<T> into, bool includeInactive = true)
        where T : class
    {
        if (!includeInactive && !ActiveInTree)
            return;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is T found)
                into.Add(found);
        }
        for (var i = 0; i < Transform.ChildCount; i++)
            Transform.GetChild(i).Object.Collect(into, includeInactive);
    }

    public List<T> GetAllInChildren<T>(bool includeInactive = true)
        where T : class
    {
        var found = new List<T>();
        Collect(found, includeInactive);
        return found;
    }

    /// <summary>A child by name or by a path of names with slashes, inactive ones included.</summary>
    public SceneObject? Find(string path)
    {
        var at = Transform;
        foreach (var part in path.Split('/'))
        {
            Transform? next = null;
            for (var i = 0; i < at.ChildCount && next is null; i++)
            {
                if (at.GetChild(i).Name == part)
                    next = at.GetChild(i);
            }
            if (next is null)
                return null;
            at = next;
        }
        return at.Object;
    }

    /// <summary>Calls the method of that name on every component that has one. It is no error when there is none.</summary>
    public void SendMessage(string message)
    {
        for (var i = 0; i < components.Count; i++)
            Messages.Call(components[i], message);
    }

    /// <summary>Destroys the object and all below it at the end of the step.</summary>
    public void Destroy() => Scene.DestroyLater(this);

    public void DestroyNow()
    {
        if (Destroyed)
            return;
        while (Transform.ChildCount > 0)
            Transform.GetChild(Transform.ChildCount - 1).Object.DestroyNow();
        Routines.StopAll(this);
        ActiveInTree = false;
        for (var i = components.Count - 1; i >= 0; i--)
            components[i].Release();
        Destroyed = true;
        Transform.Detach();
        Scene.RemoveRoot(this);
    }

    public override string ToString() => Name;
}
