/*
 * Checks the shipped game data instead of behaviour: sections, scenery, component definitions,
 * waves and texts. Most checks walk the nodes of the adventure map, load the plan behind each node
 * and, where looks matter, build its decor to measure what would be drawn. Messages name the
 * section or area at fault, so an author can find it without debugging. Rules about running on
 * from one section to the next apply to the roads, that is, areas with more than one section.
 */
using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.World;

/// <summary>Rules for authors of sections and of the map.</summary>
public sealed class ContentTests : WorldTest
{
    static MapNodesDef TheMap => Game.Def.AdventureMap;

    /// <summary>The roads on which the hero runs. Areas with a single section are left out, because a wall stands behind it.</summary>
    static IEnumerable<List<SectionPlan>> Roads =>
        TheMap.mapNodeDefs!.GroupBy(node => node!.areaId).Where(nodes => nodes.Count() > 1).Select(nodes => nodes.Select(node => PlanOf(node!)).ToList());

    /// <summary>
    /// Several nodes may be checked in one test, and each call goes through the resource loader by
    /// the node's path; a missing plan makes the caller fail on null.
    /// </summary>
    static SectionPlan PlanOf(MapNodeDef node) => Resources.Load<SectionPlan>(node.mapSectionPath)!;

    [Fact]
    public void Obstacles_pickups_and_breakables_have_their_animations()
    {
        Assert.NotNull(Game.Def.obstacleDefs.template);
        Assert.NotNull(Game.Def.pickupDefs.template);
        Assert.NotNull(Game.Def.breakableDefs.template);
        Assert.NotNull(Game.Def.genericEffectDefs.genEffectTemplate);
        // An invisible blocker is the one obstacle that may lack an idle clip.
        Assert.All(Game.Def.obstacleDefs.data, def => Assert.True(def.idleClip is not null || def.type == ObstacleType.InvisibleBlocker, def.type.ToString()));
        Assert.All(Game.Def.pickupDefs.data, def => Assert.True(def.idleClip is not null, def.type.ToString()));
        // A breakable can do without an idle clip if it has damage stages, whose pictures are
        // shown instead.
        Assert.All(Game.Def.breakableDefs.data, def => Assert.True(def.idleClip is not null || def.lifeCycle.Length > 0, def.type.ToString()));
        Assert.Empty(complaints);
    }

    [Fact]
    public void Every_section_is_large_enough_for_the_screen()
    {
        foreach (var node in TheMap.mapNodeDefs!)
        {
            var plan = PlanOf(node!);
            Assert.True(plan.Size.Y is >= 16 and <= 24, $"{plan.Path} is {plan.Size.Y} units high");
            // A remainder would cut the ground pattern at the seam between two sections.
            Assert.True(
                plan.Rows % FloorPainter.FieldTiles == 0,
                $"{plan.Path} has {plan.Rows} rows: the grounds only go on in the next section after a multiple of {FloorPainter.FieldTiles}"
            );
            foreach (var lane in plan.Paths.Select(path => path.GetLaneSpline(LanePosition.CenterLane)))
            {
                // Samples the lane every half unit from the bottom edge up to the height of the
                // section.
                for (var y = 0f; y <= plan.Size.Y; y += 0.5f)
                {
                    var x = lane.LocalPosFromY(new Vector3(0, y, 0), out _).X;
                    // The view is taken as centred on the lane, so the lane must keep half a
                    // screen's width from either side. With a half width of 5 and a section 20
                    // wide, x may run from 5 to 15.
                    Assert.True(
                        x >= CameraController.worldBounds.Extents.X && x <= plan.Size.X - CameraController.worldBounds.Extents.X,
                        $"{plan.Path} can be seen past at {y}"
                    );
                }
            }
        }
    }

    [Fact]
    public void Every_section_has_a_free_lane_and_a_floor_without_holes()
    {
        foreach (var plan in Roads.SelectMany(road => road))
        {
            var dress = new SectionDecor(plan, 0);
            var lane = plan.Paths[0].GetLaneSpline(LanePosition.CenterLane);
            for (var row = 0; row < plan.Rows; row++)
            {
                // Takes the point of the centre lane at the middle of the row, hence the added
                // half.
                var hero = lane.LocalPosFromY(new Vector3(0, (row + 0.5f) * TileMap.CellSize, 0), out _).Vec2();
                // Tests the hero's centre and half a unit to either side, so a wall that merely
                // narrows the lane is found too.
                foreach (var side in (float[])[-0.5f, 0, 0.5f])
                    Assert.False(dress.Walls.Exists(wall => wall.Contains(hero + new Vector2(side, 0))), $"{plan.Path} has something in the way at {hero}");
                // Pictures smaller than a full cell don't count, since they could leave part of
                // the floor bare.
                var whole = dress.Floor.PicturesOf(row).Where(picture => picture.Place.Size == new Vector2(TileMap.CellSize));
                // Counts different horizontal places, so tiles stacked on one spot count once. A
                // row needs at least one more full tile than it has columns.
                Assert.True(whole.DistinctBy(picture => picture.Place.X).Count() > plan.Columns, $"{plan.Path} lacks a tile in row {row}");
            }
        }
    }

    /// <summary>A crate inside a toadstool looks like a mistake, and nobody would hit it.</summary>
    [Fact]
    public void Scenery_leaves_crates_and_barrels_in_sight()
    {
        // The largest share of a breakable's picture that a single piece of scenery may cover.
        const float most = 0.55f;
        foreach (var plan in TheMap.mapNodeDefs!.Select(node => PlanOf(node!)))
        {
            var scenery = new SectionDecor(plan, 0).Standing;
            foreach (var breakable in plan.Node.CloneForSection().breakables)
            {
                var def = Game.Def.breakableDefs.GetDef(breakable.breakableType)!;
                // Measures the picture shown first: the opening idle frame, or the undamaged stage
                // if there is no clip.
                var seen = AreaOf(def.idleClip?.frames[0].sprite ?? def.lifeCycle[0], breakable.localPosition);
                // Pieces that stand lower are the ones treated as being in front of the breakable.
                foreach (var piece in scenery.Where(piece => piece.Place.Y < breakable.localPosition.Y))
                {
                    var covered = seen.Intersect(AreaOf(piece.Frames[0], piece.Place)).Size;
                    // Compares areas without dividing. A picture of 1 by 2 units may lose up to
                    // 1.1 square units to one piece; each piece is judged separately.
                    Assert.True(
                        covered.X * covered.Y <= most * seen.Width * seen.Height,
                        $"{plan.Path}: {piece.Frames[0]} hides the {breakable.breakableType} at {breakable.localPosition}"
                    );
                }
            }
        }
    }

    /// <summary>Trees and others that come in several drawings may also stand where nobody looks.</summary>
    [Fact]
    public void The_sights_beside_a_road_can_be_seen_from_it()
    {
        foreach (var road in Roads)
        {
            // Starts empty for each road, so a sight must be visible on every road that uses it,
            // but one good place per road is enough.
            var seen = new Dictionary<string, float>();
            foreach (var plan in road)
            {
                var lane = plan.Paths[0].GetLaneSpline(LanePosition.CenterLane);
                // A final digit in the name marks one of several drawings of the same thing, which
                // this rule leaves out.
                foreach (var piece in new SectionDecor(plan, 0).Standing.Where(piece => !char.IsAsciiDigit(piece.Frames[0].Name[^1])))
                {
                    var area = AreaOf(piece.Frames[0], piece.Place);
                    var hero = lane.LocalPosFromY(new Vector3(0, piece.Place.Y, 0), out _);
                    // Has the same height and vertical centre as the piece, so the overlap depends
                    // on the sideways distance from the lane alone.
                    var screen = Rect.FromCenter(new Vector2(hero.X, area.Center.Y), new Vector2(2 * CameraController.worldBounds.Extents.X, area.Height));
                    var name = piece.Frames[0].Name;
                    // Keeps the best visible share so far. A piece 2 units wide with 1 unit on
                    // screen scores 0.5, which just passes.
                    seen[name] = MathF.Max(seen.GetValueOrDefault(name), screen.Intersect(area).Width / area.Width);
                }
            }
            Assert.All(seen, sight => Assert.True(sight.Value >= 0.5f, $"The {sight.Key} always stands outside the screen on the road of {road[0].Path}"));
        }
    }

    /// <summary>
    /// Moves the painted part of the sprite, without its empty margin, to the given place.
    /// </summary>
    static Rect AreaOf(Sprite sprite, Vector2 place) => Rect.FromMinMax(sprite.PaintedRect.Min + place, sprite.PaintedRect.Max + place);

    /// <summary>Any section may follow any other of its area, and itself.</summary>
    [Fact]
    public void Sections_of_an_area_fit_together()
    {
        foreach (var plans in Roads)
        {
            // The first section sets the standard. If all begin and end with its ground and its
            // centre lane, any order of sections joins up, including one followed by itself.
            var edge = plans[0].GroundRow(0);
            var middle = plans[0].Paths[0].GetLaneEntry(LanePosition.CenterLane).X;
            foreach (var plan in plans)
            {
                Assert.True(edge == plan.GroundRow(0), $"{plan.Path} begins with {plan.GroundRow(0)}, not {edge}");
                Assert.True(edge == plan.GroundRow(plan.Rows - 1), $"{plan.Path} ends with {plan.GroundRow(plan.Rows - 1)}, not {edge}");
                foreach (var path in plan.Paths)
                {
                    foreach (var lane in path.mapLanes)
                    {
                        // Lanes must span the full height, or there would be a gap where two
                        // sections meet.
                        Assert.Equal(0, lane.entryPoint.Y);
                        Assert.Equal(plan.Size.Y, lane.exitPoint.Y);
                    }
                    Assert.Equal((middle, middle), (path.GetLaneEntry(LanePosition.CenterLane).X, path.GetLaneExit(LanePosition.CenterLane).X));
                }
            }
        }
    }

    [Fact]
    public void Every_area_has_sections_waves_difficulties_and_texts()
    {
        DefManager.LoadAllDefs(true);
        // Building the dictionary also fails the test if two waves share an id.
        var waves = AI_DefManager.wavesData.waves.ToDictionary(wave => wave.id);
        Assert.Equal(3, TheMap.mapZoneDefs.Length);
        foreach (var area in TheMap.mapZoneDefs.SelectMany(zone => zone.areas))
        {
            Assert.True(area.def!.environmentDef!.loop.Count >= 4, $"area {area.id} repeats itself");
            Assert.All(area.def.environmentDef.Nodes, node => Assert.NotNull(node.enviroAtmosphere));
            Assert.All(area.areaWaves, placed => Assert.True(waves.ContainsKey(placed.waveId), $"area {area.id} calls wave {placed.waveId}"));
            // Exactly one wave per area may end it. The lookup can't miss, because the line before
            // has checked that the ids exist.
            Assert.Single(area.areaWaves, placed => waves[placed.waveId].waveType is WaveType.END_OF_LEVEL or WaveType.BOSS);
            // The order counts as well as the content.
            Assert.Equal(
                [MapModeDifficulty.Normal, MapModeDifficulty.Hard, MapModeDifficulty.Heroic],
                area.difficulties.Select(difficulty => difficulty.difficulty)
            );
            // A text that comes back equal to its own token is treated as missing.
            foreach (var token in (string[])["area_name_", "area_desc_", "area_hint_", "environment_name_", "environment_desc_"])
                Assert.NotEqual(token + area.id, LocalizationManager.GetText(token + area.id));
        }
    }

    [Fact]
    public void Node_and_component_ids_are_unique_and_components_have_definitions()
    {
        var nodes = TheMap.mapNodeDefs!.Select(node => node!).ToList();
        Assert.Distinct(nodes.Select(node => node.id));
        var components = nodes.SelectMany(node => node.allComponents).ToList();
        // Ids must be unique across the whole map, not just within one section.
        Assert.Distinct(components.Select(component => component.globalId));
        foreach (var component in components)
        {
            // Looks the type up in the definitions that belong to the kind of component; kinds
            // without such a table pass.
            var known = component switch
            {
                BreakableNC { breakableType: var type } => Game.Def.breakableDefs.GetDef(type) is not null,
                ObstacleNC { obstacleType: var type } => ObstacleDefs.GetDef(type) is not null,
                PickupNC { pickupType: var type } => PickupDefs.GetDef(type) is not null,
                PropNC { genEffectType: var type } => Game.Def.genericEffectDefs.genEffectDefs.ContainsKey(type),
                _ => true,
            };
            Assert.True(
                known,
                $"{PlanOf(nodes.Find(node => node.id == component.mapNodeId)!).Path}: the {component.type} at {component.localPosition} has no definition"
            );
        }
    }

    [Fact]
    public void The_showcase_section_contains_one_component_of_every_kind()
    {
        var node = Resources.Load<SectionPlan>("levels/showcase/kinds#0")!.Node.CloneForSection();
        // Sorting both sides makes placement irrelevant but still finds a missing type as well as
        // one placed twice.
        Assert.Equal(Game.Def.breakableDefs.data.Select(def => def.type).Order(), node.breakables.Select(component => component.breakableType).Order());
        Assert.Equal(Game.Def.obstacleDefs.data.Select(def => def.type).Order(), node.obstacles.Select(component => component.obstacleType).Order());
        Assert.Equal(Game.Def.pickupDefs.data.Select(def => def.type).Order(), node.pickups.Select(component => component.pickupType).Order());
        // Finds the component classes by reflection, so a new subclass fails the test until the
        // showcase contains it, unless its name starts with "Future".
        var kinds = typeof(NodeComponent)
            .Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(NodeComponent)) && !type.Name.StartsWith("Future", StringComparison.Ordinal));
        Assert.Empty(kinds.Except(node.allComponents.Select(component => component.GetType())));
    }
}
