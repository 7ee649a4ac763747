namespace Emberway;

/// <summary>The hero's numbers.</summary>
public sealed partial class Player
{
    public CharacterClassInst? _classInst;

    /// <summary>A refresh puts a new set in its place: don't keep it.</summary>
    public Attributes attributes = new();

    public CharacterClassInst? ClassInst => _classInst;

    public override Attributes GetAttributes() => attributes;

    public override float GetAttributeValue(Attrib attribute) => attributes.GetAttributeValue(attribute);

    public bool HasAttribVal(Attrib attribute) => GetAttributeValue(attribute) > 0;

    public int GetLevel() => _classInst is null ? 1 : ClampedPowerLevelVal(_classInst.level);

    /// <summary>Some places allow the hero no more than a certain level.</summary>
    public int ClampedPowerLevelVal(int level) =>
        GetFirstStatusEffectOfType(StatusEffectType.PowerLevel) is { } limit ? Math.Min(level, limit.level) : level;
}
