namespace Emberway;

/// <summary>The game controller: starts the game, drives every step by the game's state, launches runs and ends them.</summary>
public sealed partial class Game : Singleton<Game>
{
    /// <summary>The controller's step time. It stands still while an advert shows.</summary>
    public static float dt = Clock.StepLength;

    public static GameState state = GameState.Loading;

    /// <summary>The hero, from the end of the start-up on.</summary>
    public static Player player = null!;

    protected override void OnCreate() => instance = this;

    public static bool IsPaused() => state == GameState.Paused;

    public static bool NotPaused() => state != GameState.Paused;
}
