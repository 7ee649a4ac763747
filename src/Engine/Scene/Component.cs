namespace Emberway.Engine;

/// <summary>A part of a scene object. Components don't update themselves: their owner ticks them.</summary>
public abstract class Component : SceneThing
{
    // Created once, because pooled objects are activated and deactivated all the time.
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

    /// <summary>The component's own switch; it is only active while its object is active in the tree too.</summary>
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

    /// <summary>Called once, when the object first becomes active in the tree.</summary>
    protected virtual void OnCreate() { }

    protected virtual void OnEnable() { }

    protected virtual void OnDisable() { }

    /// <summary>Called once, and only if OnCreate was called.</summary>
    protected virtual void OnDestroy() { }

    /// <summary>Called when the parent or the position among the siblings has changed, for this object or one above it.</summary>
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
