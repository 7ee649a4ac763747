/*
 * Describes one class's skill tree and indexes its nested nodes by skill id. Initialize has to run
 * before the lookups and before DefaultSkillPointCount, which reads the flat list. That count adds
 * one costPerLevel for each node without skill points of its own that the class's level reaches
 * and whose skill it has.
 */
namespace Emberway;

public class SkillTreeDef
{
    public CharacterClass classDefId;
    public List<SkillTreeHeader> headers = [];
    public List<SkillTreeNodeDef> nodes = [];

    readonly Dictionary<int, SkillTreeNodeDef> _nodesById = [];
    readonly List<SkillTreeNodeDef> _allNodes = [];

    public void Initialize()
    {
        _nodesById.Clear();
        _allNodes.Clear();
        PopulateNodeMap(nodes, -1);
    }

    public SkillTreeNodeDef? GetNodeDef(int skillDefId) => _nodesById.GetValueOrDefault(skillDefId);

    /// <summary>All nodes, parents before their children.</summary>
    public List<SkillTreeNodeDef> GetAllNodes() => _allNodes;

    void PopulateNodeMap(List<SkillTreeNodeDef> nodeList, int parentSkillDefId)
    {
        foreach (var node in nodeList)
        {
            // The nesting decides the parent and overwrites any value set before; top nodes get
            // -1.
            node.parentSkillDefId = parentSkillDefId;
            if (_nodesById.TryAdd(node.skillDefId, node))
                _allNodes.Add(node);
            PopulateNodeMap(node.childSkills, node.skillDefId);
        }
    }

    /// <summary>The number of points in skills that the class has from the start.</summary>
    public int DefaultSkillPointCount(CharacterClassInst classInst) =>
        _allNodes
            .Where(node => node.totalSkillPoints == 0 && node.requiredLevel <= classInst.level && classInst.GetSkillInstance(node.skillDefId) is not null)
            .Sum(node => DefManager.GetSkillDef(node.skillDefId)?.costPerLevel ?? 0);
}
