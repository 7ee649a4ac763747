namespace Emberway;

/// <summary>Asks the screen manager for a view; other views' requests add what theirs must know.</summary>
public class UIRequest
{
    public UISubType subType;
    public UIType type;

    public UIRequest() { }

    public UIRequest(UISubType subType, UIType type) => (this.subType, this.type) = (subType, type);
}
