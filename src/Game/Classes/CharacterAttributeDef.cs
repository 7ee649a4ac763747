namespace Emberway;

public class CharacterAttributeDef
{
    public Attrib attribute;
    public float baseValue;
    public float growthValue;
}
