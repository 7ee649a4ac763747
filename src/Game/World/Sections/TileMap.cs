namespace Emberway;

/// <summary>One of the tile layers of a section.</summary>
public sealed class TileMap : Renderer
{
    public const float CellSize = 0.5f;

    /// <summary>The number of rows by which pictures may extend beyond their own row.</summary>
    const int Reach = 4;

    const float FrameTime = 0.14f;

    TileLayer? layer;
    Vector2 size;

    public Color Color { get; set; } = Color.White;

    /// <summary>The palette row, for the season or the time of day.</summary>
    public int Mood { get; set; }

    /// <summary>The bounds of the cells, relative to the section's lower left corner. They remain when the tiles have been removed.</summary>
    public Bounds LocalMapBounds => Bounds.FromMinMax(Vector3.Zero, new Vector3(size, 0));

    public override Bounds Bounds
    {
        get
        {
            var local = LocalMapBounds;
            return local with { Center = local.Center + Transform.Position, Extents = local.Extents + new Vector3(CellSize, CellSize, 0) };
        }
    }

    public void Fill(TileLayer layer, int mood)
    {
        this.layer = layer;
        Mood = mood;
        size = new Vector2(layer.Columns, layer.Rows) * CellSize;
    }

    public void Clear() => layer = null;

    /// <summary>The tile at a position in the map's local coordinates.</summary>
    public Tile? TileAt(Vector2 local) => layer?[(int)MathF.Floor(local.X / CellSize), (int)MathF.Floor(local.Y / CellSize)];

    public override void Draw(DrawList list)
    {
        if (layer is null || Color.A <= 0)
            return;
        var origin = new Vector2(Transform.Position.X, Transform.Position.Y);
        var top = Math.Min(layer.Rows, (int)((list.View.Top - origin.Y) / CellSize) + Reach);
        var bottom = Math.Max(0, (int)((list.View.Y - origin.Y) / CellSize) - Reach);
        var frame = (int)(Clock.Time / FrameTime);
        for (var row = top; row >= bottom; row--)
        {
            foreach (var picture in layer.PicturesOf(row))
                Draw(list, picture, origin, frame);
        }
    }

    void Draw(DrawList list, in TilePicture picture, Vector2 origin, int frame)
    {
        var min = picture.Place.Min + origin;
        var max = picture.Place.Max + origin;
        var look = new SpriteLook { Palette = picture.Palette, Row = Mood };
        list.Add(picture.Texture, picture.Frames[frame % picture.Frames.Length], min, new(min.X, max.Y), max, new(max.X, min.Y), Color, look);
    }
}
