namespace Emberway.Engine;

/// <summary>What a camera draws in the world. Renderers are known while they are active.</summary>
public abstract class Renderer : Component
{
    static readonly List<Renderer> active = [];

    SortingGroup? group;
    int place;

    /// <summary>In no order that counts.</summary>
    public static IReadOnlyList<Renderer> Active => active;

    public virtual SortingLayer SortingLayer { get; set; } = SortingLayer.Default;

    public virtual int SortingOrder { get; set; }

    /// <summary>Decides between equals of layer and order, before their age does.</summary>
    public virtual int SortingDepth => 0;

    /// <summary>The order of drawing: what comes later covers what came before.</summary>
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

    /// <summary>The box around what it shows now, in the world, scale and flips included.</summary>
    public abstract Bounds Bounds { get; }

    public abstract void Draw(DrawList list);

    protected override void OnEnable()
    {
        place = active.Count;
        active.Add(this);
        FindGroup();
    }

    /// <summary>The last one takes its place: hundreds come and go in a fight.</summary>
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
