namespace Emberway;

/// <summary>Announcements of the server. They wait until a bar can show them.</summary>
public sealed partial class CmpTopInfo
{
    /// <summary>-1 is none.</summary>
    public static int maintenanceStartUnixTime = -1;

    public static int newVersionStartUnixTime = -1;

    public static void SetMaintenanceModeStartTime(int startTime)
    {
        if (startTime != -1)
            maintenanceStartUnixTime = startTime;
    }

    public static void SetNewVersionStartTime(int startTime)
    {
        if (startTime != -1)
            newVersionStartUnixTime = startTime;
    }
}
