using System.Text.Json.Serialization;

namespace Emberway;

public partial class GearInstance
{
    [JsonIgnore]
    public Attributes? attributes;

    /// <summary>For each attribute, how strong the effects are that it sets off: shares of the piece's level.</summary>
    [JsonIgnore]
    public Dictionary<Attrib, List<float>> gearPerkAttributeModifiers = [];

    /// <summary>What each forging adds to the piece's own strength.</summary>
    float Growth =>
        GearDef.type switch
        {
            GearType.Weapon => Values.baseWeaponGrowth,
            GearType.Armor => Values.baseArmorGrowth,
            GearType.Helmet => Values.baseHelmetGrowth,
            _ => 0,
        };

    /// <summary>How many times its definition's attack and defence it has.</summary>
    public float Forged => 1 + Growth * upgradeLevel;

    /// <summary>What the piece is worth lies in its definition, and in how often it was forged; level, rarity and roll only set its price.</summary>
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
