/*
 * Tells where in its area a node lies; AreaMiddle is the zero default.
 */
namespace Emberway;

public enum MapNodeAreaPosition
{
    AreaMiddle = 0,
    AreaStart = 1,
    AreaEnd = 2,
}
