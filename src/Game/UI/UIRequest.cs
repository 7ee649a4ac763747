namespace Emberway;

/// <summary>Asks the screen manager for a view; other views' requests add what theirs must know.</summary>
public partial class UIRequest
{
    public UISubType subType;
    public UIType type;
}
