/*
 * Shows three map nodes in a row, two star milestones and two power bonuses below one another. The
 * star count is set between the nodes and the milestones, so that the milestone rows are filled
 * with it in place.
 */
namespace Emberway;

/// <summary>The area's window, the nodes of the map mode, and rows of milestones, reached and not.</summary>
public sealed class MapRowsExhibit : WidgetExhibit
{
    protected override string Name => "maprows";

    protected override void Fill()
    {
        var zones = Game.Def.AdventureMap.mapZoneDefs;
        for (var i = 0; i < 3; i++)
        {
            var node = CmpMapModeNode.Spawn(Board);
            // Takes area i of zone i, so the third zone needs at least three areas.
            node.SetContent(zones[i], zones[i].areas[i], null);
            Put(node, 30 + 55 * i, 18);
        }
        PlatformManager.saveData!.playerData.mapCompletion.completionStars = 8;
        var milestones = AI_DefManager.milestoneData.defs;
        for (var i = 0; i < 2; i++)
        {
            var row = CmpStarMilestone.Spawn(Board);
            // Uses the milestones at 3 and 4, so the list needs at least five.
            row.SetContent(milestones[3 + i]);
            Put(row, 85, 71 + 42 * i);
        }
        for (var i = 0; i < 2; i++)
        {
            var row = CmpPowerBonus.Spawn(Board);
            row.SetContent(DefManager.globalPlayerDataFile.gearMilestones[i], i == 0);
            Put(row, 85, 153 + 36 * i);
        }
    }
}
