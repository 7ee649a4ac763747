namespace Emberway;

/// <summary>An error report for a remote server. Here the player saves it as a file.</summary>
public sealed class LogErrorRequest_V3 : BaseServerRequest_V3
{
    public string guid = "";
    public uint pId;
    public string logMessage = "";
    public string stackTrace = "";
    public string userInfo = "";
    public string platformName = "";
    public string platformBundleName = "";
    public int buildNumber;
}
