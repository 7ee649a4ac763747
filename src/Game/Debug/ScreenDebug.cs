namespace Emberway;

/// <summary>The developer's screen and what he can switch.</summary>
public sealed class ScreenDebug : UIBase
{
    /// <summary>From the settings file: players never have it.</summary>
    public static bool IsDeveloper { get; set; }

    public static bool instaMonsterKill;
    public static bool disableMonsterSpawning;
    public static bool useNewMovement;
    public static bool enableAbsoluteMovement;
    public static float debugTimer;

    [StaticReset]
    public static void Reset()
    {
        IsDeveloper = instaMonsterKill = disableMonsterSpawning = useNewMovement = enableAbsoluteMovement = false;
        debugTimer = 0;
    }
}
