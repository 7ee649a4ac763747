/*
 * Describes one kind of item: its price, its limits and the values that its effect uses. Display
 * texts are looked up by keys built from the id, type or subtype, so renaming an enum member also
 * changes the key that its text needs. What the three values mean depends on the item.
 */
namespace Emberway;

public class ItemDef
{
    public int id;
    public string iconOverrideName = "";
    public bool disabled;
    public int maxQuantity;
    public Rarity rarity;
    public bool canBeRandomlyChosen = true;
    public bool showInInventory = true;
    public ItemType type;
    public ItemSubtype subtype;
    public ItemSharedCooldownType sharedCooldownType;
    public int cooldownSeconds;
    public CurrencyType currencyType;
    public int cost;
    public List<DelayedSoundFX> useSounds = [];
    public SoundSequenceType soundSequence;
    public int useRequiredLevel = 1;
    public CharacterClass useRequiredClass = CharacterClass.None;
    public float value1;
    public float value2;
    public float value3;
    /// <summary>
    /// Filled by the first read of IconSpriteName; a later change of iconOverrideName has no effect
    /// on it.
    /// </summary>
    string? iconSpriteName;

    public const int PHOENIX_PLUME_DEF_ID = 18;
    public const int MEGA_BOMB_DEF_ID = 2;
    public const int RAID_KEY_1_DEF_ID = 81;
    public const int RAID_KEY_2_DEF_ID = 82;
    public const int RAID_KEY_3_DEF_ID = 83;

    public string LocalizedName => Game.TEXT($"item_name_{id}");

    public string LocalizedDescription
    {
        get
        {
            var text = Game.TEXT($"item_desc_{id}")
                .Replace("{VALUE}", Number(value1))
                .Replace("{VALUE1}", Number(value1))
                .Replace("{VALUE2}", Number(value2))
                .Replace("{VALUE3}", Number(value3));
            // For an ability book, value 1 is the def id of the ability that it teaches.
            return subtype == ItemSubtype.AbilityBook && DefManager.GetAbilityDef((int)value1) is { } ability
                ? text.Replace("{ABILITY}", Colors.WrapInHexColor(ability.LocalizedName, Colors.HEX_Yellow))
                : text;
        }
    }

    /// <summary>
    /// The cast cuts off the fraction, so 12.9 is shown as 12.
    /// </summary>
    static string Number(float value) => Colors.WrapInHexColor(((int)value).ToCommaString(), Colors.HEX_Green);

    public string IconSpriteName => iconSpriteName ??= iconOverrideName != "" ? iconOverrideName : $"item_icon_{id}";

    public string FrameSpriteName => rarity.GetRarityFrameName();

    public string TypeString => Game.TEXT($"ui_item_type_{type.ToString().ToLowerInvariant()}");

    public string SubtypeString => Game.TEXT($"ui_item_subtype_{subtype.ToString().ToLowerInvariant()}");

    /// <summary>
    /// Without a required class, levels 0 and 1 count as no requirement; level 2 already brings up
    /// the text.
    /// </summary>
    public string UseRequirementDescription =>
        useRequiredClass == CharacterClass.None && useRequiredLevel < 2
            ? ""
            : Game.TEXT("ui_item_details_use_level_requirement")
                .Replace("{LEVEL}", useRequiredLevel.ToString())
                .Replace("{CLASS}", useRequiredClass.LocalizedName());

    /// <summary>
    /// The class must match exactly, while the level may be higher: level 5 passes a requirement of
    /// 5 or less.
    /// </summary>
    public bool CanUseConsumable(CharacterClassInst characterClass) =>
        useRequiredClass == characterClass.classDefId && characterClass.level >= useRequiredLevel;
}
