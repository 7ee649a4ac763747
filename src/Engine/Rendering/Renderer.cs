namespace Emberway.Engine;

/// <summary>What a camera draws in the world. Renderers are known while they are active.</summary>
public abstract class Renderer : Component
{
    static readonly List<Renderer> active = [];

    public static IReadOnlyList<Renderer> Active => active;

    public SortingLayer SortingLayer { get; set; } = SortingLayer.Default;

    public int SortingOrder { get; set; }

    /// <summary>The box around what it shows now, in the world, scale and flips included.</summary>
    public abstract Bounds Bounds { get; }

    public abstract void Draw(DrawList list);

    protected override void OnEnable() => active.Add(this);

    protected override void OnDisable() => active.Remove(this);

    internal static void Reset() => active.Clear();
}
