/*
 * Keys completion records and relic places; its number also picks the localized name.
 */
namespace Emberway;

public enum MapModeDifficulty
{
    Normal = 0,
    Hard = 1,
    Heroic = 2,
    Legendary = 3,
}
