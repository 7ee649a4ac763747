/*
 * Tells whether a defId belongs to a tool or to an ability.
 */
namespace Emberway;

public enum UpgradeType
{
    Tool = 0,
    Ability = 1,
}
