namespace Emberway;

/// <summary>Trees, rocks and walls: they are sorted among the characters by their height on the screen.</summary>
public sealed partial class MapSection
{
    const float ShadowStrength = 0.3f;
    const float FrameTime = 0.16f;

    readonly List<Placed> scenery = [];
    float sceneryTime;

    readonly record struct Placed(Sprite[] Frames, SpriteRenderer Body, SpriteRenderer? Shadow);

    internal void Put(StandingPiece piece, int mood)
    {
        var stand = new SceneObject(piece.Frames[0].Name, Transform);
        stand.Transform.LocalPosition = new Vector3(piece.Place, 0);
        var shadow = piece.Shadow is null ? null : Show(stand, piece.Shadow, piece.Flip, SortingLayer.Shadows);
        var body = Show(stand, piece.Frames[0], piece.Flip, SortingLayer.Default);
        body.Look.Row = mood;
        scenery.Add(new Placed(piece.Frames, body, shadow));
    }

    static SpriteRenderer Show(SceneObject stand, Sprite sprite, bool flip, SortingLayer layer)
    {
        var renderer = stand.Add<SpriteRenderer>();
        renderer.Sprite = sprite;
        renderer.FlipX = flip;
        renderer.SortingLayer = layer;
        return renderer;
    }

    /// <summary>Sections are assembled at the origin, then moved to their position.</summary>
    public void MoveTo(Vector3 place)
    {
        Transform.Position = place;
        foreach (var piece in scenery)
            Game.SetSortOrderDepending(piece.Body, piece.Body.Transform);
    }

    /// <summary>Passes tall scenery at the upper end to the next section, since it is still visible when this section is removed.</summary>
    public void HandOverTallScenery(MapSection next)
    {
        foreach (var piece in scenery.Where(piece => piece.Body.Bounds.Max.Y > Max.Y))
        {
            piece.Body.Transform.SetParent(next.Transform, true);
            next.scenery.Add(piece);
        }
    }

    /// <summary>Neighbouring objects sway at different times.</summary>
    void SwayScenery(float dt)
    {
        var frame = (int)((sceneryTime += dt) / FrameTime);
        for (var i = 0; i < scenery.Count; i++)
        {
            if (scenery[i] is { Frames: { Length: > 1 } frames } piece)
                piece.Body.Sprite = frames[(frame + i) % frames.Length];
        }
    }

    void TintScenery(Color color)
    {
        foreach (var piece in scenery)
        {
            piece.Body.Color = color;
            piece.Shadow?.Color = color.WithAlpha(color.A * ShadowStrength);
        }
    }
}
