namespace Emberway;

/// <summary>Levels of the effects that attributes trigger.</summary>
public sealed partial class Player
{
    /// <summary>Each piece of gear, skill and status effect with the attribute has its own level for it; one of them is chosen at random.</summary>
    public int GetLevelForAttribEffect(Attrib attribute)
    {
        var levels = new List<int>();
        foreach (var piece in equippedGear)
        {
            if (piece.attributes?.GetAttributeValue(attribute) is not (null or 0))
                levels.Add(LevelOf(piece, attribute));
        }
        foreach (var skill in _classInst?._skillInstances.Values ?? Enumerable.Empty<SkillInst>())
        {
            if (Array.Exists(skill.attributeModifiers, bonus => bonus?.attribute == attribute && bonus.value != 0))
                levels.Add(Math.Clamp((int)(Game.Def.skillClassLevelAttributeEffectMultiplier * GetLevel()), 1, DefManager.MaxLevel));
        }
        foreach (var effect in curPositiveStatEffectTypes.SelectMany(GetStatusEffectsOfType))
        {
            if (effect.GetAttributeValue(attribute) is > 0 and var value)
                levels.Add((int)MathF.Round(value));
        }
        if (levels.Count == 0)
            return Math.Max(1, equippedGear.RandElement()?.level ?? GetLevel());
        return Math.Max(1, levels.RandElement());
    }

    int LevelOf(GearInstance piece, Attrib attribute)
    {
        var share = piece.gearPerkAttributeModifiers.TryGetValue(attribute, out var shares) && shares.Count > 0 ? shares.RandElement() : 1;
        return ClampedPowerLevelVal(Math.Max(1, (int)(share * piece.level)));
    }
}
