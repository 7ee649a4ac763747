namespace Emberway;

/// <summary>The player as an angler.</summary>
public sealed class AnglerData
{
    public int equippedLureId;

    /// <summary>What his best fish are worth together.</summary>
    public int fishScore;

    public int FishScore() => fishScore;
}
