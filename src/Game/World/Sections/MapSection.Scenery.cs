namespace Emberway;

/// <summary>Trees, rocks and walls: they stand among the figures, so each is drawn by its height on the screen.</summary>
public sealed partial class MapSection
{
    const float ShadowStrength = 0.34f;

    readonly List<SpriteRenderer> scenery = [];
    readonly List<SpriteRenderer> shadows = [];

    internal void Put(StandingPiece piece, int mood)
    {
        var stand = new SceneObject(piece.Sprite.Name, Transform);
        stand.Transform.LocalPosition = new Vector3(piece.Place, 0);
        if (piece.Shadow is not null)
            shadows.Add(Show(stand, piece.Shadow, piece.Flip, SortingLayer.Shadows));
        var renderer = Show(stand, piece.Sprite, piece.Flip, SortingLayer.Default);
        renderer.Look.Row = mood;
        scenery.Add(renderer);
    }

    static SpriteRenderer Show(SceneObject stand, Sprite sprite, bool flip, SortingLayer layer)
    {
        var renderer = stand.Add<SpriteRenderer>();
        renderer.Sprite = sprite;
        renderer.FlipX = flip;
        renderer.SortingLayer = layer;
        return renderer;
    }

    /// <summary>Sections are put together at the origin, then moved to their place.</summary>
    public void MoveTo(Vector3 place)
    {
        Transform.Position = place;
        foreach (var renderer in scenery)
            Game.SetSortOrderDepending(renderer, renderer.Transform);
    }

    void TintScenery(Color color)
    {
        foreach (var renderer in scenery)
            renderer.Color = color;
        foreach (var shadow in shadows)
            shadow.Color = color.WithAlpha(color.A * ShadowStrength);
    }
}
