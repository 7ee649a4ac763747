namespace Emberway;

/// <summary>A relic of the area.</summary>
public sealed class PopupReveal_V3 : UIBase
{
    /// <summary>What comes to light.</summary>
    public sealed class Content() : UIRequest(UISubType.PopupReveal_V3, UIType.Popup)
    {
        public Relic? reward;
    }
}
