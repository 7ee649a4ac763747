namespace Emberway;

/// <summary>The end of every run. What it has brought is the player's, and saved, before he is shown anything.</summary>
public sealed partial class Game
{
    static bool quickExit;
    static UISubType alternateGameOverScreenToShow = UISubType.None;

    /// <param name="forced">Nothing is counted and no screen is asked for: whoever forces it goes on from here.</param>
    /// <param name="alternateScreenToShow">In place of the results.</param>
    /// <param name="instant">Straight back to the hub.</param>
    public static void EndGame(BattleSessionEndType endType, bool forced, UISubType alternateScreenToShow, bool instant)
    {
        if (endType == BattleSessionEndType.Death)
            ReportDeath();
        (quickExit, alternateGameOverScreenToShow, focus) = (instant, alternateScreenToShow, GameFocus.MainMenu);
        GameOverCleanup();
        OrvMetrics.session.totalAreasRunTime_s.Set((int)(currentStats?.time ?? 0));
        if (!forced && currentStats is { } run)
        {
            CloseStats(run, endType);
            ScreenBattleOver.contents = Claim(run);
        }
        PlayerManager.SavePlayerData(!InTutorial);
        if (!forced)
            ShowResults();
        ReportMetrics();
    }

    public static void GameOverCleanup()
    {
        SceneCleanup();
        SetGameState(GameState.GameOver);
        OrvAnimator.UpdateActiveAnimators(0);
        UIOrvAnimator.UpdateActiveAnimators(0);
        ToggleDisplayPlayer(true);
        player.CleanupSuperAbility();
        player.Object.SetActive(false);
        currentGear = [];
        UICleanup();
    }

    static void CloseStats(GameStats run, BattleSessionEndType endType)
    {
        var distance = (int)run.distance;
        if (PlayerManager.furthestDistance < distance)
            (PlayerManager.furthestDistance, PlayerManager.betterLocalDistance) = (distance, true);
        if (run.gameType == StartGameType.Raid)
            SyncRaidProgress();
        PlayerStatManager.IncrementStat(PlayerStat.TotalDistance, distance);
        PlayerManager.playerAchievements.ModProgress(Achieve.DistanceRunner, distance);
        PostDistance(distance);
        run.sessionStats.RefreshValues();
        run.sessionStats.endType = endType;
        run.CloseBattle();
    }

    /// <summary>Gear and chests go into the bags, perks to the player. What has no room stays to be chosen from.</summary>
    static ScreenBattleOver.Content Claim(GameStats run)
    {
        List<ILootDrop> secured = [.. run.collectedLoot];
        AddAndClearSecuredGearAndChests(out _, out _);
        var left = PlayerManager.ClaimLoot(secured);
        PlayerManager.OfferLoot(left);
        PlayerManager.CurrentClassInst?.DeleteItemsWithZeroQuantity();
        foreach (var perk in PlayerStatManager.GetEarnedPerks().ToArray())
            PlayerManager.AddPlayerPerkInstance(new PlayerPerkInst { perkDefId = perk.id, isNew = true });
        PlayerStatManager.GetCurrentBattleStats();
        return new ScreenBattleOver.Content(run, secured, left);
    }

    static void ShowResults()
    {
        var next = quickExit ? UISubType.ScreenGame : alternateGameOverScreenToShow == UISubType.None ? UISubType.ScreenBattleOver : alternateGameOverScreenToShow;
        UI.ShowScreen(next);
        if (next == UISubType.ScreenGame)
            ScreenBattleOver.OfferUnclaimed();
        gameOverInTransition = false;
        SetGameState(GameState.Idle);
    }
}
