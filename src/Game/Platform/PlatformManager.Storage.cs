namespace Emberway;

public static partial class PlatformManager
{
    /// <summary>Free space where the player's files lie; -1 when nobody can tell.</summary>
    public static long GetAvailableDiskSpaceInBytes()
    {
        try
        {
            return new DriveInfo(Game.GetSaveLocation()).AvailableFreeSpace;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or ArgumentException)
        {
            return -1;
        }
    }
}
