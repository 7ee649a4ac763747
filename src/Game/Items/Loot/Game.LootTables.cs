/*
 * Falls back to a default-built table when the data file yields null.
 */
namespace Emberway;

public sealed partial class Game
{
    public static LootTableData lootTableData = new();

    static void LoadLootTables() => lootTableData = DefManager.LoadDataFile<LootTableData>("LootTableData") ?? new LootTableData();
}
