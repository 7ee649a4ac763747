namespace Emberway;

public partial class CharacterAttributeDef
{
    public Attrib attribute;
    public float baseValue;
    public float growthValue;
}
