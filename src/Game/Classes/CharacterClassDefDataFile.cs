namespace Emberway;

public class CharacterClassDefDataFile : BaseDataFile
{
    public CharacterClassDef[] characterClassDefs = [];

    public override void ProcessDataForDefEditor() => Sort(characterClassDefs, def => (int)def.id);
}
