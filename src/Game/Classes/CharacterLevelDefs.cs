namespace Emberway;

public class CharacterLevelDefs : OrvJSONDefinitionFile<CharacterLevelDefs>
{
    public CharacterLevelDef[] characterLevelDefs = [];
}
