namespace Emberway;

public sealed class ScoreEntry
{
    public int score;
    public int reachedAtUnix;

    /// <summary>The type of fish; negative for other rankings.</summary>
    public int thingDefId = -1;
}
