/*
 * Lists the cart's animations, whose member names also serve as animator keys.
 */
namespace Emberway;

public enum MinecartAnimType
{
    idle = 0,
    ride_straight = 1,
    ride_right = 2,
    ride_left = 3,
    jump = 4,
    hit_small = 5,
    hit_medium = 6,
    COUNT = 7,
}
