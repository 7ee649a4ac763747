namespace Emberway;

/// <summary>Chests that come to the edge of the screen during a run: those for distance, and mystery chests.</summary>
public static partial class PlayerManager
{
    static readonly HashSet<MysteryChestType> _pendingMysteryChests = [];

    /// <summary>Replaces everything that the player has of these.</summary>
    public static void SetChestEventInstances(ChestDistanceEventInst[]? events, ProgressChestInst[]? progressChests, MysteryChestInst[]? mysteryChests)
    {
        var server = Data.localServer;
        (server.chestEvents, server.progressChests, server.mysteryChests) = ([.. events ?? []], [], []);
        Array.ForEach(progressChests ?? [], AddProgressChest);
        Array.ForEach(mysteryChests ?? [], AddMysteryChest);
        _pendingMysteryChests.Clear();
    }

    public static ChestDistanceEventInst? GetChestDistanceEvent(int eventId) => Data.localServer.chestEvents.Find(inst => inst.eventId == eventId);

    /// <summary>Chests for distance whose icon the player hasn't tapped yet.</summary>
    public static List<ProgressChestInst> GetAllProgressChests() => [.. Data.localServer.progressChests];

    public static ProgressChestInst? GetProgressChest(long id) => Data.localServer.progressChests.Find(chest => chest.id == id);

    public static void AddProgressChest(ProgressChestInst chest)
    {
        if (GetProgressChest(chest.id) is null)
            Data.localServer.progressChests.Add(chest);
    }

    public static void RemoveProgressChest(ProgressChestInst chest) => Data.localServer.progressChests.RemoveAll(own => own.id == chest.id);

    /// <summary>Mystery chests that were found and neither collected nor declined yet.</summary>
    public static List<MysteryChestInst> GetAllMysteryChests() => [.. Data.localServer.mysteryChests];

    public static MysteryChestInst? GetMysteryChest(long id) => Data.localServer.mysteryChests.Find(chest => chest.id == id);

    public static void AddMysteryChest(MysteryChestInst chest)
    {
        chest.Initialize();
        Data.localServer.mysteryChests.Add(chest);
    }

    public static void RemoveMysteryChest(MysteryChestInst chest) => Data.localServer.mysteryChests.RemoveAll(own => own.id == chest.id);

    /// <summary>True when such a chest waits for the player or has been asked for.</summary>
    public static bool HasMysteryChest(MysteryChestType type) =>
        HasPendingMysteryChestOfType(type) || Data.localServer.mysteryChests.Exists(chest => chest.chestType == type);

    /// <summary>Called when a chest is asked for, so that only one comes.</summary>
    public static void MarkPendingMysteryChest(MysteryChestType type) => _pendingMysteryChests.Add(type);

    public static void RemovePendingMysteryChest(MysteryChestType type) => _pendingMysteryChests.Remove(type);

    public static bool HasPendingMysteryChestOfType(MysteryChestType type) => _pendingMysteryChests.Contains(type);
}
