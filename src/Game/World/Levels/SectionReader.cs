/*
 * Builds a SectionPlan from a text outline that holds a drawn map, a list of things, node settings
 * and lanes. Read runs the steps in order: the map comes first, because its size gives the default
 * lane, and the drawn pickups are shifted last, once the lanes exist. The steps before that fill
 * the same MapNodeDef. Row 0 of the grid is the bottom of the section, so it comes from the last
 * line of the drawing. Malformed rows and points throw a fault of the line concerned.
 */
namespace Emberway;

/// <summary>Reads a section that is drawn with letters. The rows are in screen order: the top row is the farthest.</summary>
public static class SectionReader
{
    /// <summary>The default distance from the side lanes to the centre lane.</summary>
    const float LaneWidth = 0.85f;

    public static SectionPlan Read(string path, string file, string text, Legend common, int mood)
    {
        var root = Outline.Read(file, text);
        var legend = common.With(root.Find("key"));
        var map = root.Find("map") ?? throw root.Fault("there is no map");
        var node = new MapNodeDef { mapSectionPath = path };
        var cells = ReadRows(map, legend, node);
        // The list is copied here because only pickups drawn as letters are moved onto the lane;
        // those that "things" adds below keep the x they were read with.
        var drawn = node.pickups.ToArray();
        foreach (var line in root.Find("things")?.Below ?? [])
            node.Add(ComponentReader.Read(line, Vector2.Zero));
        foreach (var line in root.Find("node")?.Below ?? [])
            ReadNode(node, line);
        var plan = new SectionPlan(path, cells, node, ReadPaths(root, new Vector2(cells.GetLength(0), cells.GetLength(1)) * TileMap.CellSize)) { Mood = mood };
        PutOnLane(drawn, plan.Paths[0].GetLaneSpline(LanePosition.CenterLane));
        return plan;
    }

    /// <summary>
    /// Works in two passes, because a letter without ground takes it from its neighbours, including
    /// rows that the first pass hasn't reached yet.
    /// </summary>
    static SectionCell[,] ReadRows(Outline map, Legend legend, MapNodeDef node)
    {
        var width = map.Below.Count > 0 ? map.Below[0].Text.Length : throw map.Fault("the map has no rows");
        var cells = new Legend.Letter[width, map.Below.Count];
        for (var row = 0; row < map.Below.Count; row++)
        {
            var line = map.Below[^(row + 1)];
            if (line.Text.Length != width)
                throw line.Fault($"the row has {line.Text.Length} letters, the first one {width}");
            for (var column = 0; column < width; column++)
            {
                var letter = cells[column, row] = legend.Find(line.Text[column], line);
                // The half tile puts the component in the middle of its tile: column 3, row 0
                // gives (3.5, 0.5) times the cell size.
                if (letter.Component is not null)
                    node.Add(ComponentReader.Read(letter.Component, (new Vector2(column, row) + new Vector2(0.5f)) * TileMap.CellSize));
            }
        }
        var laid = new SectionCell[width, map.Below.Count];
        for (var row = 0; row < map.Below.Count; row++)
        {
            for (var column = 0; column < width; column++)
                laid[column, row] = new SectionCell(
                    cells[column, row].Ground ?? GroundAround(cells, column, row) ?? throw map.Below[^(row + 1)].Fault("no ground is near"),
                    cells[column, row].On
                );
        }
        return laid;
    }

    /// <summary>The most frequent ground around the tile; near tiles have a much higher weight.</summary>
    static GroundDef? GroundAround(Legend.Letter[,] cells, int column, int row)
    {
        const int reach = 2;
        var weights = new Dictionary<GroundDef, float>();
        for (var x = Math.Max(column - reach, 0); x <= Math.Min(column + reach, cells.GetLength(0) - 1); x++)
        {
            for (var y = Math.Max(row - reach, 0); y <= Math.Min(row + reach, cells.GetLength(1) - 1); y++)
            {
                // The weight is 1 / distance^4: 1 beside the tile, 1/4 diagonally, 1/16 two tiles
                // away, so one direct neighbour outweighs three diagonal ones. The distance is
                // never 0 here, as the tile in the middle has no ground itself.
                if (cells[x, y].Ground is { } ground)
                    weights[ground] = weights.GetValueOrDefault(ground) + 1 / MathF.Pow(new Vector2(x - column, y - row).LengthSquared(), 2);
            }
        }
        return weights.Count == 0 ? null : weights.MaxBy(entry => entry.Value).Key;
    }

    /// <summary>
    /// "link" and "instead" need exactly three words; with any other number the line falls through
    /// to the default case and is set as a field. The order of "instead" lines matters, since Map
    /// takes the first one whose conditions hold.
    /// </summary>
    internal static void ReadNode(MapNodeDef node, Outline line)
    {
        switch (line.Key)
        {
            case "link" when line.Words is [var from, var to, var on]:
                node.nextLinks.Add(new NodeLink(line.Enum<MapPathType>(from), line.Int(to), line.Enum<MapPathType>(on)));
                break;
            case "instead" when line.Words is [var from, var to, var on]:
                node.conditionalNodes.Add(
                    new ConditionalMapNode
                    {
                        nodeLink = new NodeLink(line.Enum<MapPathType>(from), line.Int(to), line.Enum<MapPathType>(on)),
                        conditions = [.. line.All("if").Select(ComponentReader.ReadCondition)],
                    }
                );
                break;
            default:
                OutlineFields.Set(node, line);
                break;
        }
    }

    /// <summary>"lane" defines the only path; forks have "path Right" with a lane for each path. Without any, the lane goes straight up.</summary>
    static List<MapPath> ReadPaths(Outline root, Vector2 size)
    {
        var lines = root.All("path").ToList();
        if (lines.Count == 0)
            return [MakePath(0, MapPathType.Straight, ReadPoints(root.Find("lane"), size))];
        return [.. lines.Select((line, index) => MakePath(index, line.Enum<MapPathType>(line.Value), ReadPoints(line.Find("lane"), size)))];
    }

    static List<Vector2> ReadPoints(Outline? line, Vector2 size)
    {
        if (line is null)
            return [new Vector2(size.X / 2, 0), new Vector2(size.X / 2, size.Y)];
        var points = new List<Vector2>();
        foreach (var pair in line.Value.Split(',', StringSplitOptions.TrimEntries))
        {
            // Exactly one space may stand between x and y: a second one yields an empty third
            // part, and the fault.
            if (pair.Split(' ') is not [var x, var y])
                throw line.Fault($"\"{pair}\" is no place; write \"4.5 12\"");
            points.Add(new Vector2(line.Float(x), line.Float(y)));
        }
        return points;
    }

    static MapPath MakePath(int index, MapPathType type, List<Vector2> points)
    {
        var path = new MapPath { pathIndex = index, type = type };
        // The order must match the values of LanePosition: left 0, centre 1, right 2. Only x is
        // shifted, so the three lanes have their points at the same heights.
        foreach (var shift in (ReadOnlySpan<float>)[-LaneWidth, 0, LaneWidth])
        {
            var lane = points.ConvertAll(point => point + new Vector2(shift, 0));
            path.mapLanes.Add(new MapLane(lane[0], lane[^1], MakeSpline(lane)));
        }
        return path;
    }

    /// <summary>The lane passes through the first and the last point; the points between only attract it, so that it has no corners.</summary>
    static Bezier2DSpline MakeSpline(List<Vector2> points)
    {
        // Joints are the ends and the midpoints between neighbouring inner points. Five points
        // give four joints: p0, the middle of p1 and p2, the middle of p2 and p3, and p4.
        var joints = new List<Vector2> { points[0] };
        for (var i = 1; i < points.Count - 2; i++)
            joints.Add((points[i] + points[i + 1]) / 2);
        joints.Add(points[^1]);
        var spline = new Bezier2DSpline(new Vector3(joints[0], 0), new Vector3(joints[1], 0));
        for (var i = 2; i < joints.Count; i++)
            spline.AddCurve(new Vector3(joints[i], 0));
        // Joints have even indices and the attracting points odd ones, so p1, p2 and p3 go to 1, 3
        // and 5. Each joint lies midway between its two attracting points, which keeps the
        // direction equal on both sides. With only two points nothing is set.
        for (var i = 1; i < points.Count - 1; i++)
            spline[2 * i - 1] = new Vector3(points[i], 0);
        return spline;
    }

    /// <summary>Moves pickups onto the lane: the hero can only reach those, and the lane seldom passes through the middle of a tile.</summary>
    static void PutOnLane(PickupNC[] pickups, Bezier2DSpline lane)
    {
        // The height stays as drawn; only x is replaced, by the lane's x at that height.
        foreach (var pickup in pickups)
            pickup.localPosition.X = lane.LocalPosFromY(new Vector3(pickup.localPosition, 0), out _).X;
    }
}
