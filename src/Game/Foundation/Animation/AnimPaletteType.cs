/*
 * Selects a palette animation in AnimPaletteDefs.GetPaletteByType; None gives null.
 */
namespace Emberway;

public enum AnimPaletteType
{
    None = 0,
    Red = 1,
    Blue = 2,
    Ice = 3,
    Green = 4,
    Purple = 5,
    Yellow = 6,
    Rainbow = 7,
    Matrix = 8,
    Shock = 9,
    RedYellow = 10,
    Yellow2 = 11,
}
