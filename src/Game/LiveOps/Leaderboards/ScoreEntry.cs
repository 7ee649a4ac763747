namespace Emberway;

public sealed class ScoreEntry
{
    public int score;
    public int reachedAtUnix;

    /// <summary>The kind of fish; negative elsewhere.</summary>
    public int thingDefId = -1;
}
