/*
 * Names the answer button colours; CmpDialogButton builds sprite names from the member names.
 */
namespace Emberway;

public enum ChoiceButtonColor
{
    Blue = 0,
    LightBlue = 1,
    Green = 2,
    Red = 3,
    Yellow = 4,
}
