/*
 * Works out everything that one variant of a section shows and where its walls are. The
 * constructor does all the work: it paints the floor, reserves room around the components,
 * decorates tile by tile and merges the blocked tiles into boxes. SectionPlan.Furnish then copies
 * the result into placed sections. Several copies use the same variant, so its layers and lists
 * should not be changed for a single copy.
 */
namespace Emberway;

/// <summary>One variant of a section's looks: which tree, flower or ground tile is used at each place.</summary>
public sealed class SectionDecor
{
    /// <summary>The distance that scattered plants keep from objects that the hero interacts with.</summary>
    const float ThingRoom = 1.5f;

    readonly SectionPlan plan;
    readonly int number;
    readonly bool[,] blocked;
    /// <summary>
    /// Tiles near components, where nothing is scattered. Objects that the section file places
    /// itself ignore this.
    /// </summary>
    readonly HashSet<(int Column, int Row)> taken = [];

    public SectionDecor(SectionPlan plan, int number)
    {
        this.plan = plan;
        this.number = number;
        blocked = new bool[plan.Columns, plan.Rows];
        Floor = FloorPainter.Paint(plan);
        OnFloor = new TileLayer(plan.Columns, plan.Rows);
        Objects = new TileLayer(plan.Columns, plan.Rows);
        Over = new TileLayer(plan.Columns, plan.Rows);
        Ceiling = new TileLayer(plan.Columns, plan.Rows);
        foreach (var component in plan.Node.CloneForSection().allComponents)
            taken.UnionWith(CellsIn(Rect.FromCenter(component.localPosition, new Vector2(ThingRoom))));
        for (var row = 0; row < plan.Rows; row++)
        {
            for (var column = 0; column < plan.Columns; column++)
                Decorate(column, row);
        }
        // Merges neighbouring blocked tiles, so it has to wait until all tiles are decorated.
        Walls.AddRange(Boxes.Merge(blocked, TileMap.CellSize));
    }

    public TileLayer Floor { get; }

    public TileLayer OnFloor { get; }

    public TileLayer Objects { get; }

    public TileLayer Over { get; }

    public TileLayer Ceiling { get; }

    public List<StandingPiece> Standing { get; } = [];

    public List<Rect> Walls { get; } = [];

    void Decorate(int column, int row)
    {
        var cell = plan[column, row];
        blocked[column, row] = cell.Ground.blocked;
        if (cell.On.Length > 0)
            Put(cell.On[(int)(Chance(column, row, 1) * cell.On.Length)], column, row);
        else if (!taken.Contains((column, row)) && IsWithin(cell.Ground, column, row))
            Scatter(cell.Ground, column, row);
    }

    /// <summary>A random value that is always the same for the same section, tile and variant.</summary>
    float Chance(int column, int row, int question)
    {
        // Each decision about a tile uses its own question number, so that one choice doesn't
        // determine another: 1 picks the object, 2 the scattering, 3 the sprite, 4 and 5 the
        // offset, 6 the flip. Reusing a number would tie two choices together.
        var hash = (uint)(plan.Rows * 7919 + column * 374761393 + row * 668265263 + question * 69069 + number * 1013904223);
        hash = (hash ^ hash >> 13) * 1274126177u;
        hash = (hash ^ hash >> 15) * 2246822519u;
        // The result is at least 0 and at most 65535/65536. It stays below 1, so multiplying by a
        // length gives a valid index.
        return ((hash ^ hash >> 16) & 0xffff) / 65536f;
    }

    /// <summary>Flowers may extend beyond a road's edge, but water lilies and puddles must lie entirely inside their ground.</summary>
    bool IsWithin(GroundDef ground, int column, int row)
    {
        // Looks at the tile and its eight neighbours, cut off at the section's edges.
        for (var x = Math.Max(column - 1, 0); x <= Math.Min(column + 1, plan.Columns - 1); x++)
        {
            for (var y = Math.Max(row - 1, 0); y <= Math.Min(row + 1, plan.Rows - 1); y++)
            {
                // A different ground next door only matters if either of the two is blocked or
                // this one is marked "path". Open ground without that mark may scatter right
                // beside a path, but the path may not scatter there.
                if (plan[x, y].Ground is var other && other != ground && (other.blocked || ground.blocked || ground.marks.Contains("path")))
                    return false;
            }
        }
        return true;
    }

    void Scatter(GroundDef ground, int column, int row)
    {
        // One draw decides among all entries. With parts 0.2 and 0.1, a chance of 0.15 picks the
        // first, 0.25 the second, and 0.3 or more leaves the tile empty.
        var chance = Chance(column, row, 2);
        foreach (var (what, part) in ground.Scatter)
        {
            chance -= part;
            if (chance >= 0)
                continue;
            Put(what, column, row);
            return;
        }
    }

    void Put(SceneryDef def, int column, int row)
    {
        // The definition must have at least one sprite, or the index fails.
        var sprite = def.Sprites[(int)(Chance(column, row, 3) * def.Sprites.Length)];
        // Moves each axis by up to astray either way: with astray 0.25, a chance of 0.75 gives
        // 0.125.
        var astray = new Vector2(Chance(column, row, 4) - 0.5f, Chance(column, row, 5) - 0.5f) * def.astray * 2;
        var place = CentreOf(column, row) + Snap(def.shift + astray);
        // The light goes to the object layer, whatever layer the scenery itself is on.
        if (def.light is not null)
            Objects.PicturesOf(row).Add(TilePicture.Of(def.light, place));
        if (def.layer == SceneryLayer.Standing)
        {
            // Scenery that faces the road is mirrored in the right half; otherwise chance decides,
            // if it may flip at all.
            var flip = def.facesRoad ? column >= plan.Columns / 2 : def.flips && Chance(column, row, 6) < 0.5f;
            Standing.Add(new StandingPiece(def.FramesOf(sprite), SceneryDef.ShadowOf(sprite), place, flip));
            Block(place, def);
            // Standing pieces are kept as separate objects and set no tile in any layer.
            return;
        }
        var layer = def.layer switch
        {
            SceneryLayer.Floor => OnFloor,
            SceneryLayer.Over => Over,
            SceneryLayer.Ceiling => Ceiling,
            _ => Objects,
        };
        layer[column, row] = def.Tile;
        // A roof marks every tile whose centre it covers, though its picture is added only once,
        // in the row of its own tile.
        foreach (var (x, y) in CellsIn(Rect.FromCenter(place, def.covers)))
            layer[x, y] = def.Tile;
        layer.PicturesOf(row).Add(TilePicture.Of(sprite, place));
    }

    /// <summary>
    /// Rounds to whole pixels of the sprites.
    /// </summary>
    static Vector2 Snap(Vector2 place) =>
        new(MathF.Round(place.X * Sprite.PixelsPerUnit) / Sprite.PixelsPerUnit, MathF.Round(place.Y * Sprite.PixelsPerUnit) / Sprite.PixelsPerUnit);

    void Block(Vector2 place, SceneryDef def)
    {
        // Tiles whose centre is less than half the opening from the middle stay passable: an
        // opening of 2 spares those closer than 1. With an opening of 0, every tile in the box is
        // blocked.
        foreach (var (column, row) in CellsIn(Rect.FromCenter(place, def.blocks)))
            blocked[column, row] |= MathF.Abs(CentreOf(column, row).X - place.X) >= def.opening / 2;
    }

    static Vector2 CentreOf(int column, int row) => (new Vector2(column, row) + new Vector2(0.5f)) * TileMap.CellSize;

    /// <summary>
    /// Gives the tiles whose centre lies in the box. The part of a box beyond the section is cut
    /// off, so callers can use the results as indices directly.
    /// </summary>
    IEnumerable<(int Column, int Row)> CellsIn(Rect box)
    {
        var (min, max) = (box.Min / TileMap.CellSize, box.Max / TileMap.CellSize);
        for (var column = Math.Max((int)min.X, 0); column < Math.Min(max.X, plan.Columns); column++)
        {
            for (var row = Math.Max((int)min.Y, 0); row < Math.Min(max.Y, plan.Rows); row++)
            {
                if (box.Contains(CentreOf(column, row)))
                    yield return (column, row);
            }
        }
    }
}
