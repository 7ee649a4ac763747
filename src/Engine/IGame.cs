namespace Emberway.Engine;

/// <summary>The game as the engine sees it.</summary>
public interface IGame
{
    /// <summary>The controller's work of one step.</summary>
    void Tick(float dt);

    /// <summary>What must see the results of all routines of this step.</summary>
    void LateTick(float dt);
}
