namespace Emberway;

/// <summary>The dungeons that the player has discovered.</summary>
public sealed partial class DungeonData
{
    public int bonusPlayCount;
    public int freePlayTimestampUnix;
    public DungeonInst[] dungeonInsts = [];
}
