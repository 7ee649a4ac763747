/*
 * Holds the level rows and sorts them by level in the editor's processing step.
 */
namespace Emberway;

public class CharacterLevelDefs : OrvJSONDefinitionFile<CharacterLevelDefs>
{
    public CharacterLevelDef[] characterLevelDefs = [];

    public override void ProcessDataForDefEditor() => Sort(characterLevelDefs, def => def.level);
}
