namespace Emberway;

public sealed partial class Player
{
    /// <summary>The hero's attributes as they are now; what is absent is 0.</summary>
    public Dictionary<Attrib, float> attributeValues = [];

    public int level = 1;

    public float GetAttributeValue(Attrib attribute) => attributeValues.GetValueOrDefault(attribute);

    public int GetLevel() => level;
}
