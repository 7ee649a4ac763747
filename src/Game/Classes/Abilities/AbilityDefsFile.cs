/*
 * Holds the ability definitions in a list that is empty until it is filled.
 */
namespace Emberway;

public class AbilityDefsFile : OrvJSONDefinitionFile<AbilityDefsFile>
{
    public List<Ability_Def> defs = [];
}
