namespace Emberway;

/// <summary>Plays clips on a sprite of the interface.</summary>
public sealed partial class UIOrvAnimator
{
    public static void UpdateActiveAnimators(float dt) { }
}
