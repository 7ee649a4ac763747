namespace Emberway.Engine;

/// <summary>A part of a scene object. Components have no update of their own: their owner ticks them.</summary>
public abstract class Component : SceneThing
{
    // Made once: pooled things are switched on and off all the time.
    static readonly Action<Component> create = component => component.OnCreate();
    static readonly Action<Component> enable = component => component.OnEnable();
    static readonly Action<Component> disable = component => component.OnDisable();
    static readonly Action<Component> destroy = component => component.OnDestroy();

    bool enabled = true;
    bool created;
    bool live;

    public SceneObject Object { get; internal set; } = null!;

    public Transform Transform => Object.Transform;

    public string Name => Object.Name;

    /// <summary>Its own switch; it works only while its object is active in the tree too.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value)
                return;
            enabled = value;
            Refresh();
        }
    }

    public bool ActiveAndEnabled => live;

    /// <summary>Once, when the object is first active in the tree.</summary>
    protected virtual void OnCreate() { }

    protected virtual void OnEnable() { }

    protected virtual void OnDisable() { }

    /// <summary>Once, and only if it was created.</summary>
    protected virtual void OnDestroy() { }

    /// <summary>The parent or the place among the siblings has changed, here or further up.</summary>
    protected internal virtual void OnParentChanged() { }

    internal void Refresh()
    {
        var active = Object.ActiveInTree && !Destroyed;
        if (active && !created)
        {
            created = true;
            Guard(create);
        }
        var shouldLive = enabled && Object.ActiveInTree && !Destroyed;
        if (shouldLive == live)
            return;
        live = shouldLive;
        Guard(live ? enable : disable);
    }

    internal void Release()
    {
        if (Destroyed)
            return;
        if (live)
        {
            live = false;
            Guard(disable);
        }
        Destroyed = true;
        if (created)
            Guard(destroy);
    }

    void Guard(Action<Component> hook)
    {
        try
        {
            hook(this);
        }
        catch (Exception error)
        {
            Log.Error($"{GetType().Name} on {Object.Name}: {NameOf(hook)} failed", error);
        }
    }

    static string NameOf(Action<Component> hook) =>
        hook == create ? nameof(OnCreate)
        : hook == enable ? nameof(OnEnable)
        : hook == disable ? nameof(OnDisable)
        : nameof(OnDestroy);
}
