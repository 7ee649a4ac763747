using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>A skill of a class's tree, at the level the player has raised it to.</summary>
public sealed class SkillInst
{
    public int classDefId;
    public int skillDefId;
    public int level;
    public bool isNew;

    [JsonIgnore]
    public SkillDef? skillDef;

    /// <summary>The tree still has the skill, and lets it stand as high.</summary>
    [JsonIgnore]
    public bool validAgainstDef;

    /// <summary>One for each bonus of the definition, in its order; none where the bonus names no attribute.</summary>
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
