namespace Emberway;

public class ChestsDataFile : BaseDataFile
{
    public float gemCostPerSecond;
    public ChestDef[] chestDefs = [];
    public ChestDistanceEventDef[] chestEventDefs = [];

    Dictionary<int, ChestDef> _chestByDefId = [];
    Dictionary<int, ChestDistanceEventDef> _chestEventsByDefId = [];

    public void Initialize()
    {
        _chestByDefId = chestDefs.FirstBy(chest => chest.id);
        _chestEventsByDefId = chestEventDefs.FirstBy(chest => chest.id);
    }

    public ChestDef? GetChestDef(int id) => _chestByDefId.GetValueOrDefault(id);

    public ChestDistanceEventDef? GetChestDistanceEventDef(int id) => _chestEventsByDefId.GetValueOrDefault(id);
}
