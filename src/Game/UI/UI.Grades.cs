namespace Emberway;

public static partial class UI
{
    /// <summary>Records that the area has been completed, gives all that it held in one save, and then tells the player.</summary>
    public static void ShowSubScreenGrades(AreaStats? stats)
    {
        if (stats?.mapAreaDef is not { } area)
            return;
        ScreenHUD.instance.OrNone()?.InitiateScreenTransition(ScreenHUD.HUDScreenTransitions.LevelEnd);
        stats.SetFinalAmounts();
        var request = new SubscreenGradesRequest
        {
            area = stats.area,
            mapAreaDef = area,
            difficulty = Game.currentStartGameParams?.difficulty ?? new AreaDifficulty(),
            time = stats.time,
            kills = stats.kills,
            rank = stats.rank,
        };
        PlayerManager.SaveAsOne(() => AreaRewards.Grant(request));
        if (request.newlyCompleted is null && Game.currentStartGameParams is { } run)
            run.showWallCrumbleIfComplete = false;
        SubScreenRequests.Enqueue(request);
    }
}
