namespace Emberway;

public enum MysteryChestRewardType
{
    Gold = 0,
    RandomGear = 1,
    XP = 2,
    Gems = 3,
    Item = 4,
}
