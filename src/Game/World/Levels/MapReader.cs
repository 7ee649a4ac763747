/*
 * Builds the MapNodesDef of the adventure map from one text file. Outline turns the text into a
 * tree, then ReadArea makes the nodes of each area, ReadZone refers to those areas, and JoinNodes
 * resolves the links between nodes. One reader instance serves one call of Read, and its lists
 * collect the results of all these steps. The steps must keep their order, because zones look up
 * finished areas and a link may name a node that is made further down in the file.
 */
namespace Emberway;

/// <summary>Reads the adventure map: which sections an area streams, its difficulties and waves, and the zones that hold the areas.</summary>
public sealed class MapReader
{
    /// <summary>A component's id is its node's id times this number, plus its own number.</summary>
    const int IdsANode = 1000;

    /// <summary>
    /// An unnumbered node's id is its area's id times this number, plus a count from 0: area 8 gets
    /// 800, 801 and so on.
    /// </summary>
    const int IdsAnArea = 100;

    readonly List<MapNodeDef> nodes = [];
    readonly List<MapAreaDef> areas = [];
    readonly List<MapEnvironmentDef> environments = [];
    readonly List<MapZoneDef> zones = [];
    /// <summary>
    /// The "then" lines with the node that each belongs to, kept until all nodes exist.
    /// </summary>
    readonly List<(MapNodeDef Node, Outline Line)> waysOn = [];

    public static MapNodesDef Read(string file, string text)
    {
        var reader = new MapReader();
        var root = Outline.Read(file, text);
        foreach (var line in root.All("area"))
            reader.ReadArea(line);
        foreach (var line in root.All("zone"))
            reader.ReadZone(line);
        // A "then" line can point to a later area, so this waits until the last area is read.
        reader.JoinNodes();
        var map = new MapNodesDef
        {
            startingAreaId = root.Find("begin") is { } begin ? begin.Int(begin.Value) : 0,
            mapZoneDefs = [.. reader.zones],
            mapAreaDefs = [.. reader.areas],
            mapEnvironmentDefs = [.. reader.environments],
            mapNodeDefs = [.. reader.nodes],
        };
        map.BuildLookups();
        return map;
    }

    void ReadArea(Outline line)
    {
        var area = new MapAreaDef { id = line.Int(line.Value) };
        var environment = new MapEnvironmentDef { id = area.id };
        // These four values are looked up before the loop because every node of the area needs
        // them. They may therefore stand anywhere among the area's lines, even below the nodes.
        var place = new Place(
            area,
            line.Find("folder")?.Value ?? throw line.Fault("an area names the folder of its sections"),
            line.Find("mood")?.Value ?? "0",
            line.Find("air")?.Value,
            line.Find("place")
        );
        foreach (var value in line.Below)
        {
            switch (value.Key)
            {
                // Already read into the place above; without this case they would be taken for
                // fields of the area.
                case "folder" or "mood" or "air" or "place":
                    break;
                case "start":
                    environment.start = MakeNode(value, place);
                    break;
                case "tutorial":
                    MakeTutorial(value, place);
                    break;
                case "node":
                    MakeNamed(value, place);
                    break;
                case "wave":
                    area.side.areaWaves.AddRange(ReadWaves(value, area.id));
                    break;
                case "difficulty":
                    area.side.difficulties.Add(ReadDifficulty(value));
                    break;
                case "totalDistanceTweak":
                    area.side.SetTotalDistanceTweak(value.Float(value.Value));
                    break;
                case "end":
                    environment.end = MakeNode(value, place);
                    break;
                case "loop":
                    // "loop brook 3" gives the section weight 3, and "loop brook" gives it weight
                    // 1.
                    environment.loop.Add(
                        new MapNodeLoopSection { def = MakeNode(value, place), weight = value.Words is [_, var weight] ? value.Int(weight) : 1 }
                    );
                    break;
                default:
                    // Any other key must be the name of a public field of MapAreaDef, or the line
                    // is a fault.
                    OutlineFields.Set(area, value);
                    break;
            }
        }
        area.environmentDef = environment;
        areas.Add(area);
        environments.Add(environment);
    }

    sealed record Place(MapAreaDef Area, string Folder, string Mood, string? Air, Outline? OnMap)
    {
        /// <summary>
        /// Counts the nodes of this area that got no fixed id. All MakeNode calls for an area share
        /// one Place, so the count runs on across its start, tutorial, loop and end lines.
        /// </summary>
        public int Unnumbered { get; set; }
    }

    /// <summary>Sections that a new player runs through first, always in the same order.</summary>
    void MakeTutorial(Outline line, Place place)
    {
        MapNodeDef? before = null;
        foreach (var name in line.Words)
        {
            // Only the first section gets the fixed starting id; the others are numbered like
            // ordinary nodes. The lines below the tutorial line are applied to each of its
            // sections.
            var node = MakeNode(line, place, name, before is null ? MapNodeDef.TUTORIAL_STARTING_NODE_ID : null);
            // "tutorial a b c" links a to b and b to c; c gets no link here.
            before?.nextLinks.Add(new NodeLink(MapPathType.Straight, node.id, MapPathType.Straight));
            before = node;
        }
    }

    /// <summary>Reads "node 150 crossroads": a node that can only be reached by a link, a door or a choice, with a fixed id.</summary>
    void MakeNamed(Outline line, Place place)
    {
        if (line.Words is not [var number, var name])
            throw line.Fault("write \"node 150 crossroads\"");
        // The type is set after MakeNode has applied the lines below, so it wins over a type given
        // there.
        MakeNode(line, place, name, line.Int(number)).type = MapNodeType.LOOP;
    }

    /// <summary>"then crossroads" names a section of the same area, "then 150" any node of the map.</summary>
    void JoinNodes()
    {
        foreach (var (node, line) in waysOn)
        {
            // A value that parses as a number is always taken as an id, so a section whose name is
            // a number can't be linked by name. If an area uses a section twice, a name finds the
            // node that was made first.
            var next = int.TryParse(line.Value, out var id)
                ? nodes.Find(other => other.id == id)
                : nodes.Find(other => other.areaId == node.areaId && other.SectionName == line.Value);
            node.nextLinks.Add(new NodeLink(MapPathType.Straight, next?.id ?? throw line.Fault($"there is no node \"{line.Value}\""), MapPathType.Straight));
        }
    }

    MapNodeDef MakeNode(Outline line, Place place) => MakeNode(line, place, line.Words[0], null);

    /// <summary>Areas may share sections; each area creates its own nodes for them.</summary>
    MapNodeDef MakeNode(Outline line, Place place, string name, int? id)
    {
        // A name with a slash starts at the levels folder, which lets an area borrow a section
        // from another land; a plain name is looked up in the area's own folder.
        var path = $"{LevelFiles.Folder}/{(name.Contains('/') ? name : $"{place.Folder}/{name}")}#{place.Mood}";
        var plan = Resources.Load<SectionPlan>(path) ?? throw line.Fault($"there is no section \"{path}\"");
        // The plan's node serves every area that uses the section, so all changes below go to a
        // copy.
        var node = plan.Node.CloneForSection();
        // The count only goes up when no fixed id is given. Automatic ids follow the order of the
        // file, so a new line in an area shifts the ids after it; a node that others link to by
        // number should have a fixed id.
        node.id = id ?? place.Area.id * IdsAnArea + place.Unnumbered++;
        // Compares with the nodes of all areas, which also catches an area whose count runs past
        // 99 into ids that the next area uses.
        if (nodes.Exists(other => other.id == node.id))
            throw line.Fault($"there are two nodes {node.id}");
        node.areaId = place.Area.id;
        node.mapSectionPath = path;
        if (place.OnMap is { Words: [var x, var y] } at)
            node.uiMapPos = new Vector2(at.Float(x), at.Float(y));
        // The area's air only fills in for a section that has none of its own.
        if (place.Air is not null)
            node.enviroAtmosphere ??= Resources.Load<EnviroAtmosphere>(place.Air) ?? throw line.Fault($"there is no air \"{place.Air}\"");
        foreach (var value in line.Below)
        {
            // The target may not have been read yet, so the link is only noted here.
            if (value.Key == "then")
                waysOn.Add((node, value));
            else
                SectionReader.ReadNode(node, value);
        }
        // Needs the final node id, and comes after the lines above because they can still change
        // the node.
        NumberComponents(node);
        nodes.Add(node);
        return node;
    }

    /// <summary>
    /// Makes component ids unique across the map and moves the references to them along. In node
    /// 800, a component with id 3 becomes 800003, and a condition that asks for component 3 then
    /// asks for 800003.
    /// </summary>
    static void NumberComponents(MapNodeDef node)
    {
        // Gathered before any id changes, so it holds the ids as the section wrote them.
        var taken = node.allComponents.Select(component => component.globalId).ToHashSet();
        // Components without an id are numbered from 500 upwards, skipping ids that the section
        // already uses.
        var free = IdsANode / 2;
        foreach (var component in node.allComponents)
        {
            if (component.globalId == 0)
            {
                while (taken.Contains(free))
                    free++;
                component.globalId = free++;
            }
            // Ids from 1000 up count as global already and stay as they are.
            component.globalId = Global(node, component.globalId);
            component.mapNodeId = node.id;
            // For other condition types the required value is no component id and must not be
            // changed.
            foreach (var condition in component.activationConditions.Where(condition => AsksComponent(condition.type)))
                condition.requiredValue = (int)Global(node, condition.requiredValue);
            if (component is BreakableNC breakable)
                breakable.onBreakCmpsToDisable = breakable.onBreakCmpsToDisable.ConvertAll(id => (int)Global(node, id));
        }
    }

    /// <summary>Small ids refer to components of the same section.</summary>
    static long Global(MapNodeDef node, long id) => id < IdsANode ? (long)node.id * IdsANode + id : id;

    /// <summary>
    /// The condition types whose required value is a component's id. A new type of that kind must
    /// be added here, or its value stays a small id and no longer matches the renumbered component.
    /// </summary>
    static bool AsksComponent(ConditionType type) =>
        type
            is ConditionType.ActiveComponentId
                or ConditionType.NotActiveComponentId
                or ConditionType.BreakableBrokeId
                or ConditionType.SwitchCorrectId
                or ConditionType.SwitchWrongId
                or ConditionType.CmpOfIdSpawned
                or ConditionType.CmpOfIdNotSpawned
                or ConditionType.TriggerSetOffId;

    void ReadZone(Outline line)
    {
        var zone = new MapZoneDef { id = line.Int(line.Value) };
        foreach (var value in line.Below)
        {
            if (value.Key == "area")
                zone.areas.Add(ReadZoneArea(value, zone.id));
            else
                OutlineFields.Set(zone, value);
        }
        zones.Add(zone);
    }

    /// <summary>
    /// Finds the area among those already read. The waves and difficulties given here belong to the
    /// zone's entry; those below an "area" line at the top level go to the area's own side.
    /// </summary>
    MapZoneArea ReadZoneArea(Outline line, int zoneId)
    {
        var id = line.Int(line.Value);
        var area = new MapZoneArea
        {
            id = id,
            mapZoneId = zoneId,
            def = areas.Find(def => def.id == id) ?? throw line.Fault($"there is no area {id}"),
        };
        foreach (var value in line.Below)
        {
            if (value.Key == "wave")
                area.areaWaves.AddRange(ReadWaves(value, id));
            else if (value.Key == "difficulty")
                area.difficulties.Add(ReadDifficulty(value));
            else
                OutlineFields.Set(area, value);
        }
        return area;
    }

    /// <summary>Reads "wave 12 13 at 150 161": both waves begin at each distance. "every 0.5" at the end replaces their spawn rate.</summary>
    static IEnumerable<AreaWave> ReadWaves(Outline line, int areaId)
    {
        // Takes "every" and its number off the end first, so that they aren't read as distances.
        // Without them the rate is -1.
        var (words, rate) = line.Words is [.. var before, "every", var seconds] ? (before, line.Float(seconds)) : (line.Words, -1);
        var at = Array.IndexOf(words, "at");
        // Position -1 means that "at" is missing, 0 that no wave stands before it, and the last
        // position that no distance follows.
        if (at < 1 || at == words.Length - 1)
            throw line.Fault("write \"wave 12 at 150\", or \"wave 12 13 at 150 161\" for two waves that begin at both distances");
        // Pairs each distance with each wave, distances first: "wave 12 13 at 150 161" gives 12
        // and 13 at 150, then 12 and 13 at 161.
        return from distance in words[(at + 1)..]
            from id in words[..at]
            select new AreaWave
            {
                areaId = areaId,
                waveId = line.Int(id),
                distance = line.Float(distance),
                spawnRateOverride = rate,
                enabled = true,
            };
    }

    static AreaDifficulty ReadDifficulty(Outline line)
    {
        var difficulty = new AreaDifficulty { difficulty = line.Enum<MapModeDifficulty>(line.Value) };
        OutlineFields.Fill(difficulty, line);
        return difficulty;
    }
}
