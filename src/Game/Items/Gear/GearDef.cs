/*
 * Describes a kind of gear: its combat values, requirements, price, attacks and look. GearInstance
 * reads it to calculate attributes and prices, so pieces with the same definition share these
 * numbers. The string properties build text keys and sprite names from the id and the enum fields
 * each time they are read.
 */
namespace Emberway;

public class GearDef : OrvDefinition
{
    public const int HAIR_ID = 268;
    public GearType type;
    public GearSubtype subtype;

    /// <summary>The id of the piece whose sprite is used with another palette row; 0 when the piece has its own sprite.</summary>
    public int spriteId;
    public int requiredLevel;
    public int sortOrder;
    /// <summary>
    /// The price at level 1, because the level part of BuyCost is then multiplied by zero.
    /// </summary>
    public int goldCost = 10;
    /// <summary>
    /// This and the next three values grow with upgrades; if they add up to zero, the piece can't
    /// be upgraded.
    /// </summary>
    public int atk;
    public int matk;
    public int def;
    public int mdef;
    public int comboAttackId;
    public AttackChainId[] attackChainIds = [];
    public DamageElement attackElement;
    /// <summary>
    /// Added after the upgrade factor is applied, so upgrades don't raise them; entries with
    /// Attrib.None are skipped.
    /// </summary>
    public GearAttrib[] attribs = [];
    public SoundFXType attackSound;
    /// <summary>
    /// -1 means that there is no special attack.
    /// </summary>
    public int specialAttackId = -1;
    public int paletteVariation;

    string LowerSubtype => subtype.ToString().ToLowerInvariant();

    /// <summary>
    /// With id 40, a spriteId of 12 gives 12, and a spriteId of 0 gives 40.
    /// </summary>
    public int LookId => spriteId > 0 ? spriteId : id;

    public string Name => Game.TEXT($"gear_name_{id}");

    public string Description => Game.TEXT($"gear_desc_{id}");

    public string IconSpriteName => $"Gear/gear_icon_{id}";

    public string SubtypeString => Game.TEXT($"ui_common_gear_subtype_{LowerSubtype}");

    public string SubTypeName => subtype.LocalizedName();

    /// <summary>
    /// Depends on attackElement, not on the gear's subtype.
    /// </summary>
    public string DamageSubtypeIcon => $"icon_damage_subtype_{attackElement.ToString().ToLowerInvariant()}";

    /// <summary>The part of the loot icon's name that depends on the type of gear.</summary>
    public string GearTypeString =>
        type switch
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

    public string LootIconSpriteName => "icon_loot_" + GearTypeString;

    /// <summary>
    /// The frame is the Basic one whatever the rarity of the instance.
    /// </summary>
    public string FrameSpriteName => Rarity.Basic.GetRarityFrameName();

    public bool CanDisplaySpecialAttack() =>
        specialAttackId != -1 && Game.Def.specialAttackDefs.specialAttackData.Exists(attack => attack.id == specialAttackId && !attack.isDefault);
}
