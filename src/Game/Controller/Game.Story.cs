namespace Emberway;

/// <summary>Story scenes on the first road: the ember that joins the hero, and Mona, who has lost an apple cart.</summary>
public sealed partial class Game
{
    const float BeforeLine = 0.5f;

    /// <summary>Seconds for which the cry for help is shown.</summary>
    const float CryTime = 1.8f;

    /// <summary>Seconds.</summary>
    const float LongestFight = 25;

    static readonly Vector2 cryPlace = new(0, 5.2f);

    const float IntroCrossFade = 3;
    const float IntroVolume = 0.5f;

    /// <summary>Leads from a view into the intro: a door shuts behind the hero, whose steps can be heard from then on.</summary>
    /// <param name="fromCreateChar">True when the next view is already there; otherwise an empty HUD opens.</param>
    public static IEnumerator LoadIntoIntroCR(bool fromCreateChar)
    {
        Audio.PlayMusic(MusicType.IntroMusic, crossFadeTime: IntroCrossFade, volume: IntroVolume);
        Audio.PlaySound(SoundFXType.FtueDoorshut);
        yield return Wait.Seconds(0.1f);
        player.playFootStepSFX = true;
        if (fromCreateChar || UI.GetScreen(UISubType.ScreenHUD) is not ScreenHUD hud)
            yield break;
        UI.SetActiveScreen(hud);
        hud.HideAllElements();
    }

    /// <summary>Starts a meeting. It ends with the run, and always lets the hero continue.</summary>
    public static void Meet(IEnumerator meeting) => StartRunCR(MeetCR(meeting));

    static IEnumerator MeetCR(IEnumerator meeting)
    {
        inMeeting = true;
        try
        {
            yield return ClearRoadCR();
            yield return meeting;
        }
        finally
        {
            inMeeting = false;
            player.OrNone()?.ContinueWalking();
        }
    }

    /// <summary>Waits until the hero has cleared the road; after a while hidden monsters are ignored.</summary>
    static IEnumerator ClearRoadCR()
    {
        for (var waited = 0f; !player.IsAlive() || waited < LongestFight && RoadIsHeldUp; waited += dt)
            yield return null;
        for (var i = ActorFactory.activeMonsterList.Count - 1; i >= 0; i--)
        {
            if (HoldsUp(ActorFactory.activeMonsterList[i]))
                ActorFactory.DespawnMonster(ActorFactory.activeMonsterList[i], i);
        }
        // A hero who died meanwhile was revived and is already running.
        player.StopWalking(0, () => player.PlayAnimation(Player.ANIM_IDLE));
    }

    /// <summary>Bosses wait for the hero, so they don't delay a scene.</summary>
    static bool HoldsUp(Monster monster) => !monster.IsBoss;

    static bool RoadIsHeldUp => ActorFactory.currentOnScreenMonsters.Exists(HoldsUp);

    /// <summary>A boss behind a scene has already hidden the HUD, but while monsters fight, the hero needs health and potions in sight.</summary>
    public static void ShowHudIfHeldUp()
    {
        if (RoadIsHeldUp)
            ScreenHUD.ShowRun(insist: true);
    }

    /// <summary>The hero has stopped for the scene, which begins as soon as no monster is in the way.</summary>
    public static void PlayScene(CutScene scene, Vector3 place) => StartRunCR(PlaySceneCR(scene, place));

    static IEnumerator PlaySceneCR(CutScene scene, Vector3 place)
    {
        inMeeting = true;
        try
        {
            ShowHudIfHeldUp();
            yield return ClearRoadCR();
        }
        finally
        {
            inMeeting = false;
        }
        CutSceneManager.BeginNewCutscene(scene, place, null, null);
    }

    /// <summary>
    /// After the last boss the road continues once to the end of the story. All rewards of the run are granted and saved before. A player who missed
    /// the ending sees it after the next cleared area.
    /// </summary>
    public static bool GoToEnding()
    {
        if (
            localDataInstance.HasCutSceneBeenSeen(CutSceneId.ZaruPosession)
            || Map.CurrentMap?.mapNodeDefs?.FirstOrDefault(IsReachedEnding) is not { } end
            || ScreenHUD.instance.OrNone() is not { } hud
        )
            return false;
        currentStats!.collectedLoot = PlayerManager.ClaimLoot(currentStats.collectedLoot);
        PlayerManager.SavePlayerData(toCloud: true);
        ScreenGame.innerScreenToDefaultTo = InnerScreenType.InnerScreenBattle;
        playerCanUseInput = false;
        player.StopWalking(0);
        StartCR(hud.CircleWipeFullCR(() => WarpToNode(end, continueWalking: true, pCanUseInput: false, resetPlayer: false), false));
        return true;
    }

    static bool IsReachedEnding(MapNodeDef? node) =>
        node is { nodeType: MapNodeType_NOT_USED.WorldEnd } && PlatformManager.saveData!.playerData.mapCompletion.GetCompletedArea(node.areaId) is not null;

    /// <summary>Shows one line, and waits until the player has read it.</summary>
    static IEnumerator SayCR(string token, Character speaker, FtueStep? step = null)
    {
        var dialogDone = false;
        UI.ShowDialogPopup(
            new DialogueData
            {
                oneShot = true,
                preLocalizedText = TEXT(token),
                startDelay = BeforeLine,
                mood = DialogMood.Happy,
                speaker = speaker,
                onEnd = () => dialogDone = true,
            }
        );
        yield return Wait.Until(() => dialogDone);
        if (step is { } done)
            MetricManager.SubmitFtue(done);
    }

    public static IEnumerator TutorialEmberCR()
    {
        yield return SayCR("ui_tutorial_dialog_ember", Character.EmberUnknown, FtueStep.P0_EmberDialog_1_0);
        yield return Wait.Seconds(0.75f);
        yield return SayCR("ui_tutorial_dialog_ember2", Character.Ember, FtueStep.P0_EmberDialog_1_1);
        yield return Wait.Seconds(1);
        player.playFootStepSFX = false;
        if (GetPropOfType(GenEffectType.NPC_Ember) is { } ember)
            yield return EmberMergeCR(ember);
        MetricManager.SubmitFtue(FtueStep.P0_EmberMerged);
        player.PlayFullPaletteAnim(Def.animPaletteDefs.yellowAnim, BeforeLine);
        yield return SayCR("ui_tutorial_dialog_ember3", Character.Ember, FtueStep.P1_EmberDialog_2_0);
        yield return Wait.Seconds(1);
        CameraController.CameraShake(0.25f, 1);
        Audio.PlaySound(SoundFXType.BattleExplosion);
        DelayedInRun(() => Audio.PlaySound(SoundFXType.BattleExplosion, -0.1f), 0.3f);
        DelayedInRun(() => Audio.PlaySound(SoundFXType.BattleExplosion, 0.1f), 0.7f);
        yield return Wait.Seconds(1);
        new NPC(GenEffectType.NPC_Mona, Character.Mona).PlayAnimation("Distress", false);
        yield return CryForHelpCR();
        player.playFootStepSFX = true;
    }

    static IEnumerator CryForHelpCR()
    {
        Living<GenEffect> bubble = CreateGenEffect(player.Position + cryPlace, GenEffectType.HelpBubble);
        Audio.PlaySound(SoundFXType.FtueNpcAlarmed);
        yield return Wait.SecondsWhile(CryTime, NotPaused);
        GenEffect.IfNotNullKill(ref bubble);
    }

    public static IEnumerator TutorialMonaEncounterCR()
    {
        var mona = new NPC(GenEffectType.NPC_Mona, Character.Mona);
        mona.PlayAnimation("Distress", false);
        if (Def.tutorialMonaDialogue is { } talk)
            yield return DialogueTreeManager.BeginNewDialogueTreeCR(talk);
        mona.PlayAnimation("Cheer", false);
        MetricManager.SubmitFtue(FtueStep.P1_ElderDialog_0_0);
        yield return Wait.Seconds(1);
        // The ember is only shown here, without the goblin.
        if (
            CreateGenericDroplet(new Vector3(player.Position, 0), new GearInstance { id = -1, gearDefId = 0 }, LootItemTypes.TutorialGearDroplet, -1) is
            { } sword
        )
            yield return sword.ShowItemRetrievedCR(null);
        SetGameState(GameState.Playing);
        Audio.PlayMusic(MusicType.MainTheme, true, 1);
        MetricManager.SubmitFtue(FtueStep.P1_AcquiredSword);
        StartRunCR(CryForHelpCR());
        player.UseWeapon();
        player.laneSwappingDisabled = false;
        playerCanUseInput = true;
        ShowRunHud();
    }

    /// <summary>During the tutorial only health is shown, afterwards the whole HUD.</summary>
    static void ShowRunHud()
    {
        if (ScreenHUD.instance.OrNone() is not { } hud)
            return;
        hud.ShowCorners();
        if (InTutorial)
            hud.InsistOnElementBits(ScreenHUD.HUDElementType.HpContainer);
        else
            hud.InitiateScreenTransition(ScreenHUD.HUDScreenTransitions.LevelBegin);
    }

    /// <summary>A hero who dies in the tutorial is revived.</summary>
    public static IEnumerator ShowTutorialDeathSequenceCR()
    {
        DespawnRemainingMonsters();
        yield return SayCR("ui_tutorial_death", Character.Ember);
        player.PlayFullPaletteAnim(Def.animPaletteDefs.greenAnim);
        player.PostRevive(ReviveHPAmount(player));
        if (!inMeeting)
            player.ContinueWalking();
    }

    /// <summary>The ember enters the hero, who turns white; the light bursts, and the colours return to normal.</summary>
    public static IEnumerator EmberMergeCR(GenEffect ember)
    {
        const float before = 0.5f,
            fading = 0.15f;
        player.PlayAnimation("tutorial_merge");
        ember.Init(GenEffectType.EmberMerge);
        CreateGenEffect(player.Position, GenEffectType.TutorialMergeEffect, followTransform: player.Transform);
        yield return Wait.Seconds(before);
        Audio.PlaySound(SoundFXType.FtueEmberMerge, delay: 0.25f);
        yield return BrightenCR(0, 1, player.Body_OrvAnimator.CurrentClipTotalTime - before);
        BurstOfLight();
        yield return BrightenCR(1, 0, fading);
        player.ApplyColorOffset(Vector4.Zero);
    }

    static IEnumerator BrightenCR(float from, float to, float time)
    {
        for (var elapsed = 0f; elapsed < time; )
        {
            elapsed += dt;
            var light = float.Lerp(from, to, Math.Min(elapsed / time, 1));
            player.ApplyColorOffset(new Vector4(light, light, light, 0));
            yield return null;
        }
    }

    static void BurstOfLight()
    {
        var place = player.Position - new Vector2(0, 3.15f);
        CreateGenEffect(place, GenEffectType.LevelUpBG);
        Routines.After(0.3f, () => CreateGenEffect(place, GenEffectType.LevelUpScorch), null, RoutineScope.Run);
        CameraController.CameraShake(0.2f, 0.3f);
        Audio.PlaySound(SoundFXType.AbilityAdventurerSuperActivated);
        CreateDropletBurst(new Vector3(player.Position, 0), 10, LootItemTypes.ember_droplet, 0, 0.05f, 1);
    }
}
