/*
 * Moves the game into and out of cut scenes and credits by setting the state, the focus and the
 * screen.
 */
namespace Emberway;

/// <summary>Cut scenes and the credits take the road over for a while.</summary>
public sealed partial class Game
{
    public static void PrepareForCutscene()
    {
        SetGameState(GameState.Cutscene);
        playerCanUseInput = false;
        player.Object.SetActive(false);
    }

    /// <summary>
    /// Goes through SetGameState, so the game lands in Paused instead if somebody still holds a
    /// pause token.
    /// </summary>
    public static void ReturnFromCutscene() => SetGameState(GameState.Playing);

    public static void StartCredits()
    {
        focus = GameFocus.Credits;
        UI.ShowScreen(UISubType.ScreenCreditRoll);
    }

    public static void EndCredits()
    {
        focus = GameFocus.MainMenu;
        SetGameState(GameState.Idle);
        UI.ShowScreen(UISubType.ScreenGame);
    }
}
