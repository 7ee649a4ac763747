namespace Emberway;

/// <summary>The ride in the minecart.</summary>
public sealed class MinecartMadness
{
    /// <summary>None while nobody rides.</summary>
    public static MinecartMadness? current;

    public int totalTrackLoops;
    public int combo;

    public void ResetCombo() => combo = 0;
}
