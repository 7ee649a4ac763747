namespace Emberway.Engine;

/// <summary>An object that cameras draw in the world. Renderers are registered while they are active.</summary>
public abstract class Renderer : Component
{
    static readonly List<Renderer> active = [];

    SortingGroup? group;
    int place;

    /// <summary>The active renderers, in no particular order.</summary>
    public static IReadOnlyList<Renderer> Active => active;

    public virtual SortingLayer SortingLayer { get; set; } = SortingLayer.Default;

    public virtual int SortingOrder { get; set; }

    /// <summary>Decides between renderers of the same layer and order, before their age does.</summary>
    public virtual int SortingDepth => 0;

    /// <summary>Compares the drawing order: later renderers cover earlier ones.</summary>
    public static int Compare(Renderer a, Renderer b) => a.DrawOrder.CompareTo(b.DrawOrder);

    public DrawOrder DrawOrder
    {
        get
        {
            var own = new DrawOrder.Place(SortingLayer, SortingOrder, SortingDepth, InstanceId);
            return group is null
                ? new DrawOrder(own, default)
                : new DrawOrder(new DrawOrder.Place(group.SortingLayer, group.SortingOrder, 0, group.InstanceId), own);
        }
    }

    /// <summary>The bounding box of what is currently shown, in world coordinates, including scale and flips.</summary>
    public abstract Bounds Bounds { get; }

    public abstract void Draw(DrawList list);

    protected override void OnEnable()
    {
        place = active.Count;
        active.Add(this);
        FindGroup();
    }

    /// <summary>The last renderer takes the free place: hundreds are added and removed during a fight.</summary>
    protected override void OnDisable()
    {
        var last = active[^1];
        active[last.place = place] = last;
        active.RemoveAt(active.Count - 1);
    }

    protected internal override void OnParentChanged() => FindGroup();

    internal void FindGroup() => group = Object.GetInParents<SortingGroup>() is { ActiveAndEnabled: true } found ? found : null;

    internal static void Reset() => active.Clear();
}
