namespace Emberway;

/// <summary>How much an element hurts what is made of another.</summary>
public partial class ElementTable : OrvData
{
    public List<ElementInteraction> table = [];
}
