/*
 * Loads the loot tables, falling back on empty ones if the file yields none, and clears what loot
 * and inventory requests keep in static state.
 */
namespace Emberway;

public sealed partial class Game
{
    public static LootTableData lootTableData = new();

    static void LoadLootTables()
    {
        lootTableData = DefManager.LoadDataFile<LootTableData>("LootTableData") ?? new LootTableData();
        lootTableData.Init();
    }

    /// <summary>
    /// Static state outlives a run: without this, old drops and request flags would carry over.
    /// </summary>
    static void ResetLoot()
    {
        currentDroplets.Clear();
        currentRewards.Clear();
        pendingLootDrops.Clear();
        lootDroplets = [];
        pagesToRefresh = [];
        CmpInventorySlot.Forget();
        PurchaseGearInventoryRowRequest.inRequest = ChestInst.inUnlockingRequest = ChestInst.inOpeningRequest = false;
    }
}
