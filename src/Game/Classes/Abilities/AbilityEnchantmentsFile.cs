namespace Emberway;

public partial class AbilityEnchantmentsFile : OrvJSONDefinitionFile<AbilityEnchantmentsFile>
{
    public List<AbilityEnchantment> defs = [];
}
