namespace Emberway;

public sealed partial class Game
{
    /// <summary>The hero plays by himself.</summary>
    public static bool autoModeEnabled;
}
