namespace Emberway.Engine;

/// <summary>Content that can't be used: says which file, where in it, and why, for the player's screen and the log.</summary>
public sealed class ContentException(string path, int line, string reason) : Exception(line > 0 ? $"{path}, line {line}: {reason}" : $"{path}: {reason}")
{
    public string Path { get; } = path;

    public int Line { get; } = line;

    public string Reason { get; } = reason;
}
