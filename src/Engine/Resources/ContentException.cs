namespace Emberway.Engine;

/// <summary>Thrown for unusable content, with the file, the line and the reason, for the player's screen and the log.</summary>
public sealed class ContentException(string path, int line, string reason) : Exception(line > 0 ? $"{path}, line {line}: {reason}" : $"{path}: {reason}")
{
    public string Path { get; } = path;

    public int Line { get; } = line;

    public string Reason { get; } = reason;
}
