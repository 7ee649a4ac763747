namespace Emberway;

/// <summary>The run as the profile remembers it.</summary>
public sealed partial class BattleSessionStats
{
    public int monstersKilled;
    public int monstersSpawned;
}
