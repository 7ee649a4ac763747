namespace Emberway;

/// <summary>A section as read from its file: rows of letters, the lanes and the objects. Creates the section's template and its node.</summary>
public sealed class SectionPlan
{
    /// <summary>The number of variants. Each placed copy uses one of them, so that a repeated section has other flowers and trees.</summary>
    const int Decors = 4;

    readonly SectionCell[,] cells;
    readonly SectionDecor?[] decors = new SectionDecor?[Decors];
    MapSection? template;
    int placed;

    public SectionPlan(string path, SectionCell[,] cells, MapNodeDef node, List<MapPath> paths)
    {
        Path = path;
        this.cells = cells;
        Node = node;
        Paths = paths;
    }

    public string Path { get; }

    public int Columns => cells.GetLength(0);

    public int Rows => cells.GetLength(1);

    public Vector2 Size => new Vector2(Columns, Rows) * TileMap.CellSize;

    public MapNodeDef Node { get; }

    public List<MapPath> Paths { get; }

    public int Mood { get; init; }

    /// <summary>The template that placed sections are copied from.</summary>
    public MapSection Template => template ??= MakeTemplate();

    public SectionCell this[int column, int row] => cells[column, row];

    /// <summary>The grounds of a row from left to right; they decide which sections fit together.</summary>
    public string GroundRow(int row) => string.Concat(Enumerable.Range(0, Columns).Select(column => cells[column, row].Ground.Letter));

    MapSection MakeTemplate()
    {
        var name = Path[(Path.LastIndexOf('/') + 1)..];
        var xml = $"""
            <Object name="{name}">
              <MapSection plan="{Path}" />
              <Object name="floor"><TileMap sortingLayer="TilemapBottom" /></Object>
              <Object name="on floor"><TileMap sortingLayer="TilemapBottom" sortingOrder="1" /></Object>
              <Object name="object"><TileMap sortingLayer="TilemapTop" /></Object>
              <Object name="over"><TileMap sortingLayer="TilemapOver" /></Object>
              <Object name="ceiling"><TileMap sortingLayer="TilemapOver" sortingOrder="1" /></Object>
              <Object name="walls" layer="{WorldLayers.Walls}" />
            </Object>
            """;
        return Engine.Template.Parse(Path, xml).Prototype.Get<MapSection>()!;
    }

    SectionDecor Decor(int number) => decors[number] ??= new SectionDecor(this, number);

    /// <summary>Creates all variants in advance, one a step, so that placing a section causes no delay.</summary>
    public IEnumerable<object?> Prepare()
    {
        for (var number = 0; number < Decors; number++)
        {
            if (decors[number] is not null)
                continue;
            Decor(number);
            yield return null;
        }
    }

    /// <summary>Adds tiles, walls and scenery to a new copy of the template.</summary>
    public void Furnish(MapSection section)
    {
        var decor = Decor(placed++ % Decors);
        section.totalDistance = Length;
        section.paths = [.. Paths];
        Fill(section, "floor", decor.Floor);
        Fill(section, "object", decor.Objects);
        Fill(section, "over", decor.Over);
        FillIfUsed(section, "on floor", decor.OnFloor);
        FillIfUsed(section, "ceiling", decor.Ceiling);
        foreach (var piece in decor.Standing)
            section.Put(piece, Mood);
        var walls = section.Object.Find("walls")!;
        foreach (var box in decor.Walls)
        {
            var wall = walls.Add<BoxCollider2D>();
            wall.Offset = box.Center;
            wall.Size = box.Size;
        }
    }

    void FillIfUsed(MapSection section, string map, TileLayer layer)
    {
        if (layer.IsEmpty)
            section.Object.Find(map)!.DestroyNow();
        else
            Fill(section, map, layer);
    }

    void Fill(MapSection section, string map, TileLayer layer) => section.Object.Find(map)!.Get<TileMap>()!.Fill(layer, Mood);

    /// <summary>The length of the centre lane, along which the hero runs.</summary>
    public float Length
    {
        get
        {
            Paths[0].GetLaneSpline(LanePosition.CenterLane).EvaluateDistFromProgress(1, out var distance);
            return distance;
        }
    }
}
