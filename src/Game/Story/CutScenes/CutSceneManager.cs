namespace Emberway;

/// <summary>
/// Plays one cut scene at a time during a run, act by act, until it ends or is suspended. The hero, the camera and the input are always restored,
/// even when content is missing.
/// </summary>
public static partial class CutSceneManager
{
    /// <summary>True while a scene plays or is suspended.</summary>
    public static bool cutSceneActiveOrSuspended;

    /// <summary>The scene is suspended and the run goes on.</summary>
    static bool suspended;
    static CutScene? _scene;
    static List<Act> _theActs = [];

    /// <summary>The index of the act that was checked last.</summary>
    static int _actIndex;
    static int _resumeAct;

    public static bool Plays => cutSceneActiveOrSuspended && !suspended;

    /// <param name="worldAnchor">The scene's origin in the world.</param>
    public static void BeginNewCutscene(CutScene theScene, Vector3 worldAnchor, Action? suspend, Action? end)
    {
        Abort();
        Cleanup();
        (_scene, _theActs, _actIndex) = (theScene, theScene.acts, -1);
        ResetTasks();
        theScene.Initialize(worldAnchor, end, suspend);
        cutSceneActiveOrSuspended = true;
        TakeGame();
        NextAct();
    }

    public static void Tick(float dt)
    {
        if (Plays)
            CutScene.Tick(dt);
    }

    /// <summary>Starts the next act whose conditions hold. Ends the scene when there is none.</summary>
    public static void NextAct()
    {
        while (++_actIndex < _theActs.Count)
        {
            if (!_theActs[_actIndex].Evaluate())
                continue;
            CutScene.BeginAct(_theActs[_actIndex]);
            return;
        }
        End();
    }

    public static void GotoAct(int id)
    {
        var found = _theActs.FindIndex(act => act.identifier == id);
        if (found >= 0)
            _actIndex = found - 1;
        NextAct();
    }

    /// <param name="choice">The player's answer; when given, it decides what follows instead of the act.</param>
    public static void EndAct(Act act, DialogueChoice? choice)
    {
        var action = choice?.onEnd ?? act.onEnd;
        SetTasks(act, action);
        if (choice is null)
            ActionOnActEnd(action, act.gotoAct, act.onEndPlayerCanWalk, act.onEndPlayerCanAct);
        else
            ActionOnActEnd(action, choice.Goto, choice.onEndPlayerCanWalk, choice.onEndPlayerCanAct);
    }

    static void ActionOnActEnd(ActEndAction action, int gotoAct, bool playerWalks, bool playerActs)
    {
        switch (action)
        {
            case ActEndAction.Goto:
                GotoAct(gotoAct);
                break;
            case ActEndAction.EndScene:
                End();
                break;
            case ActEndAction.SuspendScene:
                SuspendScene(gotoAct, playerWalks, playerActs);
                break;
            default:
                NextAct();
                break;
        }
    }

    public static void BeginLine(ActorDialogueLine line) => CutScene.BeginningLine(line);

    /// <summary>Lets the run go on until the event that the scene waits for has happened.</summary>
    static void SuspendScene(int act, bool playerCanWalk, bool playerCanAct)
    {
        (_resumeAct, suspended) = (act, true);
        if (!keepCamControl)
            ReturnCameraControl();
        // Without input the hero could never defeat the monsters for which the scene waits.
        playerCanAct |= _resumeCondition == CutsceneResumeType.OnMonsterDeath;
        ReturnPlayerControl(playerCanWalk, playerCanAct);
        GiveGameBack();
        PerformFinalActTasks(playerCanWalk, playerCanAct);
        _scene!.SuspendScene();
    }

    static void ResumeScene()
    {
        suspended = keepCamControl = false;
        _resumeCondition = CutsceneResumeType.None;
        TakeGame();
        GotoAct(_resumeAct);
    }

    static void End()
    {
        var scene = _scene!;
        var figures = CutScene.figures;
        var endsRun = _screen != UISubType.None;
        ReturnCameraControl();
        ReturnPlayerControl(!endsRun, !endsRun);
        cutSceneActiveOrSuspended = false;
        GiveGameBack();
        PerformFinalActTasks(playerWalk: true, playerAct: true);
        if (scene.cutSceneCleanupTimer > 0)
            Game.DelayedInRun(() => Remove(figures), scene.cutSceneCleanupTimer);
        scene.EndScene();
    }

    /// <summary>Stops the scene because the run is over or another scene begins.</summary>
    public static void Abort()
    {
        if (!cutSceneActiveOrSuspended)
            return;
        cutSceneActiveOrSuspended = suspended = false;
        ReturnCameraControl();
        ResetTasks();
        PopupDialog.Dismiss();
    }

    /// <summary>Removes the figures of the last scene.</summary>
    public static void Cleanup()
    {
        ReturnCameraControl();
        Remove(CutScene.figures);
    }

    static void Remove(List<CutSceneObject> figures)
    {
        foreach (var figure in figures)
            figure.Remove();
        figures.Clear();
    }

    [StaticReset]
    internal static void ResetStatics()
    {
        cutSceneActiveOrSuspended = suspended = keepCamControl = _camControlled = false;
        (_scene, _cameraFormerParent, _cutScenePlayer, cameraMove) = (null, null, null, null);
        (_theActs, _actIndex, _resumeAct, _previousCamState) = ([], 0, 0, default);
        ResetTasks();
    }
}
