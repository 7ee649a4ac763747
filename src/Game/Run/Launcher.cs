namespace Emberway;

/// <summary>Starts and stops the game, for the window, the tests and the tools. The game can be started several times in one process.</summary>
public static class Launcher
{
    /// <summary>Starts the game. After this, it must be stepped sixty times a second; loading continues during the first steps.</summary>
    /// <param name="dataFolder">The folder for the player's files; null uses the system's default.</param>
    /// <param name="teach">Shows the story and the tutorial to a new player. Tools and tests leave it off.</param>
    public static Game Start(string? dataFolder = null, bool teach = false)
    {
        Leaving = false;
        Game.teachesNewPlayers = teach;
        Json.CompiledRecords = SaveRecords.Default;
        GameContent.Open();
        Game.UseSaveLocation(dataFolder);
        Game.CreateInstance();
        Input.FocusChanged += Game.instance.OnApplicationFocus;
        return Game.instance;
    }

    /// <summary>True when the player has chosen to quit; the main loop then ends the game after the current step.</summary>
    public static bool Leaving { get; private set; }

    public static void Leave() => Leaving = true;

    /// <summary>Ends the game as if the player had closed the window.</summary>
    public static void Quit()
    {
        Game.instance.OnApplicationQuit();
        Stop();
    }

    /// <summary>Ends the game without saving, as if the process had been killed, and resets all static fields.</summary>
    public static void Stop()
    {
        Routines.Reset();
        Scene.Clear();
        StaticResets.Run();
        EngineState.Reset();
    }
}
