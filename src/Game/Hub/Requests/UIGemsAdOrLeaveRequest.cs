namespace Emberway;

/// <summary>Fishing can not go on: gems, an advert, or another time.</summary>
public sealed class UIGemsAdOrLeaveRequest() : UIRequest(UISubType.PopupGemsAdOrLeave, UIType.Popup)
{
    public GemsAdOrLeaveRequestType requestType;

    /// <summary>What is left of the rod, from 0 to 1.</summary>
    public float percent;

    /// <summary>Seconds until the window comes.</summary>
    public float gracePeriod;
    public bool forced;
}
