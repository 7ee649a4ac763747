namespace Emberway;

/// <summary>The order of work in a step. Objects in the world have no update method of their own.</summary>
public sealed partial class Game
{
    const int MostFaults = 300;

    int faults;
    string? lastFault;

    /// <summary>An exception skips the rest of its step only, unless it is thrown again and again.</summary>
    public void Tick(float time)
    {
        if (startFault is not null && !loadComplete && (state != GameState.Loading || !ScreenLoad.instance.Exists()))
            throw startFault;
        try
        {
            Step(time);
            (faults, lastFault) = (0, null);
        }
        catch (Exception error) when (++faults < MostFaults)
        {
            // The same error at every step would fill the log.
            var name = $"{error.GetType()} in {error.TargetSite}: {error.Message}";
            if (name != lastFault)
                Log.Error("A step failed", error);
            lastFault = name;
        }
    }

    void Step(float time)
    {
        Routines.Frozen = OrvADS.IsShowingAd;
        if (OrvADS.IsShowingAd)
        {
            OrvADS.TickShown(time);
            return;
        }
        dt = time;
        UI.Tick(dt);
        LoadNextRes();
        TickLogin();
        UIOrvAnimator.UpdateActiveAnimators(dt);
        if (state == GameState.Loading)
            return;
        PauseWhileAway();
        TickAlways();
        TickTickables();
        TickState();
        CheckScreenSize();
    }

    public void LateTick(float time)
    {
        if (!OrvADS.IsShowingAd && state is GameState.Playing or GameState.Cutscene or GameState.CreditsRoll)
            UpdateGenEffects(dt);
        if (focus == GameFocus.AdventureMode)
            PlayerManager.SaveGranted();
    }

    static void TickAlways()
    {
        CmpTopInfo.instance?.Tick(dt);
        Audio.Tick(dt);
        UIAnimationManager.Tick(dt);
        CmpUIAnim.Tick(dt);
        BattleTriggers.Tick(dt);
        PopupNewThing.TickNewThings(dt);
        UpdatePaletteAnims(dt);
        UpdateClickables(dt);
        UpdateClickWarps(dt);
        OrvADS.Tick(dt);
        UnbiasedTimeServer.Tick(dt);
        LocalNotificationManager.Tick();
        BlessingManager.Tick();
    }

    /// <summary>Iterates backwards, so that dead objects can be removed and new ones wait for the next step.</summary>
    internal static void TickTickables()
    {
        for (var i = tickables.Count - 1; i >= 0; i--)
        {
            var item = tickables[i];
            if (!item.IsDead())
            {
                item.Tick(dt);
                continue;
            }
            item.Kill();
            tickables.Remove(item);
        }
    }

    /// <summary>Uses the present state: earlier work of the step may have changed it.</summary>
    static void TickState()
    {
        switch (state)
        {
            case GameState.Loading:
                OrvAnimator.UpdateActiveAnimators(dt);
                break;
            case GameState.Idle:
                TickIdle();
                break;
            case GameState.Playing or GameState.Quitting:
                TickRun();
                break;
            case GameState.Paused:
                TickPaused();
                break;
            case GameState.CreditsRoll:
                TickCreditsRoll();
                break;
            case GameState.Cutscene:
                TickCutscene();
                break;
            case GameState.ViewingTownNode:
                TickTownNode();
                break;
        }
    }

    // The work of each state, in its order.

    static void TickIdle()
    {
        OrvAnimator.UpdateActiveAnimators(dt);
        if (displayPlayer.Exists() && displayPlayer.Object.ActiveInTree)
            displayPlayer.Tick();
        if (!startingGame)
        {
            PlayerNotices.Tick();
            ErrorReports.Tick();
        }
    }

    /// <summary>Work while playing, and while the run is being left.</summary>
    static void TickRun()
    {
        if (InTutorial)
            TickTutorial(dt);
        TickOtherTips();
        CutSceneManager.TickSuspended();
        ActorFactory.UpdateActiveMonstersOnScreen();
        OrvAnimator.UpdateActiveAnimators(dt);
        if (state == GameState.Playing && !UI.IsSubScreenActive(UISubType.SubScreenOptions) && UIBackKey.UsePress())
            CmpTopInfo.ShowOptionsClicked();
        Map.Tick(dt);
        player.Tick(dt);
        TickWorldObjects();
        UpdateCurrentMinigame(dt);
        FishingManager.Tick(dt);
        CameraController.Tick(dt);
        // After the camera: the bars would otherwise follow each of its shakes one step late.
        UpdateEnemyBars();
        AStar.Tick();
        EnemyProjectileManager.Tick(dt);
        ProjectileManager.Tick(dt);
        UpdateBombs(dt);
        EffectManager.Tick(dt);
        EnviroGenerator.TickParticles(dt);
        FXManager.Tick(dt);
        if (playerCanUseInput)
            TickKeys();
    }

    static void TickWorldObjects()
    {
        UpdateMonsters(dt);
        Monster.StandApart(ActorFactory.activeMonsterList, dt);
        UpdateLootDroplets(dt);
        UpdateBreakables(dt);
        UpdateObstacles(dt);
        UpdatePickups(dt);
        UpdateSwitches(dt);
        UpdateMerchants(dt);
        UpdateTutorialActions(dt);
        UpdateTrunks(dt);
        UpdateEmberprints(dt);
        UpdateBattleEffects(dt);
        UpdateProps();
        UpdateAreaSigns(dt);
        UpdateGameModeChoiceSigns(dt);
        UpdateWarpPortals(dt);
        UpdateMapTriggers(dt);
    }

    static void TickPaused()
    {
        CameraController.RefreshBounds();
        UpdateEnemyBars();
        Map.Tick(dt);
    }

    static void TickCreditsRoll()
    {
        OrvAnimator.UpdateActiveAnimators(dt);
        Map.Tick(dt);
        player.Tick(dt);
        UpdateBreakables(dt);
        UpdateProps();
        EnviroGenerator.TickParticles(dt);
        FXManager.Tick(dt);
        CameraController.Tick(dt);
    }

    static void TickCutscene()
    {
        if (pauses.Count > 0)
        {
            TickPaused();
            return;
        }
        OrvAnimator.UpdateActiveAnimators(dt);
        CameraController.RefreshBounds();
        CutSceneManager.Tick(dt);
        if (player.onSection.Exists())
            player.Tick(dt);
        UpdateLootDroplets(dt);
        UpdateBattleEffects(dt);
        UpdateProps();
        Map.Tick(dt);
        EnemyProjectileManager.Tick(dt);
        ProjectileManager.Tick(dt);
        EffectManager.Tick(dt);
        FXManager.Tick(dt);
        EnviroGenerator.TickParticles(dt);
    }

    static void TickTownNode()
    {
        OrvAnimator.UpdateActiveAnimators(dt);
        Map.Tick(dt);
        UpdateBreakables(dt);
        UpdateProps();
        EnviroGenerator.TickParticles(dt);
        CameraController.Tick(dt);
    }

    // The keys of a run. They have the same functions as touches.

    /// <summary>Keys are named by their place on an American keyboard. The A of a French one has the place of Q.</summary>
    static readonly Key[] guardKeys = [Key.A, Key.Q];

    static void TickKeys()
    {
        if (Input.WasReleased(Key.Space))
            ScreenHUD.instance.OrNone()?.ToolButtonClicked();
        Act(Key.D, GameInput.PressWeaponKey, () => HandleTutorialTouch(onRightSide: true));
        GameInput.TickWeaponKey(dt);
        foreach (var key in guardKeys)
            Act(key, () => player.Block(), () => HandleTutorialTouch(onRightSide: false));
        Act(Key.E, () => player.MoveRightOneLane());
        if (!ScreenDebug.IsDeveloper)
            return;
        if (Input.WasPressed(Key.K))
            ScreenDebug.instaMonsterKill = !ScreenDebug.instaMonsterKill;
        if (Input.WasPressed(Key.M))
            ScreenDebug.disableMonsterSpawning = !ScreenDebug.disableMonsterSpawning;
        if (PrimaryTouch.WentDown && GameInput.NoUINoise())
            ScreenDebug.ClickRoad(new Vector3(WorldClickPos, 0));
        TickDebug(dt);
    }

    /// <summary>Removes monsters for developers who only want to see the road.</summary>
    static void TickDebug(float dt)
    {
        const float rest = 0.666f,
            belowTop = 3,
            breakingReach = 5.666f,
            takingReach = 1.666f;
        if (!ScreenDebug.instaMonsterKill || (ScreenDebug.debugTimer -= dt) > 0)
            return;
        ScreenDebug.debugTimer = rest;
        foreach (
            var monster in ActorFactory
                .activeMonsterList.Where(monster => monster.IsAlive() && monster.Transform.Position.Y < CameraController.Max.Y - belowTop)
                .ToArray()
        )
            monster.TakeDamage(
                new DamageData
                {
                    instantKill = true,
                    isCriticalHit = true,
                    canBeBlocked = false,
                    canBeDodged = false,
                    source = player,
                },
                null
            );
        DamageBreakablesInRadius(player.CenterPos, breakingReach, 1);
        foreach (
            var pickup in currentPickups.FindAll(pickup =>
                !pickup.isPickedUp && !pickup.isDead && CircleWithinCircle(pickup.ColliderCenter, player.CenterPos, pickup.curDef!.colliderRadius, takingReach)
            )
        )
            pickup.GetPickedUp();
    }

    /// <param name="learned">Tells the tutorial, whose hints then go as they do after a tap.</param>
    static void Act(Key key, Action action, Action? learned = null)
    {
        if (!Input.WasPressed(key))
            return;
        action();
        learned?.Invoke();
        player.CausedInput();
    }
}
