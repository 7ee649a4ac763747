/*
 * Turns the nested nodes of a skill tree into a lookup by skill id and a flat list. Both stay
 * empty until Initialize has run, and it can be run again after nodes changes.
 */
namespace Emberway;

public partial class SkillTreeDef
{
    readonly Dictionary<int, SkillTreeNodeDef> _nodesById = [];
    readonly List<SkillTreeNodeDef> _allNodes = [];

    public void Initialize()
    {
        _nodesById.Clear();
        _allNodes.Clear();
        PopulateNodeMap(nodes, -1);
    }

    public SkillTreeNodeDef? GetNodeDef(int skillDefId) => _nodesById.GetValueOrDefault(skillDefId);

    /// <summary>Every node, parents before their children.</summary>
    public List<SkillTreeNodeDef> GetAllNodes() => _allNodes;

    void PopulateNodeMap(List<SkillTreeNodeDef> nodeList, int parentSkillDefId)
    {
        foreach (var node in nodeList)
        {
            node.parentSkillDefId = parentSkillDefId;
            // A repeated skill id keeps its first node; the children of the repeat are still
            // walked.
            if (_nodesById.TryAdd(node.skillDefId, node))
                _allNodes.Add(node);
            PopulateNodeMap(node.childSkills, node.skillDefId);
        }
    }
}
