namespace Emberway;

public enum ArcheryTargetRarity
{
    Basic = 0,
    Rare = 1,
    Mythic = 2,
    Legendary = 3,
}
