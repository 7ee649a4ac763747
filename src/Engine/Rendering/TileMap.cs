using System.Numerics;

namespace Emberway.Engine;

/// <summary>
/// Pictures in a grid of cells, from its object's place to the right and up. What the cells mean is the game's business; it may
/// derive from this.
/// </summary>
public class TileMap : Renderer
{
    readonly Dictionary<(int X, int Y), TilePicture> cells = [];
    Rect used;

    /// <summary>How far pictures reach out of their cells.</summary>
    Vector2 overhang;

    public Vector2 CellSize { get; set; } = Vector2.One;

    /// <summary>Laid over every cell; its alpha fades the whole map.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>The box around all cells that show something, in the map's own space.</summary>
    public Bounds LocalBounds => Bounds.FromMinMax(new Vector3(used.Min * CellSize, 0), new Vector3(used.Max * CellSize, 0));

    public override Bounds Bounds
    {
        get
        {
            var local = LocalBounds;
            var reach = new Vector3(overhang, 0);
            return Bounds.FromMinMax(Transform.TransformPoint(local.Min - reach), Transform.TransformPoint(local.Max + reach));
        }
    }

    public TilePicture? this[int x, int y]
    {
        get => cells.GetValueOrDefault((x, y));
        set
        {
            if (value is null)
            {
                cells.Remove((x, y));
                return;
            }
            var cell = new Rect(x, y, 1, 1);
            used = cells.Count == 0 ? cell : Rect.FromMinMax(Vector2.Min(used.Min, cell.Min), Vector2.Max(used.Max, cell.Max));
            cells[(x, y)] = value;
            foreach (var frame in value.Frames)
                overhang = Vector2.Max(overhang, frame.Size / Sprite.PixelsPerUnit);
        }
    }

    /// <summary>The cell that a point of the map's own space lies in.</summary>
    public (int X, int Y) CellAt(Vector2 local) => ((int)MathF.Floor(local.X / CellSize.X), (int)MathF.Floor(local.Y / CellSize.Y));

    /// <summary>The lower left corner of the cell that the point lies in.</summary>
    public Vector2 Snap(Vector2 local)
    {
        var (x, y) = CellAt(local);
        return new Vector2(x, y) * CellSize;
    }

    public void Clear()
    {
        cells.Clear();
        used = default;
        overhang = default;
    }

    /// <summary>Draws the cells in view, the upper ones first, each picture with its pivot on the middle of its cell.</summary>
    public override void Draw(DrawList list)
    {
        if (Color.A <= 0 || cells.Count == 0)
            return;
        var world = Transform.WorldMatrix;
        var (low, high) = (Local(list.View.Min) - overhang, Local(list.View.Max) + overhang);
        var (left, bottom) = CellAt(Vector2.Max(Vector2.Min(low, high), used.Min * CellSize));
        var (right, top) = CellAt(Vector2.Min(Vector2.Max(low, high), used.Max * CellSize));
        for (var y = top; y >= bottom; y--)
        {
            for (var x = left; x <= right; x++)
            {
                if (!cells.TryGetValue((x, y), out var tile))
                    continue;
                var place = Matrix3x2.CreateTranslation((x + 0.5f) * CellSize.X, (y + 0.5f) * CellSize.Y) * world;
                list.Sprite(tile.Now, place, Color, new SpriteLook { Row = tile.Row });
            }
        }
    }

    Vector2 Local(Vector2 point)
    {
        var local = Transform.InverseTransformPoint(new Vector3(point, 0));
        return new Vector2(local.X, local.Y);
    }
}
