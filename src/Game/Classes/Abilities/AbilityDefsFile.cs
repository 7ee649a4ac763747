namespace Emberway;

public partial class AbilityDefsFile : OrvJSONDefinitionFile<AbilityDefsFile>
{
    public List<Ability_Def> defs = [];
}
