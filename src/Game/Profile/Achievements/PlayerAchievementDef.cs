namespace Emberway;

public class PlayerAchievementDef
{
    public int id;
    public string platformId = "";
    public bool secret;
    public int gemsPerLevel;
    public int[] goals = [];
    public bool immediateSyncOnLevelUp;
    public int sortOrder;
    public bool disable;

    public int MaxLevel => goals.Length;

    public int TotalProgress => goals.Length == 0 ? 0 : goals[^1];

    public string Name => Game.TEXT("achievement_name_" + id);

    public string Desc => Game.TEXT("achievement_desc_" + id);

    public string Icon => "achievement_icon_" + id;
}
