/*
 * Returns the controller's static state to a beginning, since statics last as long as the process.
 * It also tells the screens, the input and the camera to let go of what they remember. State and
 * focus get the same values that their declarations give them, so the next start finds Loading and
 * MainMenu again.
 */
namespace Emberway;

public sealed partial class Game
{
    /// <summary>Puts the controller's static things back to their beginning, for a new start in one process.</summary>
    public static void Reset()
    {
        // A token from before that is disposed later no longer finds itself in the list, so it
        // can't set the new start to Playing.
        pauses.Clear();
        tickables.Clear();
        // Requests still waiting are dropped, and LoadNextRes won't call their callbacks.
        asyncResRequests.Clear();
        onScreenSizeChange = null;
        (state, focus) = (GameState.Loading, GameFocus.MainMenu);
        (loadComplete, canShowGamePromo, startFault) = (false, false, null);
        (currentStats, currentStartGameParams, nodeToWarpBackTo, currentBoss) = (null, null, null, null);
        (cameraController, mainCamera, displayPlayer) = (null!, null!, null!);
        (startingGame, inStartGameLaunchSequence, launchEnd, assetCleanup, onStartGame) = (false, false, null, null, null);
        currentGear = [];
        endRunInterstitial = new EndRunInterstitialData();
        lastNodeBeforeNewArea = null;
        playerCanUseInput = true;
        MapRaids.Forget();
        RUN_DAILY_LOGIN = autoModeEnabled = false;
        GameInput.Reset();
        FingerAction.Forget();
        CmpTransition.Reset();
        ScreenHUD.Forget();
        ScreenBattleOver.contents = null;
        (displayCameras, displayPlayers, displayCamera, _displayCameraMonster) = ([], [], null!, null);
        (quickExit, alternateGameOverScreenToShow, angelicRevive, gameOverInTransition) = (false, UISubType.None, false, false);
        ScreenLoad.instance = loading = null!;
        CmpTopInfo.Forget();
        ScreenGame.Forget();
        Player.maxPlayerSpeed = 0;
        CameraController.ForgetCamera();
        CameraController.CameraShake(0, 0);
        lootTableData = new LootTableData();
        ResetLoot();
        (emberBonuses, bonusEvents) = (null!, null!);
        ForgetContent();
    }
}
