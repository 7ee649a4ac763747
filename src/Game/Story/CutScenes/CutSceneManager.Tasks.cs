namespace Emberway;

/// <summary>What an act gives to the run when the scene ends or is suspended: a key item, a warp, another screen or monsters.</summary>
public static partial class CutSceneManager
{
    const int Nowhere = -1;

    /// <summary>A key item that was granted but not announced yet.</summary>
    static KeyItemTypes _resumeKey = KeyItemTypes.None;
    static CutsceneResumeType _resumeCondition;
    static int _nodeWarp = Nowhere;
    static int _subNC = Nowhere;
    static UISubType _screen = UISubType.None;

    /// <summary>Monsters that the scene created; the scene waits until all of them have disappeared.</summary>
    static readonly List<Living<Monster>> _cutSceneCreatedMonsters = [];

    static void ResetTasks()
    {
        (_resumeKey, _resumeCondition, _nodeWarp, _subNC, _screen) = (KeyItemTypes.None, CutsceneResumeType.None, Nowhere, Nowhere, UISubType.None);
        _cutSceneCreatedMonsters.Clear();
        PopupNewThing.onRequestComplete -= GotAKeyItem;
    }

    static void SetTasks(Act act, ActEndAction action)
    {
        if (action is not (ActEndAction.EndScene or ActEndAction.SuspendScene))
            return;
        (_resumeKey, _nodeWarp, _subNC) = (act.grantOnComplete, act.warpToNode, act.warpToNC);
        if (action == ActEndAction.EndScene)
            _screen = act.goToScreen;
        else
            (keepCamControl, _resumeCondition) = (act.keepCameraControlOnSuspend, act.resumeType);
    }

    /// <summary>Called once a step during a run. Resumes a suspended scene even when its condition was met in an unexpected way.</summary>
    public static void TickSuspended()
    {
        if (!suspended || Game.state != GameState.Playing || !Game.player.IsAlive())
            return;
        var waits = _resumeCondition switch
        {
            CutsceneResumeType.OnMonsterDeath => _cutSceneCreatedMonsters.Exists(static monster => monster.Exists),
            CutsceneResumeType.OnKeyItem => _resumeKey != KeyItemTypes.None,
            CutsceneResumeType.OnNodeWarp => _nodeWarp != Nowhere,
            _ => false,
        };
        if (!waits)
            ResumeScene();
    }

    static void PerformFinalActTasks(bool playerWalk, bool playerAct)
    {
        GrantKeyItem();
        Warp(playerWalk, playerAct);
        MoveScreens();
        CreateMonsters();
    }

    /// <summary>Grants and saves the key item before it is shown flying to the hero.</summary>
    static void GrantKeyItem()
    {
        var type = _resumeKey;
        if (type == KeyItemTypes.None)
            return;
        if (type == KeyItemTypes.TrunkKey)
            MetricManager.Submit(MetricType.NOT_USED_0);
        if (PlayerManager.keyItems.HasKeyItem((int)type) || DefManager.GetKeyItemDef((int)type) is null)
        {
            _resumeKey = KeyItemTypes.None;
            return;
        }
        var given = new KeyItemInst { keyItemId = (int)type, isNew = true };
        PlayerManager.keyItems.AddKeyItem(given);
        PlayerManager.SavePlayerData(toCloud: false);
        var place = new Vector3(Game.player.NeckPos, 0);
        if (
            Game.CreateGenericDroplet(place, given, LootItemTypes.keyItemDroplet, -1, forceShow: true) is { } shown
            && _resumeCondition == CutsceneResumeType.OnKeyItem
        )
            PopupNewThing.onRequestComplete += GotAKeyItem;
        else
            _resumeKey = KeyItemTypes.None;
    }

    static void GotAKeyItem(object? thing)
    {
        if (thing is not KeyItemDef def || def.id != (int)_resumeKey)
            return;
        PopupNewThing.onRequestComplete -= GotAKeyItem;
        _resumeKey = KeyItemTypes.None;
    }

    /// <summary>The screen closes around one figure and opens around another one at the destination.</summary>
    static void Warp(bool playerWalk, bool playerAct)
    {
        if (_nodeWarp == Nowhere)
            return;
        if (Map.CurrentMap?.GetMapNode(_nodeWarp) is not { } node || ScreenHUD.instance.OrNone() is not { } hud)
        {
            _nodeWarp = Nowhere;
            ShowHud();
            return;
        }
        var act = CutScene.currentAct;
        CentreWipe(act?.circleInObjectId);
        Game.StartCR(hud.CircleWipeFullCR(() => ArriveAt(node, act, playerWalk, playerAct), false));
    }

    static void ArriveAt(MapNodeDef node, Act? act, bool playerWalk, bool playerAct)
    {
        ReturnCameraControl();
        Game.WarpToNode(node, playerWalk, playerAct, false);
        var place = new Vector3(Game.player.Position, 0);
        if (_subNC != Nowhere && Map.currentSection.OrNone()?.currentNode is { } placed)
        {
            place = Game.JumpToComponentOnNode(placed, _subNC);
            Game.player.SnapToPath();
            CameraController.SnapToPlayer();
        }
        (_nodeWarp, _subNC) = (Nowhere, Nowhere);
        CutScene.worldContainer!.Position = place;
        if (suspended && _resumeCondition == CutsceneResumeType.OnNodeWarp)
            ResumeScene();
        else
            ShowHud();
        CentreWipe(act?.circleOutObjectId);
    }

    static void CentreWipe(int? figure) =>
        (ScreenHUD.overrideCircleWipePosition, ScreenHUD.overridenCircleWipeWorldTransform) = (
            true,
            CutScene.figures.Find(shown => shown.cache.cutsceneObjectDef.id == figure)?.Transform ?? CutScene.worldContainer
        );

    /// <summary>Ends the run with all its rewards and opens another screen.</summary>
    static void MoveScreens()
    {
        if (_screen == UISubType.None || ScreenHUD.instance.OrNone() is not { } hud)
            return;
        var screen = _screen;
        Game.SetGameState(GameState.Quitting);
        CentreWipe(CutScene.currentAct?.circleInObjectId);
        Game.StartCR(hud.CircleWipeHalfCR(() => Game.EndGame(BattleSessionEndType.CutScene, forced: false, screen, instant: false), false));
    }

    /// <summary>Turns the figures that stand for monsters into real monsters.</summary>
    static void CreateMonsters()
    {
        _cutSceneCreatedMonsters.Clear();
        foreach (
            var figure in CutScene.figures.Where(figure => figure.Object.ActiveInTree && figure.cache.cutsceneObjectDef.type == CutSceneObjectType.Monster)
        )
        {
            _cutSceneCreatedMonsters.Add(figure.ConvertToActorMonster());
            figure.SetActive(false);
        }
    }
}
