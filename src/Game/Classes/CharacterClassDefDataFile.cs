namespace Emberway;

public class CharacterClassDefDataFile : BaseDataFile
{
    public CharacterClassDef[] characterClassDefs = [];
}
