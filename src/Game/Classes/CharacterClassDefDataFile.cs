namespace Emberway;

public partial class CharacterClassDefDataFile : BaseDataFile
{
    public CharacterClassDef[] characterClassDefs = [];
}
