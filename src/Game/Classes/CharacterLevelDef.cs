namespace Emberway;

public partial class CharacterLevelDef : OrvDefinition
{
    public int level;
    public float xp;
}
