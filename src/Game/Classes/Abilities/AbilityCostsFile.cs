namespace Emberway;

public partial class AbilityCostsFile : OrvJSONDefinitionFile<AbilityCostsFile>
{
    public List<AbilityCost> defs = [];
}
