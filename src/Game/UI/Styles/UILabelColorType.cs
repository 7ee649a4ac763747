/*
 * The numbers are indexes into UIStyle.labelColors, so renumbering here gives labels another
 * entry's colour. ScreenLabelOverlay.ShowText also puts a plate behind Red texts.
 */
namespace Emberway;

public enum UILabelColorType
{
    None = 0,
    White = 1,
    Red = 2,
    Yellow = 3,
    Green = 4,
    Gray = 5,
    LightBlue = 6,
    RarityBasic = 7,
    RarityMagical = 8,
    RarityRare = 9,
    RarityMythic = 10,
    RarityLegendary = 11,
    Brown = 12,
    GearSetGreen = 13,
    Beige = 14,
    WoodBrown = 15,
    WaterBlue = 16,
    LinkBlueUnVisited = 17,
    LinkBlueVisited = 18,
    Black = 19,
    DarkRed = 20,
}
