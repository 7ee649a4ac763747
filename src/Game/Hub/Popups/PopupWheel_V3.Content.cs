namespace Emberway;

/// <summary>A wheel with prizes.</summary>
public sealed class PopupWheel_V3 : UIBase
{
    /// <summary>The event's own wheel, or the raid's.</summary>
    public sealed class Content() : UIRequest(UISubType.PopupWheel_V3, UIType.Popup)
    {
        public bool isASpecialEventWheel;
    }
}
