namespace Emberway;

/// <summary>The imported table of raids.</summary>
public sealed class TempRaids
{
    public List<TempRaidData> raids = [];
}

public sealed class TempRaidData : OrvDefinition
{
    public float xpMul;
    public float goldMul;
    public int energyCost;
    public float difficultyBase;
    public float difficultyGrowth;
    public float difficultyStep;
    public float difficultyStepGrowth;

    /// <summary>A boss waits on every floor whose number is a multiple of this.</summary>
    public int bossFloorSpawn = 5;
}
