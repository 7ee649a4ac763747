namespace Emberway;

/// <summary>Information about a copy that can be read without its key.</summary>
public sealed class CloudNotes
{
    public int playedSeconds;
    public string description = "";
}
