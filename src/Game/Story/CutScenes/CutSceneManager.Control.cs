using Emberway.Utils;

namespace Emberway;

/// <summary>What a scene takes from the run, and gives back: the game's state, the camera, the hero and the HUD.</summary>
public static partial class CutSceneManager
{
    static Transform? _cameraFormerParent;
    static CameraState _previousCamState;
    static bool _camControlled;
    static Routine? cameraMove;

    /// <summary>The figure that replaces the hero.</summary>
    static CutSceneComponentCache? _cutScenePlayer;

    /// <summary>True when the scene keeps control of the camera while it is suspended.</summary>
    static bool keepCamControl;

    static bool HidesHud => _scene is { hideHud: true } && Game.focus == GameFocus.AdventureMode;

    /// <summary>Ends the hero's current actions and removes projectiles, so that nothing hits the hero during the scene.</summary>
    static void TakeGame()
    {
        var player = Game.player;
        player.specialAttack.ResetSpecial();
        // The rest of an interrupted super form's charge is kept for the next one.
        var charge = player.superAbility?.CurrentCharge ?? 0;
        player.CleanupSuperAbility();
        player.superAbility?.CurrentCharge = charge;
        player.KillPerkBuddies();
        EnemyProjectileManager.ClearProjectiles();
        if (HidesHud)
            ScreenHUD.instance.OrNone()?.InsistOnElementBits(ScreenHUD.SHOW_NOTHING);
        Game.PrepareForCutscene();
    }

    static void GiveGameBack()
    {
        PopupDialog.Dismiss();
        Game.ReturnFromCutscene();
        if (_screen == UISubType.None && _nodeWarp == Nowhere)
            ShowHud();
    }

    static void ShowHud()
    {
        if (HidesHud)
            ScreenHUD.ShowRun(true);
        if (!cutSceneActiveOrSuspended && Game.player.InOutpost)
            ScreenHUD.instance.OrNone()?.OnOutpostCentered(true);
    }

    /// <param name="time">The duration of the camera's movement, in seconds.</param>
    public static void OverrideCamera(Transform camParent, float time)
    {
        if (CameraController.camTransform is not { } camera || camera.Parent == camParent)
            return;
        if (!_camControlled)
            (_previousCamState, _cameraFormerParent, _camControlled) = (CameraController.state, camera.Parent, true);
        CameraController.SetState(CameraState.StayStill);
        camera.SetParent(camParent);
        cameraMove?.Stop();
        cameraMove = Game.StartCR(TweenRoutines.Move(camera, camera.LocalPosition, new Vector3(0, 0, camera.Position.Z), time, Game.Def.panCurve));
    }

    static void ReturnCameraControl()
    {
        if (!_camControlled)
            return;
        _camControlled = false;
        cameraMove?.Stop();
        if (CameraController.camTransform.OrNone() is not { } camera)
            return;
        camera.SetParent(_cameraFormerParent.OrNone());
        CameraController.InstantMove(camera.Position);
        CameraController.SetState(_previousCamState);
    }

    public static void OverridePlayer(CutSceneComponentCache cutScenePlayer)
    {
        _cutScenePlayer = cutScenePlayer;
        cutScenePlayer.gameObject.SetActive(true);
        Game.player.Object.SetActive(false);
    }

    /// <summary>Puts the hero at the figure's position, or at the old one if there is no figure.</summary>
    static void ReturnPlayerControl(bool canWalk, bool canAct)
    {
        var player = Game.player;
        if (_cutScenePlayer?.transform.OrNone() is { } figure)
        {
            if (player.onSection.Exists())
                player.distanceOnSection = player.onSection.DistOnPathFromWorldPos(figure.Position, LanePosition.CenterLane);
            figure.SetActive(false);
        }
        _cutScenePlayer = null;
        player.Object.SetActive(true);
        player.SnapToPath();
        player.SpawnInPerkBuddies();
        player.PlayAnimation(canWalk ? Player.ANIM_RUN : Player.ANIM_IDLE);
        if (canWalk)
            player.ContinueWalking();
        Game.playerCanUseInput = canAct;
    }

    /// <summary>True when the name of an area may be shown.</summary>
    public static bool CanShowEntering() => !cutSceneActiveOrSuspended || _scene is not { disableNowEntering: true };
}
