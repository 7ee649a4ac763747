namespace Emberway.Engine;

/// <summary>
/// Draws everything below it as a unit: this layer and order sort it among other objects, and the children's own values sort them among themselves.
/// </summary>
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
