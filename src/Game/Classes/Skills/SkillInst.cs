using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>A skill of a class's tree, with the level that the player has reached.</summary>
public sealed class SkillInst
{
    public int classDefId;
    public int skillDefId;
    public int level;
    public bool isNew;

    [JsonIgnore]
    public SkillDef? skillDef;

    /// <summary>True when the tree still contains the skill and allows its level.</summary>
    [JsonIgnore]
    public bool validAgainstDef;

    /// <summary>One modifier for each bonus of the definition, in the same order; null where the bonus has no attribute.</summary>
    [JsonIgnore]
    public RawAttributeBonus?[] attributeModifiers = [];

    public SkillInst Initialize()
    {
        skillDef = DefManager.GetSkillDef(skillDefId);
        ValidateAgainstSkillDef();
        CreateAttributeModifiers();
        return this;
    }

    public void ValidateAgainstSkillDef() =>
        validAgainstDef = DefManager.GetSkillTree((CharacterClass)classDefId)?.GetNodeDef(skillDefId) is { } node && node.MaxLevel >= level;

    public void CreateAttributeModifiers()
    {
        if (skillDef is null)
            Log.Error("CreateAttributeModifiers this.skillDef == null");
        else if (skillDef.bonusAttribs is null)
            Log.Error("CreateAttributeModifiers this.skillDef.bonusAttribs == null");
        attributeModifiers =
        [
            .. (skillDef?.bonusAttribs ?? []).Select(bonus =>
                bonus.attribute == Attrib.None ? null : new RawAttributeBonus(bonus.attribute, bonus.value + bonus.growth * (level - 1), 0, false)
            ),
        ];
    }

    public void ApplyAttributeModifiers(Attributes attributes)
    {
        foreach (var bonus in attributeModifiers.OfType<RawAttributeBonus>())
            attributes.AddRawBonus(bonus);
    }

    public string NextString => skillDef?.NextDesc ?? "";

    public string MaxedString => Game.TEXT("ui_common_maxlevel");
}
