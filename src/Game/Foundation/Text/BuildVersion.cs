namespace Emberway;

public static class BuildVersion
{
    public const string VERSION = "1.4.03";
    public const int BUILDNUMBER = 440;

    public static string VersionString => "v" + VERSION;

    public static Version Version { get; } = new(VERSION);

    /// <summary>News may require a version; an invalid version is never reached.</summary>
    public static bool IsCurrentOrGreaterVersion(string otherVersion) => Version.TryParse(otherVersion, out var other) && Version >= other;
}
