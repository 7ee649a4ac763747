/*
 * Tells what a touch did in the current step, as Input works it out from the pointer's events.
 */
namespace Emberway.Engine;

public enum TouchPhase
{
    Began,
    Moved,
    Stationary,
    Ended,
    Canceled,
}
