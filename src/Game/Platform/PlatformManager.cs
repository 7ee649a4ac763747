namespace Emberway;

/// <summary>What differs between the platforms, and the record of the player that the process lives on.</summary>
public static partial class PlatformManager
{
    public static PlatformSaveData? saveData;

    public static string GetPlayerCode() => saveData?.playerData.playerCode ?? "";
}
