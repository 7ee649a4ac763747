/*
 * Each number is the index that UIStyle.GetLabelFont looks up in fonts.
 */
namespace Emberway;

public enum UILabelFontType
{
    None = 0,
    OrvFont_10 = 1,
    TitleFont_16 = 2,
    OrvTalk_12 = 3,
    OrvTitle_12 = 4,
    LargeNumbers = 5,
    LargeNumbersBlue = 6,
    HeadingFont = 7,
}
