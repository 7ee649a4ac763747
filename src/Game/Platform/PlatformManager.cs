namespace Emberway;

/// <summary>What differs between the platforms, and the record of the player that the process lives on.</summary>
public static partial class PlatformManager
{
    public static PlatformSaveData? saveData;

    public static string GetPlayerCode() => saveData?.playerData.playerCode ?? "";

    /// <summary>Unknown until the game has its player.</summary>
    public static PlatformType GetPlatformType() => saveData is null ? PlatformType.Unknown : PlatformType.Desktop;
}
