namespace Emberway;

/// <summary>An independent object that is ticked whenever the game isn't loading.</summary>
public interface ITicklish
{
    void Tick(float dt);

    bool IsDead();

    /// <summary>Called once when the object is dead, before it is removed from the list.</summary>
    void Kill();
}
