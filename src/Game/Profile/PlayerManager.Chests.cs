namespace Emberway;

public static partial class PlayerManager
{
    static Dictionary<long, ChestInst> _chestsByInstId = [];

    static void SetChests(ChestInst[] saved)
    {
        _chestsByInstId = [];
        Fill(_chestsByInstId, saved, chest => chest.id);
        foreach (var chest in _chestsByInstId.Values)
            chest.Initialize();
    }

    /// <summary>New chests get a number of their own.</summary>
    public static void AddChestInstance(ChestInst chest)
    {
        if (chest.id <= 0 || _chestsByInstId.ContainsKey(chest.id))
            chest.id = _chestsByInstId.Keys.DefaultIfEmpty().Max() + 1;
        _chestsByInstId.Add(chest.id, chest);
    }

    public static void DeleteChestInstance(long chestId) => _chestsByInstId.Remove(chestId);

    public static ChestInst? GetChestInst(long id) => _chestsByInstId.GetValueOrDefault(id);

    public static int GetChestCount() => _chestsByInstId.Count;

    public static List<ChestInst> GetAllChests() => [.. _chestsByInstId.Values];

    public static bool HasChestUnlocking() => _chestsByInstId.Values.Any(chest => chest.CurrentState == ChestState.Unlocking);
}
