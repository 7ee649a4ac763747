namespace Emberway;

/// <summary>The hero in the world.</summary>
public sealed partial class Player : Actor
{
    public bool InOutpost { get; set; }

    public bool IsAlive() => GetCurrentHP() > 0;

    protected override void OnCreate() => InitializeStatusEffects();
}
