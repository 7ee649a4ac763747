/*
 * Names the three button colours by fixed numbers that start at zero.
 */
namespace Emberway;

public enum ButtonColorType
{
    Green = 0,
    Blue = 1,
    Red = 2,
}
