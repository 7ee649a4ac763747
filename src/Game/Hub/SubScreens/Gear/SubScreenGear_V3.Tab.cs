/*
 * Numbers the gear tabs from 0, which makes COUNT their number; None lies outside at -1.
 */
namespace Emberway;

public sealed partial class SubScreenGear_V3
{
    public enum Tab
    {
        None = -1,
        Weapon = 0,
        Armor = 1,
        Helmet = 2,
        Accessory = 3,
        COUNT = 4,
    }
}
