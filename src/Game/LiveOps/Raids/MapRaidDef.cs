namespace Emberway;

/// <summary>
/// A raid: a tower of normal floors with a boss floor at regular intervals. While the server runs a raid, its values replace these.
/// </summary>
public sealed class MapRaidDef : OrvData, IZone
{
    public int id;
    public float xpMul;
    public float goldMul;
    public int energyCost;
    public float difficultyBase;
    public float difficultyGrowth;
    public float difficultyStep;
    public float difficultyStepGrowth;
    public int bossFloorSpawn = 5;
    public List<MapRaidFloor> looping = [];
    public List<MapRaidFloor> boss = [];

    protected override void OnEnable()
    {
        foreach (var floor in looping.Concat(boss))
        {
            if (floor.def is null)
                throw new ContentException(AssetName, 0, $"the floor {floor.id} has no area");
        }
        if (looping.Count == 0 || boss.Count == 0)
            throw new ContentException(AssetName, 0, "a raid has plain floors and boss floors");
    }

    public int EnergyCost => Running?.raidEntryCost ?? energyCost;

    public string Name => LocalizationManager.GetText(Event?.nameToken ?? $"raid_name_{id}");

    public string Desc => LocalizationManager.GetText(Event?.descToken ?? $"raid_desc_{id}");

    /// <summary>The name of the sprite is stored in the text tables.</summary>
    public string Icon => LocalizationManager.GetText($"raid_icon_{id}");

    public string AssetName => $"Raid_{id}";

    static LiveOps.Raid? Latest => PlatformManager.saveData?.playerData.liveOpsInst?.raid;

    static LiveOps.Raid? Running => Latest is { timeSpan.IsActive: true } raid ? raid : null;

    static SpecialEvent? Event => Latest?.specialEvent.FirstOrDefault();

    public object GetSceneObject() => this;

    public int GetId() => id;

    /// <summary>The raid starts on floor 0, which is a boss floor too.</summary>
    public IArea? GetCurrentIArea()
    {
        var interval = Running?.bossFloorSpawn ?? bossFloorSpawn;
        var isBoss = interval > 0 && MapRaids.currentFloor % interval == 0;
        return (isBoss ? boss : looping).RandElement();
    }
}
