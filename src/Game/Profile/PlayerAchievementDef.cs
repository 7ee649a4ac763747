namespace Emberway;

public partial class PlayerAchievementDef
{
    public int id;
    public string platformId = "";
    public bool secret;
    public int gemsPerLevel;
    public int[] goals = [];
    public bool immediateSyncOnLevelUp;
    public int sortOrder;
    public bool disable;
}
