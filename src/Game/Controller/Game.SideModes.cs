using Emberway.Utils;

namespace Emberway;

/// <summary>
/// Minigames and dungeons inside a run. A minigame has an entrance, curtains, the game, and the entrance again until the player leaves; a dungeon has
/// a timer.
/// </summary>
public sealed partial class Game
{
    const float CurtainWay = 3;
    const float CurtainTime = 1.5f;

    public static bool InMinigame => currentMinigame is not null;

    /// <param name="hideMiniEntrance">The game begins without the entrance.</param>
    /// <param name="instantStart">Skips the introduction.</param>
    public static void StartMinigame(IMiniGame miniGame, bool hideMiniEntrance, bool instantStart)
    {
        ScreenHUD.instance.OrNone()?.InsistOnElementBits(ScreenHUD.SHOW_NOTHING);
        player.KillPerkBuddies();
        playerCanUseInput = false;
        currentMinigame = miniGame;
        var def = currentStats!.currentMiniGameDef!;
        instantStart |= startedMinigameFromScreen && def.instaStart;
        // The hub's page of games has a button for the rules.
        var explains = !instantStart && !startedMinigameFromScreen;
        if (hideMiniEntrance || startedMinigameFromScreen)
            Start();
        else
            DelayedInRun(() => ShowMinigameEntrance(def, Start), Def.startMiniGameWaitTime);
        startedMinigameFromScreen = false;

        void Start() => StartRunCR(StartMinigameCR(miniGame, def, instantStart, explains));
    }

    static void ShowMinigameEntrance(MinigameDef def, Action onStart) =>
        UI.ShowMiniEntrance(
            new UIMiniEntranceRequest
            {
                minigameDef = def,
                minigameInst = PlayerManager.minigameData.GetInst(def.id),
                infoType = CmpGameInfo.Type.MiniGame,
                onLeave = LeaveCurrentMinigame,
                onStart = onStart,
            }
        );

    static IEnumerator StartMinigameCR(IMiniGame miniGame, MinigameDef def, bool instantStart, bool explains)
    {
        if (explains && PlayerManager.minigameData.GetInst(def.id) is { highestScore: 0 })
        {
            UI.ShowMinigameRules(new PopupMinigameRulesRequest(def));
            yield return Wait.While(UI.IsBusyWithPopups);
        }
        var stage = player.onSection!;
        yield return StartRunCR(miniGame.Init(def, stage, player, instantStart));
        yield return OpenCurtainsCR();
        miniGame.CurtainsHaveOpened();
        if (miniGame.FadeCielingOut())
            yield return stage.FadeCeilingAwayCR();
        miniGame.ShowUI();
    }

    /// <summary>A stage has two curtains or none.</summary>
    static IEnumerator OpenCurtainsCR()
    {
        if (GetCurrentPropsOfType(GenEffectType.curtain_red) is not [var one, var other])
            yield break;
        var (left, right) =
            one.Transform.LocalPosition.X < other.Transform.LocalPosition.X ? (one.Transform, other.Transform) : (other.Transform, one.Transform);
        yield return Wait.Seconds(Def.curtainWaitTime);
        Audio.PlaySound(SoundFXType.MinigameCurtainPull);
        StartRunCR(Draw(left, -CurtainWay));
        yield return StartRunCR(Draw(right, CurtainWay));

        static IEnumerator Draw(Transform curtain, float way) =>
            TweenRoutines.Move(curtain, curtain.LocalPosition, curtain.LocalPosition + new Vector3(way, 0, 0), CurtainTime, Def.curves.transIn);
    }

    static void UpdateCurrentMinigame(float dt) => currentMinigame?.Tick(dt);

    /// <summary>
    /// The game is decided: records the score and pays the prizes before the ending is shown. A second call with the same score has no effect.
    /// </summary>
    public static void KeepScore(int miniGameId, int score) => PlayerManager.EndMinigame(miniGameId, score, null);

    /// <summary>The ending was shown: the entrance opens again and lists the prizes.</summary>
    public static void EndMinigame(int miniGameId, int score) => PlayerManager.EndMinigame(miniGameId, score, succeeded =>
        {
            Audio.PlaySound(SoundFXType.MinigameWhistle);
            if (!succeeded || currentMinigame is not { } miniGame || currentStats is not { } run || DefManager.GetMiniGameDef(miniGameId) is not { } def)
                return;
            run.currentMiniGameDef = def;
            SetGameState(GameState.Playing);
            player.PlayAnimation("cheer");
            miniGame.Cleanup();
            PlayerManager.minigameData.GetInst(def.id)?.UpdateWithNewScore(score);
            ShowMinigameEntrance(def, () => PlayAgain(miniGame));
        });

    static void PlayAgain(IMiniGame miniGame)
    {
        if (miniGame.RequiresSceneCleanup())
            SceneCleanup();
        miniGame.Restart();
    }

    /// <summary>Returns to the door on the road, or to the hub.</summary>
    public static void LeaveCurrentMinigame()
    {
        currentMinigame?.Cleanup();
        currentMinigame = null;
        currentStats!.currentMiniGameDef = null;
        if (currentStartGameParams?.entryPoint == StartGameEntryPoint.MinigameScreen)
            SideModes.GoHome();
        else
            SideModes.ReturnToRoad();
    }

    // Rushes

    /// <summary>True also when the race's time window has closed during the run.</summary>
    public static bool InRush => Map.currentArea?.areaType == MapAreaType.Rush && Rushes.currentActiveRush is not null && Rushes.playerRushInstance is not null;

    // Dungeons

    public static bool InDungeon => currentDungeon is not null;

    /// <summary>Starts the dungeon's timer.</summary>
    public static void EnterCurrentDungeon(DungeonId id)
    {
        if (DefManager.GetDungeonDef(id) is { } def)
            currentDungeon = new Dungeon(def, PlayerManager.dungeonData.GetInst((int)id));
    }

    /// <summary>The dungeon isn't available: the hero continues at the end of its area.</summary>
    public static void SkipCurrentDungeon(GameModeChoiceNC component)
    {
        if (Map.CurrentMap?.GetMapArea(component.AreaId) is { environmentDef.end: { } end })
            Journey.Begin(() => WarpToNode(end, continueWalking: true, pCanUseInput: true, resetPlayer: false), showEmber: true);
    }
}
