/*
 * Keys the definitions in PickupDefs and selects the reward in Pickup.GrantReward.
 */
namespace Emberway;

public enum PickupType
{
    Coin = 0,
    LargeCoinBag = 1,
    SmallXPBag = 2,
    LargeXPBag = 3,
    MinigameCoin = 4,
    MinigameHeart = 5,
    WarriorQuest_Axe = 6,
    MageQuest_Book = 7,
    RogueQuest_Key = 8,
    Gem = 9,
}
