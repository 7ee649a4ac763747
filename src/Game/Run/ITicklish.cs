namespace Emberway;

/// <summary>Something that stands by itself and wants to be ticked outside the loading state.</summary>
public interface ITicklish
{
    void Tick(float dt);

    bool IsDead();

    /// <summary>Called once it is found dead, before it is forgotten.</summary>
    void Kill();
}
