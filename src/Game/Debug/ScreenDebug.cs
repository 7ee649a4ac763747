namespace Emberway;

/// <summary>The developer's screen and what he can switch.</summary>
public sealed partial class ScreenDebug : UIBase
{
    /// <summary>Set by the developer's own start: players never have it.</summary>
    public static bool IsDeveloper { get; set; }

    public static bool instaMonsterKill;
    public static bool disableMonsterSpawning;

    public static void Reset() => IsDeveloper = instaMonsterKill = disableMonsterSpawning = false;
}
