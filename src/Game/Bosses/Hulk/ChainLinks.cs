namespace Emberway;

/// <summary>A chain between two attachment points, drawn link by link.</summary>
public sealed class ChainLinks
{
    SceneObject? holder;
    Transform link1 = null!;
    Transform link2 = null!;
    SpriteRenderer[] links = [];

    public void Init(Transform parent, Transform link1, Transform link2, Sprite? linkSprite, int linkCount)
    {
        if (holder is not null)
            return;
        (this.link1, this.link2) = (link1, link2);
        holder = new SceneObject("ChainLinks");
        holder.Transform.SetParent(parent, false);
        links = new SpriteRenderer[linkCount];
        for (var i = 0; i < linkCount; i++)
        {
            var link = new SceneObject("Link");
            link.Transform.SetParent(holder.Transform, false);
            links[i] = link.Add<SpriteRenderer>();
            links[i].Sprite = linkSprite;
            links[i].SortingOrder = 1 - i;
        }
    }

    /// <summary>The first link is at one attachment point, the last at the other.</summary>
    public void Tick()
    {
        if (holder is not { ActiveInTree: true })
            return;
        for (var i = 0; i < links.Length; i++)
            links[i].Transform.Position = Vector3.Lerp(link1.Position, link2.Position, i / (links.Length - 1f));
    }

    public void Enable() => holder?.SetActive(true);

    public void Disable() => holder?.SetActive(false);
}
