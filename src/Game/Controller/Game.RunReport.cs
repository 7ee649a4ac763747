namespace Emberway;

/// <summary>Reports a finished run to the game server. What the run has brought is saved by then, so the results don't wait for the answer.</summary>
public sealed partial class Game
{
    static float _statSubmitTimer;
    static bool _retrySubmitStats;

    /// <summary>A run that ends while an earlier report is still open isn't reported.</summary>
    static void ReportRun(GameStats run, long[] securedGearIds, long[] securedChestIds)
    {
        if (SubmitBattleStatsRequest.inRequest)
            return;
        SubmitBattleStatsRequest.inRequest = true;
        var request = new SubmitBattleStatsRequest
        {
            function = "BattleService.SubmitStats",
            distance = (int)run.distance,
            duration = (int)run.time,
            kills = run.kills,
            syncData = GetSyncData(run),
            sessionStats = run.sessionStats,
            securedGearIds = securedGearIds,
            securedChestIds = securedChestIds,
        };
        Run(SubmitStats(request, run));
    }

    static BattleSyncData GetSyncData(GameStats run)
    {
        var tool = player.battleTool?.toolInst;
        return new()
        {
            battleId = run.battleId,
            earnedGold = run.goldEarned - run.claimedGold,
            earnedGems = run.gemsEarned - run.claimedGems,
            xpEarned = run.xpEarned - run.claimedXp,
            toolDefId = tool?.toolDefId ?? BattleSessionStats.None,
            equippedModDefId = tool?.equippedModDefId ?? BattleSessionStats.None,
        };
    }

    /// <summary>Without an answer in time, the player is asked in the hub, after its tips, whether to send the report again.</summary>
    static IEnumerator SubmitStats(SubmitBattleStatsRequest request, GameStats run)
    {
        while (SubmitBattleStatsRequest.inRequest)
        {
            (_statSubmitTimer, _retrySubmitStats) = (0, false);
            ServerManager.SendRequest(request, SubmitBattleStatsResponseCallback, _ => { });
            yield return Wait.While(() => SubmitBattleStatsRequest.inRequest && !SubmitStatTimeOut());
            yield return Wait.While(() => SubmitBattleStatsRequest.inRequest && (focus != GameFocus.MainMenu || TipManager.IsTipActive()));
            if (!SubmitBattleStatsRequest.inRequest)
                break;
            AskToSubmitAgain();
            yield return Wait.While(() => SubmitBattleStatsRequest.inRequest && !_retrySubmitStats);
        }
        run.CloseBattle();
    }

    static bool SubmitStatTimeOut() => (_statSubmitTimer += dt) >= Def.statSubmitTimeOut;

    static void AskToSubmitAgain() =>
        UI.ShowConfirmation(
            new ConfirmRequest
            {
                title = TEXT("ui_stat_submission_error_title"),
                body = TEXT("ui_stat_submission_error_body"),
                yesText = TEXT("ui_confirmation_retry"),
                confirmCallBack = ConfirmStatRetry,
                noCallBack = () => SubmitBattleStatsRequest.inRequest = false,
            }
        );

    static void ConfirmStatRetry() => _retrySubmitStats = true;

    static void SubmitBattleStatsResponseCallback(string jsonData)
    {
        if (ServerManager.GetResponseOfType(jsonData, out SubmitBattleStatsResponse reply) && reply.success)
            SubmitBattleStatsRequest.inRequest = false;
    }
}
