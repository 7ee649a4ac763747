namespace Emberway;

public sealed partial class Game
{
    /// <summary>Puts the controller's static things back to their beginning, for a new start in one process.</summary>
    public static void Reset()
    {
        pauses.Clear();
        tickables.Clear();
        asyncResRequests.Clear();
        onScreenSizeChange = null;
        (state, focus) = (GameState.Loading, GameFocus.MainMenu);
        (loadComplete, startFault) = (false, null);
        (currentStats, currentStartGameParams, nodeToWarpBackTo, currentBoss) = (null, null, null, null);
        (cameraController, mainCamera, displayPlayer) = (null!, null!, null!);
        (startingGame, inStartGameLaunchSequence, launchEnd, onStartGame) = (false, false, null, null);
        currentGear = [];
        playerCanUseInput = true;
        GameInput.Reset();
        CmpTransition.Reset();
        ScreenHUD.instance = null;
        ScreenLoad.instance = loading = null!;
        CmpTopInfo.instance = null;
        (Player.maxPlayerSpeed, CameraController.speedMod) = (0, 1);
        CameraController.CameraShake(0, 0);
        lootTableData = new LootTableData();
        ResetLoot();
        (emberBonuses, bonusEvents) = (null!, null!);
        ForgetContent();
    }
}
