namespace Emberway;

public partial class CharacterLevelDefs : OrvJSONDefinitionFile<CharacterLevelDefs>
{
    public CharacterLevelDef[] characterLevelDefs = [];
}
