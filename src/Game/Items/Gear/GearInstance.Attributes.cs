using System.Text.Json.Serialization;

namespace Emberway;

public partial class GearInstance
{
    [JsonIgnore]
    public Attributes? attributes;

    /// <summary>The strength of the effects that each attribute triggers, as factors of the piece's level.</summary>
    [JsonIgnore]
    public Dictionary<Attrib, List<float>> gearPerkAttributeModifiers = [];

    /// <summary>How much each upgrade adds, as a part of the piece's base values.</summary>
    float Growth =>
        GearDef.type switch
        {
            GearType.Weapon => Values.baseWeaponGrowth,
            GearType.Armor => Values.baseArmorGrowth,
            GearType.Helmet => Values.baseHelmetGrowth,
            _ => 0,
        };

    /// <summary>The factor for the definition's attack and defence at the current upgrade level.</summary>
    public float Forged => 1 + Growth * upgradeLevel;

    /// <summary>
    /// Calculates the attributes from the definition and the number of upgrades; level, rarity and random roll only influence the price.
    /// </summary>
    public void RefreshAttribs()
    {
        if (attributes is null)
            attributes = new Attributes();
        else
            attributes.ResetValues();
        attributes.SetBaseValue(Attrib.Damage, GearDef.atk * Forged);
        attributes.SetBaseValue(Attrib.MagicDamage, GearDef.matk * Forged);
        attributes.SetBaseValue(Attrib.Defense, GearDef.def * Forged);
        attributes.SetBaseValue(Attrib.MagicDefense, GearDef.mdef * Forged);
        foreach (var entry in GearDef.attribs.Where(entry => entry.attribute != Attrib.None))
            attributes.AddToAttribute(entry.attribute, entry.value);
    }

    public void ApplyAttributes(Attributes otherAttributes)
    {
        if (attributes is null)
            RefreshAttribs();
        for (var attribute = (Attrib)0; attribute < Attrib.Count; attribute++)
        {
            if (attributes!.GetAttributeValue(attribute) is var value && value != 0)
                otherAttributes.AddToAttribute(attribute, value);
        }
    }
}
