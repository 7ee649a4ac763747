namespace Emberway;

/// <summary>The hero's numbers.</summary>
public sealed partial class Player
{
    /// <summary>A refresh puts a new set in its place: don't keep it.</summary>
    public Attributes attributes = new();

    public override Attributes GetAttributes() => attributes;

    public override float GetAttributeValue(Attrib attribute) => attributes.GetAttributeValue(attribute);

    public bool HasAttribVal(Attrib attribute) => GetAttributeValue(attribute) > 0;
}
