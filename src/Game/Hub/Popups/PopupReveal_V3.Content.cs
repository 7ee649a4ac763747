namespace Emberway;

/// <summary>A relic of the area.</summary>
public sealed partial class PopupReveal_V3
{
    /// <summary>What comes to light.</summary>
    public sealed class Content() : UIRequest(UISubType.PopupReveal_V3, UIType.Popup)
    {
        public Relic? reward;

        /// <summary>It couldn't grow any more, and its worth was paid in gold.</summary>
        public bool paidOut;
    }
}
