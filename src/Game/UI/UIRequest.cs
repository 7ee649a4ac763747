namespace Emberway;

/// <summary>A request to the screen manager for a view; derived requests add the data that their views need.</summary>
public class UIRequest
{
    public UISubType subType;
    public UIType type;

    public UIRequest() { }

    public UIRequest(UISubType subType, UIType type) => (this.subType, this.type) = (subType, type);
}
