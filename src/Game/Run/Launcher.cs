namespace Emberway;

/// <summary>Starts the game and ends it; the window, the tests and the tools all come in here. It can be done any number of times in one process.</summary>
public static class Launcher
{
    /// <summary>From here on the game wants a step sixty times a second; its start goes on over the first of them.</summary>
    /// <param name="dataFolder">Holds the player's files; none is the system's place for them.</param>
    /// <param name="teach">Tells a new player the story and teaches the fight. Tools and tests want a player who knows them.</param>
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

    /// <summary>The player has asked to leave; the loop that runs the game ends it after this step.</summary>
    public static bool Leaving { get; private set; }

    public static void Leave() => Leaving = true;

    /// <summary>As when the player closes the window.</summary>
    public static void Quit()
    {
        Game.instance.OnApplicationQuit();
        Stop();
    }

    /// <summary>As when the process is killed: nothing is saved. Every static thing is back at its beginning.</summary>
    public static void Stop()
    {
        Routines.Reset();
        Scene.Clear();
        StaticResets.Run();
        EngineState.Reset();
    }
}
