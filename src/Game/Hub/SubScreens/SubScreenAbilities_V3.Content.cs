namespace Emberway;

/// <summary>The class's abilities and their enchantments.</summary>
public sealed partial class SubScreenAbilities_V3 : UIBase
{
    /// <summary>The slot whose ability is chosen at first.</summary>
    public sealed class Content() : UIRequest(UISubType.SubScreenAbilities_V3, UIType.SubScreen)
    {
        public int slotIndex;
    }
}
