/*
 * Shows a group of up to eight enabled relics. Three of them are given to the wearer first, one
 * new, one at its highest level and one at level 1, so the group mixes owned relics with others.
 */
namespace Emberway;

public sealed class RelicExhibit : WidgetExhibit
{
    protected override string Name => "relics";

    protected override void Fill()
    {
        // The indices below count enabled relics only, and at least four are needed.
        var relics = AI_DefManager.relicsData.relics.FindAll(relic => relic.enabled);
        Wearer.AddRelicInst(
            new RelicInst
            {
                defId = relics[1].id,
                level = 2,
                isNew = true,
            },
            false
        );
        Wearer.AddRelicInst(new RelicInst { defId = relics[2].id, level = relics[2].maxLevel }, false);
        Wearer.AddRelicInst(new RelicInst { defId = relics[3].id, level = 1 }, false);
        var group = CmpRelicGroup.Spawn(Board);
        group.SetContent(Relic.GetGroupName(0), Relic.GetGroupDesc(0), relics.Take(8), slot => slot.Select(true), true);
        Put(group, 85, 14);
    }
}
