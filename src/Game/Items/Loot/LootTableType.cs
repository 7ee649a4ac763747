/*
 * Names the uses of a loot table, from monster drops to relic purchases.
 */
namespace Emberway;

public enum LootTableType
{
    Monster = 0,
    MonsterGear = 1,
    MonsterItem = 2,
    MonsterDroplet = 3,
    Area = 4,
    SlotMachine = 5,
    WheelOfRandom = 6,
    MapRelicsNormal = 7,
    MapRelicsHard = 8,
    MapRelicsHeroic = 9,
    PurchaseRandomRelic = 10,
}
