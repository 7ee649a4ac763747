/*
 * Separates gestures that TutorialAction counts as taps from those prompted by distance.
 */
namespace Emberway;

public sealed partial class TutorialActionNC
{
    public enum TutorialActionType
    {
        None = 0,
        TapLeft = 1,
        TapRight = 2,
        Charge = 3,
        Swap = 4,
        SwapLeft = 5,
    }
}
