namespace Emberway.Engine;

/// <summary>Everything below it is drawn as one: by this layer and order among the others, by its own among itself.</summary>
public sealed class SortingGroup : Component
{
    public SortingLayer SortingLayer { get; set; } = SortingLayer.Default;

    public int SortingOrder { get; set; }

    protected override void OnEnable() => Announce(this);

    protected override void OnDisable() => Announce(this);

    static void Announce(SortingGroup group)
    {
        foreach (var renderer in group.Object.GetAllInChildren<Renderer>())
            renderer.FindGroup();
    }
}
