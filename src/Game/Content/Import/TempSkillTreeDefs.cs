namespace Emberway;

/// <summary>The imported table from which skill trees are built.</summary>
public sealed class TempSkillTreeDefs
{
    public List<TempSkillTreeDef> defs = [];
}

public sealed class TempSkillTreeDef : OrvDefinition
{
    public CharacterClass charClass;
    public int skillDefId;
    public int requiredLevel;
    public int parentSkillDefId;
    public int parentSkillReqLevel;
    public int maxUpgradeLevel;
    public int totalSkillPoints;
    public int visualOrder;

    /// <summary>Creates the node for this row, without its children.</summary>
    public SkillTreeNodeDef GetFinal() =>
        new()
        {
            skillDefId = skillDefId,
            requiredLevel = requiredLevel,
            parentSkillDefId = parentSkillDefId,
            parentSkillRequiredLevel = parentSkillReqLevel,
            totalSkillPoints = totalSkillPoints,
            visualOrder = visualOrder,
        };
}
