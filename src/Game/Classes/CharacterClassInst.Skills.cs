namespace Emberway;

public sealed partial class CharacterClassInst
{
    /// <summary>Adds, at level 0, every skill of the tree that the class has unlocked. A new skill may unlock others.</summary>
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
        } while (_skillInstances.Count > count);
        if (_skillInstances.Count > before)
            PlayerManager.SavePlayerData(toCloud: false);
    }

    /// <summary>A child is unlocked only while its parent is at exactly the required level.</summary>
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
        AddSkillInstance(
            new SkillInst
            {
                classDefId = (int)classDefId,
                skillDefId = defId,
                isNew = isNew,
            }
        );

    public void InitializeSkills()
    {
        _skillInstances = [];
        foreach (var skill in skills)
            AddSkillInstance(skill);
    }

    /// <summary>When the class already has the skill, the higher level counts.</summary>
    public void AddSkillInstance(SkillInst inst)
    {
        if (GetSkillInstance(inst.skillDefId)?.level >= inst.level)
            return;
        _skillInstances[inst.skillDefId] = inst;
        inst.Initialize();
    }

    public SkillInst? GetSkillInstance(int skillDefId) => _skillInstances.GetValueOrDefault(skillDefId);

    public List<SkillInst> GetAllSkillInstances() => [.. _skillInstances.Values];

    public SkillInst[] GetAllSkillInsts() => [.. _skillInstances.Values];

    /// <summary>True when the skill has a next level, and the class the points for it.</summary>
    public bool CanUpgradeSkill(SkillInst skill) =>
        skill.skillDef is { } def
        && skillPoints >= def.costPerLevel
        && DefManager.GetSkillTree(classDefId)?.GetNodeDef(def.id) is { disabled: false } node
        && skill.level < node.MaxLevel;

    public bool CanUpgradeAnySkill() => _skillInstances.Values.Any(CanUpgradeSkill);

    public bool HasNewSkills() => _skillInstances.Values.Any(skill => skill.isNew);

    /// <summary>The number of points in all skills, including free ones.</summary>
    public int GetAllSkillPoints() => _skillInstances.Values.Sum(skill => skill.level * (skill.skillDef?.costPerLevel ?? 0));

    public void ResetSkills(IEnumerable<SkillInst> newSkills)
    {
        _skillInstances = [];
        foreach (var skill in newSkills)
            AddSkillInstance(skill);
    }

    /// <summary>Returns the points that were spent on skills of the tree.</summary>
    public void UnlearnSkills(SkillTreeDef tree)
    {
        skillPoints += tree.GetAllNodes()
            .Where(node => node.totalSkillPoints != 0)
            .Sum(node => GetSkillInstance(node.skillDefId) is { skillDef: { } skill } inst ? inst.level * skill.costPerLevel : 0);
        ResetSkills(Unlearnt(tree.nodes, null));
        invalidSkillsFlag = false;
    }

    /// <summary>The skills that the class has in these nodes, and in those below them, before any points are spent.</summary>
    IEnumerable<SkillInst> Unlearnt(List<SkillTreeNodeDef> nodes, SkillInst? parent)
    {
        foreach (var node in nodes.Where(node => level >= node.requiredLevel && (parent is null || parent.level >= node.parentSkillRequiredLevel)))
        {
            var skill = new SkillInst
            {
                classDefId = (int)classDefId,
                skillDefId = node.skillDefId,
                level = node.totalSkillPoints == 0 ? 1 : 0,
            };
            yield return skill;
            foreach (var child in Unlearnt(node.childSkills, skill))
                yield return child;
        }
    }
}
