/*
 * Names the side where a PopupTipStage's tip or finger starts; Top, being zero, applies when none
 * is set.
 */
namespace Emberway;

public enum TipPosition
{
    Top = 0,
    Bot = 1,
    Left = 2,
    Right = 3,
}
