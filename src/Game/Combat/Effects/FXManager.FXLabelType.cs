/*
 * Chooses the motion in UpdateLabel, where ScrollUpAndFade alone fades and is kept from sinking.
 */
namespace Emberway;

public static partial class FXManager
{
    /// <summary>How a text moves.</summary>
    public enum FXLabelType
    {
        Normal = 0,
        ScrollUpAndFade = 1,
        ChooseChestScrollUpAndFade = 2,
    }
}
