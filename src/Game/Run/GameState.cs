/*
 * Decides what Game.Step ticks: Loading ends the step early, and GameOver has no tick of its own.
 */
namespace Emberway;

public enum GameState
{
    Loading = 0,
    Idle = 1,
    Playing = 2,
    Paused = 3,
    GameOver = 4,
    CreditsRoll = 5,
    Cutscene = 6,
    Quitting = 7,
    ViewingTownNode = 8,
}
