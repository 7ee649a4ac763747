namespace Emberway;

public sealed partial class SubScreenAbilities_V3
{
    /// <summary>The slot whose ability is chosen at first.</summary>
    public sealed class Content() : UIRequest(UISubType.SubScreenAbilities_V3, UIType.SubScreen)
    {
        public int slotIndex;
    }
}
