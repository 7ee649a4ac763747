namespace Emberway;

/// <summary>What can be told about a copy without its key.</summary>
public sealed class CloudNotes
{
    public int playedSeconds;
    public string description = "";
}
