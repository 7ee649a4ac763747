/*
 * Selects the hook that MapTrigger.Arm makes; NONE has no case and arms nothing.
 */
namespace Emberway;

public enum TriggerEnabler
{
    NONE = 0,
    Boomerang = 1,
    MegaHammer = 2,
    ArcaneBook = 3,
    AncientUrn = 4,
    MagicBow = 5,
}
