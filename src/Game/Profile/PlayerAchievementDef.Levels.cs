namespace Emberway;

public partial class PlayerAchievementDef
{
    public int MaxLevel => goals.Length;

    public int TotalProgress => goals.Length == 0 ? 0 : goals[^1];

    public string Name => Game.TEXT("achievement_name_" + id);

    public string Desc => Game.TEXT("achievement_desc_" + id);

    public string Icon => "achievement_icon_" + id;
}
