/*
 * Builds the adventure map from its definitions: background tiles first, then one node for each
 * area of each zone. Progress, a relic opportunity and ability unlocks are written before that,
 * because the nodes take their state from this data when their content is set. Subclasses choose
 * another part of the map and another difficulty through From and Difficulty.
 */
namespace Emberway;

/// <summary>The lowest land of the map with its nodes in all states, and the hero on one of them.</summary>
public class MapExhibit : WidgetExhibit
{
    protected override string Name => "map";

    /// <summary>The scroll position of the map.</summary>
    protected virtual float From => 0;

    protected virtual MapModeDifficulty Difficulty => MapModeDifficulty.Normal;

    protected override void Fill()
    {
        var progress = PlatformManager.saveData!.playerData.mapCompletion;
        // These areas are completed at Normal, whatever Difficulty returns.
        foreach (var beaten in new[] { 1, 2 })
            progress.CompletedArea(beaten, MapModeDifficulty.Normal, out _);
        progress.relicOpportunities.Add(
            new RelicOpportunity
            {
                areaId = 3,
                relicId = 5,
                difficulty = Difficulty,
            }
        );
        // Changes the loaded definitions themselves, so it has to come before the nodes are
        // filled.
        DefManager.GetAllAbilityDefs()[5].areaUnlockId = 4;
        (DefManager.GetAllAbilityDefs()[6].areaUnlockId, DefManager.GetAllAbilityDefs()[6].areaUnlockDifficulty) = (7, MapModeDifficulty.Heroic);
        var atlas = Game.LoadRes<SpriteSet>("Atlases/MapAtlas");
        for (var i = 0; i < DefManager.mapModeFile.numBackgrounds; i++)
        {
            var tile = CmpMapBackground.Spawn(Board);
            tile.SetContent(atlas, $"map{i + 1}");
            // Tiles go downwards in steps of 240: the first is at 600 on the map, the second at
            // 360.
            tile.transform.LocalPosition = Place(new Vector2(0, 600 - 240 * i));
        }
        // True until the first node that isn't completed at its difficulty is found; that one
        // alone gets the selection.
        var next = true;
        var zones = Game.Def.AdventureMap.mapZoneDefs;
        foreach (var zone in zones)
        {
            foreach (var area in zone.areas)
            {
                var node = CmpMapNode.Spawn(Board);
                node.transform.LocalPosition = Place(zone.localPos + area.localPos);
                node.SetContent(zone, area, null, area == zone.areas[^1], Difficulty);
                node.SetWall(area.wallLocalPos);
                if (!next || node.hasCompletedDifficulty)
                    continue;
                next = false;
                node.SetSelected();
                CmpNodeSelection.Spawn(node.Node_T).PointTo(node);
            }
        }
    }

    /// <summary>
    /// A larger From moves everything down and brings higher parts into view: with 420, a point at
    /// 570 on the map lands at 0.
    /// </summary>
    Vector3 Place(Vector2 onMap) => new(onMap.X, onMap.Y - 150 - From, 0);
}
