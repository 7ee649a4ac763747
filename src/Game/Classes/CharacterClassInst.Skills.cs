namespace Emberway;

public sealed partial class CharacterClassInst
{
    /// <summary>Adds, at level 0, every skill of the tree that the class has come to. A new skill may open others.</summary>
    public void TryAddingNewSkills()
    {
        if (DefManager.GetSkillTree(classDefId) is not { } tree)
            return;
        var before = _skillInstances.Count;
        int count;
        do
        {
            count = _skillInstances.Count;
            foreach (var root in tree.nodes)
            {
                if (_skillInstances.ContainsKey(root.skillDefId))
                    AddPotentialChildNodes(root.childSkills, root);
                else if (root.parentSkillRequiredLevel == -1 && level >= root.requiredLevel && DefManager.GetSkillDef(root.skillDefId) is not null)
                    CreateAndAddSkillInst(root.skillDefId, root.requiredLevel > 1);
            }
        }
        while (_skillInstances.Count > count);
        if (_skillInstances.Count > before)
            PlayerManager.SavePlayerData(false);
    }

    /// <summary>A child opens only while its parent stands at exactly the level it asks for.</summary>
    void AddPotentialChildNodes(List<SkillTreeNodeDef> children, SkillTreeNodeDef parent)
    {
        foreach (var child in children)
        {
            if (_skillInstances.ContainsKey(child.skillDefId))
                AddPotentialChildNodes(child.childSkills, child);
            else if (GetSkillInstance(parent.skillDefId)?.level == child.parentSkillRequiredLevel && level >= child.requiredLevel)
                CreateAndAddSkillInst(child.skillDefId, parent.totalSkillPoints != 0);
        }
    }

    void CreateAndAddSkillInst(int defId, bool isNew) =>
        _skillInstances.Add(defId, new SkillInst { classDefId = (int)classDefId, skillDefId = defId, isNew = isNew });
}
