namespace Emberway;

public class ChestDistanceEventDef
{
    public int id;
    public bool isDefault;
    public ChestDistanceRewardDef[] distanceRewards = [];
    public int resetHours;
    public SerializableDateTime startTime = new();
    public SerializableDateTime endTime = new();
}
