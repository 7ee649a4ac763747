/*
 * Indexes into UIStyle.labelStrokes. They aren't interchangeable with UILabelColorType: the
 * rarities agree, but GearSetGreen is 12 here and 13 there.
 */
namespace Emberway;

public enum UILabelStrokeType
{
    None = 0,
    Black = 1,
    White = 2,
    Brown = 3,
    DarkGreen = 4,
    Red = 5,
    Gray = 6,
    RarityBasic = 7,
    RarityMagical = 8,
    RarityRare = 9,
    RarityMythic = 10,
    RarityLegendary = 11,
    GearSetGreen = 12,
    Blue = 13,
    DarkBlue = 14,
    WaterBlue = 15,
}
