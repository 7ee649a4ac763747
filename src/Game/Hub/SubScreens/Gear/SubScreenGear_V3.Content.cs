/*
 * Carries the gear tab to open at; left unset, it is Weapon, whose value is 0.
 */
namespace Emberway;

public sealed partial class SubScreenGear_V3
{
    /// <summary>Where it opens.</summary>
    public sealed class Content() : UIRequest(UISubType.SubScreenGear_V3, UIType.SubScreen)
    {
        public Tab startingTab;
    }
}
