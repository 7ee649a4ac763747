namespace Emberway;

/// <summary>A game that is played on a stage beside the road. The controller starts it, steps it and ends it.</summary>
public interface IMiniGame
{
    /// <summary>Sets the stage. The controller opens the curtains when this has run to its end.</summary>
    IEnumerator Init(MinigameDef def, MapSection minigameSection, Player player, bool instantStart);

    /// <summary>Removes what a play has created.</summary>
    void Cleanup();

    /// <summary>Another play on the same stage.</summary>
    void Restart();

    /// <summary>Ends the play as if it were lost. False when none is running.</summary>
    bool Quit();

    void Tick(float dt);

    /// <summary>Last step of the start: from here on the player can play.</summary>
    void ShowUI();

    /// <summary>Whether the ceiling over the stage has to go first.</summary>
    bool FadeCielingOut();

    /// <summary>Also called on a stage without curtains.</summary>
    void CurtainsHaveOpened();

    /// <summary>Whether the scene has to be cleaned before <see cref="Restart"/>.</summary>
    bool RequiresSceneCleanup();
}
