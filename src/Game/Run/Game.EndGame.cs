namespace Emberway;

/// <summary>The end of every run.</summary>
public sealed partial class Game
{
    /// <param name="forced">Nothing is counted and no screen is asked for: whoever forces it goes on from here.</param>
    /// <param name="alternateScreenToShow">In place of the results.</param>
    /// <param name="instant">Straight back to the hub.</param>
    public static void EndGame(BattleSessionEndType endType, bool forced, UISubType alternateScreenToShow, bool instant)
    {
        focus = GameFocus.MainMenu;
        GameOverCleanup();
        PlayerManager.SavePlayerData(!InTutorial);
        if (forced)
            return;
        UI.ShowScreen(instant || alternateScreenToShow == UISubType.None ? UISubType.ScreenGame : alternateScreenToShow);
        SetGameState(GameState.Idle);
    }

    public static void GameOverCleanup()
    {
        SceneCleanup();
        SetGameState(GameState.GameOver);
        ToggleDisplayPlayer(true);
        player.Object.SetActive(false);
    }
}
