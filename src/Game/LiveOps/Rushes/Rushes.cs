using Emberway.Utils;

namespace Emberway;

/// <summary>
/// The current rush and the player's state in it. The server takes the gems for a paid start and gives the reward for a completed run before it
/// replies.
/// </summary>
public static class Rushes
{
    const float StopDistance = 1;
    const float CheerTime = 3;
    const float ChestTime = 5;

    /// <summary>The rush that was open at the last request. A run that has started can be finished after the rush has closed.</summary>
    public static RushDef? currentActiveRush;

    public static PlayerRushInstance? playerRushInstance;

    /// <summary>The run is already being ended, so further calls are ignored.</summary>
    public static bool endingRush;

    /// <summary>A run's result, which has been sent to the server, and the reply to it.</summary>
    public sealed record Result(GameStats? Run)
    {
        public bool answered;
        public EndRushRushResponse? reply;
    }

    static Result? result;

    [StaticReset]
    internal static void ResetStatics() => (currentActiveRush, playerRushInstance, endingRush, result) = (null, null, false, null);

    static RushDef[] Defs => DefManager.rushDefFile.rushDefs;

    public static RushDef? ActiveRush() => System.Array.Find(Defs, rush => rush.timeSpan.IsActive);

    public static RushDef? PreviewRush() => System.Array.Find(Defs, rush => rush.CanPreview);

    public static void FetchPlayersActiveRush(Action<bool> callback)
    {
        currentActiveRush = ActiveRush();
        if (currentActiveRush is null)
        {
            callback(false);
            return;
        }
        ServerManager.SendRequest(
            new GetPlayerRushRequest { function = "RushService.GetRush" },
            json =>
            {
                var success =
                    ServerManager.GetResponseOfType(json, out GetPlayerRushResponse reply) && reply is { success: true, playerRushInstance: not null };
                if (success)
                    playerRushInstance = reply.playerRushInstance;
                callback(success);
            },
            _ => callback(false)
        );
    }

    public static void PayToStartRush(Action<bool> callback)
    {
        currentActiveRush = ActiveRush();
        if (currentActiveRush is null)
        {
            callback(false);
            return;
        }
        var price = playerRushInstance?.GemCost ?? 0;
        ServerManager.SendRequest(
            new PayToStartRushRequest { function = "RushService.PayToStartRush" },
            json =>
            {
                var success =
                    ServerManager.GetResponseOfType(json, out PayToStartRushResponse reply) && reply is { success: true, playerRushInstance: not null };
                if (success)
                {
                    if (!reply.costWasFree)
                    {
                        MetricManager.Submit(MetricType.RushPayedPlay, "GemAmount", price);
                        Audio.PlaySound(SoundFXType.UiSpendGems);
                    }
                    playerRushInstance = reply.playerRushInstance;
                }
                callback(success);
            },
            _ => callback(false)
        );
    }

    /// <summary>Called when the hero has reached the goal.</summary>
    public static void Complete(PlayerControlNC? goal)
    {
        if (!Game.InRush || endingRush || !Game.player.IsAlive())
            return;
        Game.player.CleanupSuperAbility();
        MetricManager.Submit(MetricType.RushComplete, "RushId", (int)currentActiveRush!.rushId);
        EndRush(completed: true, died: false, forcedQuit: false, goal);
    }

    /// <summary>The result is sent at once, while the hero comes to a stop; the result screen opens after that.</summary>
    public static void EndRush(bool completed, bool died, bool forcedQuit, PlayerControlNC? playerControlNC)
    {
        if (currentActiveRush is null || playerRushInstance is null || endingRush)
            return;
        endingRush = true;
        Game.StartRunCR(EndRushCR(completed, playerControlNC, Settle(completed, died)));
    }

    /// <summary>Sends the run's result, once: the server saves it and the prize before it replies. A boss's death does so before its end is shown.</summary>
    public static Result Settle(bool completed, bool died)
    {
        if (result is { } settled && settled.Run == Game.currentStats)
            return settled;
        var (rush, state, sent) = (currentActiveRush!, playerRushInstance!, new Result(Game.currentStats));
        result = sent;
        state.runTimeInMiliseconds = (int)(state.currentRunTime * 1000);
        ServerManager.SendRequest(
            new EndRushRequest
            {
                function = "RushService.EndRush",
                playerRushInstance = state,
                rushDefId = rush.rushId,
                playerLevel = PlayerManager.PlayerLevel,
                died = died,
                completed = completed,
            },
            json => (sent.answered, sent.reply) = (true, ServerManager.GetResponseOfType(json, out EndRushRushResponse read) && read.success ? read : null),
            _ => sent.answered = true
        );
        return sent;
    }

    static IEnumerator EndRushCR(bool completed, PlayerControlNC? goal, Result sent)
    {
        var hero = Game.player;
        ScreenHUD.instance.OrNone()?.InsistOnElementBits(ScreenHUD.MAIN_SHOW_MASK);
        Game.playerCanUseInput = false;
        var alive = hero.IsAlive();
        // Not for a dead hero, because invincible heroes count as alive.
        if (alive)
            hero.Invincible = true;
        var (distance, stands) = (StopDistance, false);
        if (completed && goal is not null)
        {
            ActorFactory.KillAllActiveMonsters();
            SpawnInVisualSceneChest(goal.WorldPos.X, goal.WorldPos.Y);
            distance = goal.radius / 2;
        }
        hero.StopWalking(alive ? distance : 0, () => stands = true);
        yield return Wait.Until(() => stands);
        if (completed)
        {
            hero.PlayForwardCheer(CheerTime, null);
            yield return Wait.SecondsWhile(CheerTime, Game.NotPaused);
        }
        yield return Wait.Until(() => sent.answered);
        if (sent.reply is { playerRushInstance: { } settled })
            playerRushInstance = settled;
        else if (completed)
            UI.Tell("ui_request_failed_title", "ui_request_failed_body");
        ScreenRaidComplete.successReward = completed ? sent.reply?.rewardData : null;
        ScreenHUD.instance.OrNone()?.SetCircleColor(completed ? Color.White : Color.Black);
        if (completed)
            SideModes.End(BattleSessionEndType.RushComplete, UISubType.ScreenRaidComplete, false);
        else
            SideModes.End(BattleSessionEndType.Death, UISubType.None, true);
    }

    /// <summary>Only a decoration: the rewards are shown on the result screen.</summary>
    public static void SpawnInVisualSceneChest(float x, float y)
    {
        if (!Game.player.IsAlive() || currentActiveRush is null || playerRushInstance is null)
            return;
        var place = new Vector2(x, y);
        Game.CreateGenEffect(place, GenEffectType.RaidChestAppearEffect);
        var chest = Game.CreateGenEffect(place, GenEffectType.RaidChest);
        chest.orvSpriteMain.Highlight(Game.Def.onShowHighlight);
        Game.StartRunCR(TweenRoutines.Shake(chest.Transform, 0.2f, 40, 1));
        CameraController.MediumScreenShake();
        Game.CreateRandomPebble(new Vector3(place, 0), 5);
        Game.CreateLargeDustParticles(3, place, place.AddY(1), 0.5f);
        var shown = new Living<GenEffect>(chest);
        Game.DelayedInRun(() => shown.Value?.orvSpriteMain.Highlight(Game.Def.onActivateHighlight, () => shown.Value?.Kill()), ChestTime);
    }
}
