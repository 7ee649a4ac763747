namespace Emberway;

/// <summary>Arriving at a pond and leaving it.</summary>
public static partial class FishingManager
{
    public static void Enter(FishNookDef def)
    {
        if (!fishing)
            entering = Game.StartRunCR(EnteringFishingNook(def));
    }

    public static void PlayerInPosition()
    {
        _playerReady = fishing;
        CameraController.SetState(CameraState.PlayerFishing);
    }

    static IEnumerator EnteringFishingNook(FishNookDef def)
    {
        yield return Wait.Until(() => ScreenHUD.instance.Exists());
        (fishing, _firstCast, _waterVolume, _curNookDef) = (true, true, 0, def);
        Game.playerCanUseInput = false;
        Audio.PlaySound(SoundFXType.FishingAmbientWater, loopCondition: WaterContinue, volumeFunc: WaterVolume);
        Audio.PlayMusic(MusicType.Fishing);
        SubmitFishyRequest();
        var answer = (bool?)null;
        VisitNook(def.id, success => answer = success);
        yield return Wait.While(() => answer is null);
        if (answer == false)
        {
            UI.Tell("ui_server_error_title", "ui_server_high_load_message");
            EndFishing(true);
            yield break;
        }
        BeginFishingAtNook(def);
        while (!_playerReady)
        {
            if (Game.NotPaused())
                _waterVolume = MathF.Min(def.waterVolume, _waterVolume + Data.waterVolumeIncreaseRate * Game.dt);
            yield return null;
        }
        _waterVolume = def.waterVolume;
        Hero.currentIdleAnimName = HeroIdle;
        if (anglerData.isNovice)
        {
            PopupFishingInstructions.Show();
            yield return Wait.While(() => PopupFishingInstructions.showing);
            anglerData.isNovice = false;
            PlayerManager.SaveSoon();
        }
        yield return ShowNookCR();
        SetRodEnable(true);
        _castingEnabled = true;
        ShowControls();
        _idleTimer = PanelSlideTime;
        Hud?.GlowLure(true);
    }

    static bool WaterContinue(float time) => fishing;

    static float WaterVolume() => _waterVolume;

    /// <summary>Seconds that the prompt waits until the pond's info panel has slid away.</summary>
    const float PanelSlideTime = 0.6f;

    const float NookInfoTime = 5;

    /// <summary>Shows the pond, the best catch here and how to fish. A touch hides the panel, unless it hits a button.</summary>
    static IEnumerator ShowNookCR()
    {
        if (Hud is not { } hud)
            yield break;
        hud.FishingNookEntered(currentNookInstance!);
        hud.SetFishControl(FishControlState.Disabled);
        hud.InsistOnElementBits(ScreenHUD.FISHING_INFO_MASK);
        for (var time = 0f; time < NookInfoTime && (!PrimaryTouch.WentDown || ScreenHUD.DidClickUiElement()); time += Game.dt)
            yield return Wait.While(UI.IsBusyWithPopups);
    }

    static void BeginFishingAtNook(FishNookDef def)
    {
        MakeTools();
        PlaceWater(def);
        bobber.SetContent(_rod!);
        anglerData.RefreshLureInstances();
        CheckLures();
        PlaceFish();
        _ambience.AddRange(def.ambienceDef.Select(effect => new FishAmbienceEffectInst(effect, current)));
        _readyToFish = true;
    }

    static void PlaceFish()
    {
        foreach (var fish in currentNookInstance!.existingFish)
            AddFish(fish, false);
        TakeStock();
    }

    static void AddFish(FishInstance record, bool called)
    {
        var fish = Fish.SpawnFish(record);
        fish.SetContent(called);
        fishies.Add(fish);
    }

    /// <summary>Creates the rod, the bobber and the other tools at the first stay; later stays reuse them.</summary>
    static void MakeTools()
    {
        if (_rod.Exists())
            return;
        _castIndicator = ObjectPooling.Spawn(Data.castIndicatorTemplate!, Vector3.Zero)!;
        bobber = ObjectPooling.Spawn(Data.bobberTemplate!, Vector3.Zero)!;
        _rod = ObjectPooling.Spawn(Data.rodTemplate!, Vector3.Zero)!;
        _castIndicator.HideIndicator();
        SetRodEnable(false);
    }

    static void PlaceWater(FishNookDef def)
    {
        var spot = Hero.onSection!.currentNode!.fishingSpots[0];
        var middle = new Vector3(spot.WorldPos + spot.offset, 0);
        worldBounds = Bounds.FromSize(middle, new Vector3(spot.bounds, 1));
        effectBounds = Bounds.FromSize(middle, new Vector3(spot.effectBounds, 1));
        current = new Vector2(def.currentX, def.currentY);
    }

    /// <param name="exitNeeded">True returns the hero to where they came from; otherwise the run ends.</param>
    public static void EndFishing(bool exitNeeded)
    {
        if (!fishing)
            return;
        SubmitFishyRequest();
        fishing = _castingEnabled = false;
        entering?.Stop();
        Hud?.SetFishControl(FishControlState.Disabled);
        Hud?.ShowTapToCast(show: false, immediate: true);
        if (exitNeeded)
            SideModes.ReturnToRoad();
    }

    /// <summary>Called when the road is cleared: removes everything that belongs to the pond.</summary>
    public static void Cleanup()
    {
        ClearFish();
        if (_rod.Exists())
        {
            SetRodEnable(false);
            _castIndicator!.HideIndicator();
            bobber.FinishWithoutPullin();
            Hud?.HideFishing();
        }
        if (Hero.Exists() && Hero.currentIdleAnimName == HeroIdle)
            Hero.currentIdleAnimName = Player.ANIM_IDLE;
        ResetStay();
    }

    static void ResetStay()
    {
        fishies.Clear();
        _ambience.Clear();
        (fishing, _readyToFish, _playerReady, _castingEnabled, _casting, _lineCast, _rodInUse) = (false, false, false, false, false, false, false);
        (_celebratingCatch, fishGodCometh, _outtaFish, _rodRecovering, _repairWaitTime) = (false, false, false, false, 0);
    }

    static void ClearFish()
    {
        for (var i = fishies.Count - 1; i >= 0; i--)
            ObjectPooling.Despawn(fishies[i]);
        fishies.Clear();
    }
}
