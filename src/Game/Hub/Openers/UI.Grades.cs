namespace Emberway;

public static partial class UI
{
    /// <summary>Records that the area has been completed, pays for the first time, and tells the player.</summary>
    public static void ShowSubScreenGrades(AreaStats? stats)
    {
        if (stats?.mapAreaDef is not { } area)
            return;
        ScreenHUD.instance.OrNone()?.InitiateScreenTransition(ScreenHUD.HUDScreenTransitions.LevelEnd);
        stats.SetFinalAmounts();
        var difficulty = Game.currentStartGameParams?.difficulty;
        var bonus = difficulty?.bonusGold ?? 0;
        PlatformManager.saveData!.playerData.mapCompletion.CompletedArea(stats.area?.GetId() ?? area.id, difficulty?.difficulty ?? default, out var first);
        if (first is not null)
            PlayerManager.ModifyGold(bonus, false);
        else if (Game.currentStartGameParams is { } run)
            run.showWallCrumbleIfComplete = false;
        PlayerManager.SavePlayerData(false);
        SubScreenRequests.Enqueue(new SubscreenGradesRequest
        {
            area = stats.area,
            mapAreaDef = area,
            time = stats.time,
            kills = stats.kills,
            rank = stats.rank,
            bonusGold = bonus,
            newlyCompleted = first,
        });
    }
}
