/*
 * The number of each colour ends a sprite's name, so Orange gives "upgrade_bar_fill2".
 */
namespace Emberway;

public enum UpgradeBarType
{
    Green = 0,
    Blue = 1,
    Orange = 2,
    Yellow = 3,
}
