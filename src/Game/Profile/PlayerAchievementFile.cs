namespace Emberway;

public class PlayerAchievementFile : BaseDataFile
{
    public PlayerAchievementDef[] defs = [];
}
