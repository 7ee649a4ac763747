namespace Emberway;

/// <summary>A row of the table from which skill trees are made.</summary>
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

    /// <summary>Its node, without children yet.</summary>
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
