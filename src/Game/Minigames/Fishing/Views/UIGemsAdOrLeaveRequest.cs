namespace Emberway;

/// <summary>Asks the player to pay gems, watch an advert or leave when the pond is empty or the rod is broken.</summary>
public sealed class UIGemsAdOrLeaveRequest() : UIRequest(UISubType.PopupGemsAdOrLeave, UIType.Popup)
{
    public GemsAdOrLeaveRequestType requestType;

    /// <summary>The rod's durability, from 0 to 1.</summary>
    public float percent;

    /// <summary>Seconds before the window appears.</summary>
    public float gracePeriod;
    public bool forced;
}
