namespace Emberway;

public partial class PlayerAchievementFile : BaseDataFile
{
    public PlayerAchievementDef[] defs = [];
}
