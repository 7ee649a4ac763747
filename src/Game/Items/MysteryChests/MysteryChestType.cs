namespace Emberway;

public enum MysteryChestType
{
    Mystery = 0,
    SuperMystery = 1,
}
