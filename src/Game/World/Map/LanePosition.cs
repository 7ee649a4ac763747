/*
 * Numbers the lanes from left to right; Count is no lane.
 */
namespace Emberway;

public enum LanePosition
{
    LeftLane = 0,
    CenterLane = 1,
    RightLane = 2,
    Count = 3,
}
