namespace Emberway;

/// <summary>A minigame that is played on a stage beside the road. The controller starts, updates and ends it.</summary>
public interface IMiniGame
{
    /// <summary>Prepares the stage. The controller opens the curtains when the routine has ended.</summary>
    IEnumerator Init(MinigameDef def, MapSection minigameSection, Player player, bool instantStart);

    /// <summary>Removes all objects that the game has created.</summary>
    void Cleanup();

    /// <summary>Starts another game on the same stage.</summary>
    void Restart();

    /// <summary>Ends the game as if the player had lost. Returns false when no game is running.</summary>
    bool Quit();

    void Tick(float dt);

    /// <summary>The last step of the start: the player can play from now on.</summary>
    void ShowUI();

    /// <summary>True when the ceiling over the stage has to fade out first.</summary>
    bool FadeCielingOut();

    /// <summary>Also called on a stage without curtains.</summary>
    void CurtainsHaveOpened();

    /// <summary>Whether the scene has to be cleaned before <see cref="Restart"/>.</summary>
    bool RequiresSceneCleanup();
}
