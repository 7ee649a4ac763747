/*
 * Lays out the Adventurer's skill tree on a board and puts chosen slots into different states.
 * Fill places the headers, then a slot for each node with a line to its parent, and last uses Set
 * to give some skills a level. The slots are looked up by skill id, so the ids named in the code
 * must exist in the tree.
 */
namespace Emberway;

/// <summary>A skill tree with nodes in every state.</summary>
public sealed class SkillsExhibit : WidgetExhibit
{
    protected override string Name => "skills";

    public override float Moment => 1.5f;

    protected override void Fill()
    {
        var tree = DefManager.GetSkillTree(CharacterClass.Adventurer)!;
        var y = 24;
        Wearer.level = 40;
        var slots = new Dictionary<int, CmpSkillSlot>();
        foreach (var header in tree.headers)
        {
            Put(CmpSkillHeader.Spawn(Board, 0, 0), 85, y).SetContent(header);
            // Headers stand at 24, 83, 142 and so on, with the same step of 59 as the rows of
            // nodes.
            y += 59;
        }
        foreach (var node in tree.GetAllNodes())
        {
            var slot = CmpSkillSlot.Spawn(Board, 0, 0);
            // A node at column 1, row 2 lands at x = 35 + 50 = 85 and y = 48 + 118 = 166.
            Put(slot, 35 + 50 * node.positionX, 48 + 59 * node.positionY);
            slot.SetContent(node, DefManager.GetSkillDef(node.skillDefId)!, Wearer);
            slots[node.skillDefId] = slot;
            // The line is drawn only if the parent already has its slot, so parents must come
            // before their children in GetAllNodes.
            if (slots.TryGetValue(node.parentSkillDefId, out var parent))
                CmpLine.Spawn(Board, slot.transform.LocalPosition.Vec2(), parent.transform.LocalPosition.Vec2());
        }
        Set(slots[1], tree, 3, false);
        Set(slots[5], tree, 5, false).SetSelected(true);
        Set(slots[2], tree, 1, true);
        Set(slots[3], tree, 5, false).ExecuteUpgradeEffect();
        slots[12].treeNodeDef!.grantAbilityDefId = 3;
        slots[12].Refresh(false);
    }

    CmpSkillSlot Set(CmpSkillSlot slot, SkillTreeDef tree, int level, bool isNew)
    {
        // The old instance of this skill is left out before the new one is added, so the wearer
        // has it once, and the other skills stay. The slot is refreshed afterwards to show the new
        // level.
        Wearer.ResetSkills([.. Wearer.GetAllSkillInstances().Where(skill => skill.skillDefId != slot.skillDef!.id), new SkillInst { classDefId = (int)tree.classDefId, skillDefId = slot.skillDef!.id, level = level, isNew = isNew }]);
        slot.Refresh(false);
        return slot;
    }
}
