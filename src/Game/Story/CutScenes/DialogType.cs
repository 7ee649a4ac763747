/*
 * Distinguishes two kinds of dialogue text; an unset field means FlowText.
 */
namespace Emberway;

public enum DialogType
{
    FlowText = 0,
    PauseText = 1,
}
