namespace Emberway;

/// <summary>The game controller: starts the game, drives every step by the game's state, launches runs and ends them.</summary>
public sealed partial class Game : Singleton<Game>, IGame
{
    /// <summary>The controller's step time. It stands still while an advert shows.</summary>
    public static float dt = Clock.StepLength;

    /// <summary>Free-standing things that are ticked in every state but Loading.</summary>
    public static readonly List<ITicklish> tickables = [];

    /// <summary>Raised on the step after the picture has another size.</summary>
    public static event Action? onScreenSizeChange;

    int _screenWidth;
    int _screenHeight;

    protected override void OnCreate()
    {
        instance = this;
        SetGameState(GameState.Loading);
        StartCR(InitCR());
    }

    void RememberScreenSize() => (_screenWidth, _screenHeight) = (Screen.Width, Screen.Height);

    void CheckScreenSize()
    {
        if (_screenWidth == Screen.Width && _screenHeight == Screen.Height)
            return;
        RememberScreenSize();
        onScreenSizeChange?.Invoke();
    }
}
