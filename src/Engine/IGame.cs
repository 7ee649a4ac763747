namespace Emberway.Engine;

/// <summary>The game as the engine sees it.</summary>
public interface IGame
{
    /// <summary>The work of the game's controller in a step.</summary>
    void Tick(float dt);

    /// <summary>Work that needs the results of all routines of this step.</summary>
    void LateTick(float dt);
}
