/*
 * Defines an enchantment and turns its numbers into prices, amounts and texts. The definition
 * holds no progress: the owned level comes in as an EnchantmentInst. Both description methods get
 * their amounts from GetValue and put them into a localized text.
 */
namespace Emberway;

public class AbilityEnchantment : OrvDefinition
{
    public string desc = "";
    public int playerReqLevel;
    public int maxLevel;
    public string nameTokenOverride = "";
    public string descTokenOverride = "";
    public AbilityEnchantment.Value[] values = [];
    public AbilityEnchantment.UpgradeCost[] upgradeCosts = [];

    /// <summary>
    /// The override is itself a token that goes through Game.TEXT, not a finished name.
    /// </summary>
    public string LocalizedName => Game.TEXT(string.IsNullOrEmpty(nameTokenOverride) ? $"enchantment_name_{id}" : nameTokenOverride);

    public string LocalizedUpgradeDescription => Game.TEXT($"enchantment_upgrade_desc_{id}");

    public string IconSpriteName => $"Enchant/enchant_icon_{id}";

    /// <summary>
    /// The copy is shallow, so it shares the values and upgradeCosts arrays with this object.
    /// </summary>
    public AbilityEnchantment Clone() => (AbilityEnchantment)MemberwiseClone();

    /// <summary>The gold price of the enchantment at level 1, and of each further level.</summary>
    public int GetUpgradeCost(int level) => upgradeCosts[Math.Clamp(level - 1, 0, upgradeCosts.Length - 1)].cost;

    /// <summary>
    /// Growth counts from level 1, and a null instance counts as level 1. With baseVal 10,
    /// growthVal 2, level 3 and levelMod 0 the result is 10 + 2 * 2 = 14. An index outside the
    /// array gives 0.
    /// </summary>
    public float GetValue(EnchantmentInst? inst, int valueIndex, int levelMod) =>
        valueIndex >= 0 && valueIndex < values.Length ? values[valueIndex].baseVal + values[valueIndex].growthVal * (levelMod + (inst?.level ?? 1) - 1) : 0;

    public string GetLocalizedDescription(EnchantmentInst? inst, Ability_Def abilityDef)
    {
        var text = string.IsNullOrEmpty(descTokenOverride)
            ? Game.TEXT($"enchantment_desc_{id}")
            : Game.TEXT(descTokenOverride).Replace("{ABILITYNAME}", abilityDef.LocalizedName);
        for (var i = 0; i < values.Length; i++)
        {
            // The tripled braces produce a literal placeholder, so values[0] fills "{0}" and
            // values[1] fills "{1}".
            if (GetValue(inst, i, 0) is var value && value != 0)
                text = text.Replace($"{{{i}}}", AttribAdditions.GetAttribValueString(values[i].attrib, value, null, wrap: true, plus: false));
        }
        return text;
    }

    /// <summary>The text for the enchantment's next level; empty when there is no next level.</summary>
    public string GetLocalizedNextDescription(EnchantmentInst? inst)
    {
        if (inst is null || inst.level == maxLevel)
            return "";
        var text = Game.TEXT("ui_common_next");
        // The text needs a first value with a base other than 0 and a place to put it; otherwise
        // "--" stands in.
        if (values is not [{ baseVal: not 0 } first, ..] || !text.Contains("{VALUE}"))
            return "--";
        return text.Replace(
            "{VALUE}",
            AttribAdditions.GetAttribValueString(first.attrib, GetValue(inst, 0, 1) - GetValue(inst, 0, 0), null, wrap: true, plus: true)
        );
    }

    public class UpgradeCost
    {
        public int cost;
    }

    public class Value
    {
        public string valueDesc = "";
        public Attrib attrib = Attrib.None;
        public float baseVal;
        public float growthVal;
    }
}
