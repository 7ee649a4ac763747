namespace Emberway;

public class GearPerkDef
{
    public int id;
    public Rarity rarity;
    public bool canBeRandomlySelected = true;
    public GearPerkAttributeDef[] attributes = [];
    public GearPerkUnlockTypes unlockType;
    public List<GearSubtype> applicableGearSubtypes = [];
    public int secondsTrigger;
    public bool hasEffectTrigger;
    public BattleTriggerDef EffectTrigger = new();

    public string Name => Game.TEXT($"gear_perk_name_{id}");

    public string Icon => $"perk_lock_{unlockType.ToString().ToLowerInvariant()}";

    /// <summary>Placeholders for values that the perk doesn't have aren't replaced.</summary>
    public string GetDescription(int level)
    {
        var text = Game.TEXT($"gear_perk_desc_{id}").Replace("{LEVEL}", level.ToString());
        if (attributes.Length > 0)
            text = text.Replace("{VALUE}", GetValueColor(0, level));
        for (var i = 0; i < attributes.Length; i++)
            text = text.Replace($"{{VALUE{i + 1}}}", GetValueColor(i, level));
        return text.Replace("{CRITICAL_HP}", "25%");
    }

    public string GetValueColor(int index, int level)
    {
        var entry = attributes[index];
        var value = (int)MathF.Round(entry.baseValue + entry.growthValue * (level - 1));
        return Colors.WrapInHexColor(value.ToString(), Attribute.GetHexColorForAttrib(entry.attribute));
    }
}
