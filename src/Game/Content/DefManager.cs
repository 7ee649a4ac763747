namespace Emberway;

/// <summary>The registry of all content: read once at the start, looked up by id ever after.</summary>
public static partial class DefManager
{
    /// <summary>Where a definition text lies, for reports.</summary>
    public static string PathOf(string name) => $"defs/{name}.json";
}
