/*
 * Finds an enchantment definition by id with a linear search, or returns null without a match.
 */
namespace Emberway;

public partial class AbilityEnchantmentsFile
{
    public AbilityEnchantment? GetDefOfId(int id) => defs.Find(def => def.id == id);
}
