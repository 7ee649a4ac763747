/*
 * Builds the visible tree from a SkillTreeDef. SetContent clears the old content, places headers
 * and slots, sorts the slots and only then draws lines, because Connect looks for the parent among
 * the finished slots.
 */
namespace Emberway;

/// <summary>The skill tree of a class: a header for each level that unlocks skills, a slot for each skill, and lines between them.</summary>
public sealed class UISkillTree : Component
{
    public readonly List<CmpSkillHeader> currentHeaders = [];
    public readonly List<CmpLine> currentLines = [];

    /// <summary>The slots in reading order.</summary>
    public readonly List<CmpSkillSlot> currentSkills = [];

    public SkillTreeDef? treeDef;

    public void SetContent(SkillTreeDef tree)
    {
        treeDef = tree;
        // Lets the same component show another tree without keeping the previous one's parts.
        Cleanup();
        foreach (var header in tree.headers)
        {
            currentHeaders.Add(CmpSkillHeader.Spawn(Transform, 0, header.y));
            currentHeaders[^1].SetContent(header);
        }
        foreach (var node in tree.GetAllNodes())
            AddSlot(node);
        currentSkills.Sort(SortSkillsByVisualOrder);
        foreach (var slot in currentSkills)
            Connect(slot);
    }

    void AddSlot(SkillTreeNodeDef node)
    {
        // Leaves out disabled nodes, unknown or disabled skills, and levels that can't be reached.
        // Children of such a node are still added, but get no line to it.
        if (node.disabled || node.requiredLevel > DefManager.MaxLevel || DefManager.GetSkillDef(node.skillDefId) is not { enabled: true } skill)
            return;
        var slot = CmpSkillSlot.Spawn(Transform, node.positionX, node.positionY);
        slot.SetContent(node, skill, PlayerManager.CurrentClassInst);
        currentSkills.Add(slot);
    }

    void Connect(CmpSkillSlot slot)
    {
        // Top nodes have the parent id -1, and normally find no slot with it.
        if (currentSkills.Find(other => other.treeNodeDef!.skillDefId == slot.treeNodeDef!.parentSkillDefId) is not { } parent)
            return;
        (slot.line, slot.to) = (CmpLine.Spawn(Transform, slot.transform.LocalPosition.Vec2(), parent.transform.LocalPosition.Vec2()), parent.transform);
        slot.line.SetOpen(!slot.locked);
        currentLines.Add(slot.line);
    }

    /// <summary>
    /// Smaller numbers come first. Equal numbers have no guaranteed order, since List.Sort isn't
    /// stable.
    /// </summary>
    public static int SortSkillsByVisualOrder(CmpSkillSlot a, CmpSkillSlot b) => a.treeNodeDef!.visualOrder - b.treeNodeDef!.visualOrder;

    public void Cleanup()
    {
        UIComponents.CleanupOrvCmpList(currentHeaders);
        UIComponents.CleanupOrvCmpList(currentSkills);
        UIComponents.CleanupOrvCmpList(currentLines);
    }
}
