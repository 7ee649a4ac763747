/*
 * Shows the Adventurer's skill tree with a few skills put into chosen states. The tree gets its
 * content first, because that creates the slots; Fill then finds them by skill id, and Set changes
 * the wearer's skills and refreshes the slot concerned.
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
        Wearer.level = 40;
        var shown = new SceneObject("Tree", Board).Add<UISkillTree>();
        shown.Transform.LocalPosition = new Vector3(0, 138, 0);
        shown.SetContent(tree);
        // Throws if two slots have the same skill id, since ids are the keys.
        var slots = shown.currentSkills.ToDictionary(slot => slot.skillDef!.id);
        Set(slots[1], tree, 3, false);
        Set(slots[5], tree, 5, false).SetSelected(true);
        Set(slots[2], tree, 1, true);
        Set(slots[3], tree, 5, false).ExecuteUpgradeEffect();
        // Changes the definition, not the wearer's skills, so the slot is refreshed directly
        // instead of through Set.
        slots[12].treeNodeDef!.grantAbilityDefId = 3;
        slots[12].Refresh(false);
    }

    CmpSkillSlot Set(CmpSkillSlot slot, SkillTreeDef tree, int level, bool isNew)
    {
        // Passes all other skills along with the new instance, so earlier calls of Set are kept
        // and this skill isn't listed twice.
        Wearer.ResetSkills([
            .. Wearer.GetAllSkillInstances().Where(skill => skill.skillDefId != slot.skillDef!.id),
            new SkillInst
            {
                classDefId = (int)tree.classDefId,
                skillDefId = slot.skillDef!.id,
                level = level,
                isNew = isNew,
            },
        ]);
        slot.Refresh(false);
        return slot;
    }
}
