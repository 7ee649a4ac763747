/*
 * Keeps the enchantment definitions in a list and searches it by id; the first match wins.
 */
namespace Emberway;

public class AbilityEnchantmentsFile : OrvJSONDefinitionFile<AbilityEnchantmentsFile>
{
    public List<AbilityEnchantment> defs = [];

    public AbilityEnchantment? GetDefOfId(int id) => defs.Find(def => def.id == id);
}
