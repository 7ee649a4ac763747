/*
 * Defines an ability: its requirements, costs, cooldown, values and offered enchantments, together
 * with its localized texts. Texts and icons are found by keys built from the id. Descriptions take
 * the learnt level from the current class, and Fill puts the resulting numbers into the text,
 * either the present amounts or the growth of one level.
 */
namespace Emberway;

public class Ability_Def : OrvDefinition
{
    public int sortOrder;
    public int playerReqLevel;
    public int areaUnlockId;
    public MapModeDifficulty areaUnlockDifficulty;
    public int Tier;
    public int cooldown;
    /// <summary>
    /// An amount of 0 or less makes the ability free to use.
    /// </summary>
    public int abilityCost;
    public int maxUpgradeLevel;
    public AbilityDamageType damageType;
    public DamageElement element;
    public Ability_Def.Enchantment[] enchantments = [];
    /// <summary>
    /// The position matters: it is the number of the placeholder in the texts, and battle code
    /// reads index 0 as the damage multiplier.
    /// </summary>
    public Ability_Def.Value[] values = [];
    public int group = -1;
    public bool canBuy;
    string? iconSpriteName;

    public class Enchantment
    {
        public int id = -1;
    }

    public string LocalizedName => Game.TEXT($"ability_name_{id}");

    public string LocalizedUpgradeDescription => Game.TEXT($"ability_upgrade_desc_{id}");

    /// <summary>
    /// Built on the first read and then kept, so a later change of id doesn't alter it.
    /// </summary>
    public string IconSpriteName => iconSpriteName ??= $"Abilities/ability_icon_{id}";

    /// <summary>The gold price for learning the ability.</summary>
    public int UnlockCost => AI_DefManager.abilityCostData.GetUpgradeCost(1, Tier);

    /// <summary>True when a hero of that level can learn the ability for gold. Rewards of areas can't be bought.</summary>
    public bool IsSoldAt(int level) => canBuy && level >= playerReqLevel && DefManager.GetMapZoneArea(areaUnlockId) is null;

    public static string GetGroupName(int group) => group < 0 ? "" : Game.TEXT($"ability_group_name_{group}");

    public static string GetGroupDesc(int group) => group < 0 ? "" : Game.TEXT($"ability_group_desc_{group}");

    /// <summary>
    /// The copy is shallow: it shares the enchantments and values arrays and takes over an icon
    /// name that has already been built.
    /// </summary>
    public Ability_Def Clone() => (Ability_Def)MemberwiseClone();

    /// <summary>
    /// Falls back to level 1 when there is no current class or it hasn't learnt the ability, so the
    /// description then shows the base values.
    /// </summary>
    int OwnLevel => PlayerManager.CurrentClassInst?.GetAbilityInstance(id)?.level ?? 1;

    public string LocalizedDescription => Fill(Game.TEXT($"ability_desc_{id}"), ValueNow, false);

    /// <summary>Abilities ignore the fraction of a count, so the text must not round it up.</summary>
    float ValueNow(Value value)
    {
        var now = value.baseVal + value.growthVal * (OwnLevel - 1);
        return value.displayType == AttribAdditions.Type.FlatNoD ? MathF.Truncate(now) : now;
    }

    /// <summary>The text for the ability's next level.</summary>
    public string LocalizedNextDescription => Fill(Game.TEXT($"ui_ability_next_{id}"), value => value.growthVal, true);

    string Fill(string text, Func<Value, float> number, bool plus)
    {
        // Index runs before Where, so a skipped value doesn't shift the numbers: values[2] still
        // fills "{2}" when values[1] has a base of 0.
        foreach (var (index, value) in values.Index().Where(entry => entry.Item.baseVal != 0))
            text = text.Replace(
                $"{{{index}}}",
                AttribAdditions.GetAttribValueString(Attrib.None, number(value), new AttribAdditions.Addon(value.displayType), true, plus)
            );
        return text;
    }

    public class Value
    {
        public string valueDesc = "";
        public float baseVal;
        public float growthVal;
        public AttribAdditions.Type displayType;
    }
}
