/*
 * Derives the texts and sprite names of a gear definition from its id, type, subtype and attack
 * element. Nothing is stored: each property builds its key again when read. Names, descriptions
 * and icons depend on the id, while subtype texts and loot icons are shared by pieces of the same
 * kind.
 */
namespace Emberway;

public partial class GearDef
{
    /// <summary>
    /// Text keys and sprite names use this spelling, so renaming an enum member changes them too.
    /// </summary>
    string LowerSubtype => subtype.ToString().ToLowerInvariant();

    public string Name => Game.TEXT($"gear_name_{id}");

    public string Description => Game.TEXT($"gear_desc_{id}");

    public string IconSpriteName => $"Gear/gear_icon_{id}";

    public string SubtypeString => Game.TEXT($"ui_common_gear_subtype_{LowerSubtype}");

    public string SubTypeName => subtype.LocalizedName();

    public string DamageSubtypeIcon => $"icon_damage_subtype_{attackElement.ToString().ToLowerInvariant()}";

    /// <summary>The word in the name of its loot icon.</summary>
    public string GearTypeString => type switch
    {
        GearType.Weapon => subtype.IsGeneric() ? "sword" : LowerSubtype,
        GearType.Armor => subtype.IsGeneric() ? "mediumarmor" : LowerSubtype,
        GearType.Accessory => LowerSubtype,
        GearType.Helmet => subtype switch
        {
            GearSubtype.Light => "lighthelmet",
            GearSubtype.Heavy => "heavyhelmet",
            GearSubtype.Medium or GearSubtype.GenericWeapon or GearSubtype.GenericArmour or GearSubtype.GenericHelmet => "mediumhelmet",
            _ => "",
        },
        _ => "",
    };

    /// <summary>
    /// A light helmet gives "icon_loot_lighthelmet"; a type without a case leaves only the prefix.
    /// </summary>
    public string LootIconSpriteName => "icon_loot_" + GearTypeString;

    public string FrameSpriteName => Rarity.Basic.GetRarityFrameName();

    /// <summary>
    /// An id of -1 skips the search; otherwise the attack must exist and not be a default one.
    /// </summary>
    public bool CanDisplaySpecialAttack() =>
        specialAttackId != -1 && Game.Def.specialAttackDefs.specialAttackData.Exists(attack => attack.id == specialAttackId && !attack.isDefault);
}
