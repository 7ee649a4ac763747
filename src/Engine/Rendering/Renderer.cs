namespace Emberway.Engine;

/// <summary>What a camera draws in the world. Renderers are known while they are active.</summary>
public abstract class Renderer : Component
{
    static readonly List<Renderer> active = [];

    public static IReadOnlyList<Renderer> Active => active;

    public virtual SortingLayer SortingLayer { get; set; } = SortingLayer.Default;

    public virtual int SortingOrder { get; set; }

    /// <summary>Decides between equals of layer and order, before their age does.</summary>
    public virtual int SortingDepth => 0;

    /// <summary>The order of drawing: what comes later covers what came before.</summary>
    public static int Compare(Renderer a, Renderer b)
    {
        var order = a.SortingLayer.CompareTo(b.SortingLayer);
        if (order == 0)
            order = a.SortingOrder.CompareTo(b.SortingOrder);
        if (order == 0)
            order = a.SortingDepth.CompareTo(b.SortingDepth);
        return order == 0 ? a.InstanceId.CompareTo(b.InstanceId) : order;
    }

    /// <summary>The box around what it shows now, in the world, scale and flips included.</summary>
    public abstract Bounds Bounds { get; }

    public abstract void Draw(DrawList list);

    protected override void OnEnable() => active.Add(this);

    protected override void OnDisable() => active.Remove(this);

    internal static void Reset() => active.Clear();
}
