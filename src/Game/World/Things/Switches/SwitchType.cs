/*
 * Keys the switch definitions in SwitchDefs; which lanes are correct is set on the node, not here.
 */
namespace Emberway;

public enum SwitchType
{
    CoinSpawner = 0,
    ArrowSwitch_Left = 1,
    ArrowSwitch_Center = 2,
    ArrowSwitch_Right = 3,
    InvisibleSwitch = 4,
    CoinSequenceSwitch = 5,
    MonsterSpawner = 6,
    TrapSpawner = 7,
    HPDropletSpawner = 8,
    APDropletSpawner = 9,
    SPDropletSpawner = 10,
    XPDropletSpawner = 11,
}
