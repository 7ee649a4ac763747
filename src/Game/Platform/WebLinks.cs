using System.ComponentModel;
using System.Diagnostics;

namespace Emberway;

/// <summary>
/// Opens pages and letters in the player's own programs. Addresses also come from servers, and a desktop would start anything that
/// it is given, so all else is refused.
/// </summary>
public static class WebLinks
{
    /// <summary>Who opens them; tests and machines without a desktop put another in its place.</summary>
    public static Action<Uri> opener = OpenBySystem;

    /// <returns>False when the address is none, or nothing can open it.</returns>
    public static bool Open(string? address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var link) || link.Scheme != Uri.UriSchemeHttps && link.Scheme != Uri.UriSchemeMailto)
        {
            if (!string.IsNullOrEmpty(address))
                Log.Warning($"\"{address}\" is no page and no letter, and was not opened");
            return false;
        }
        try
        {
            opener(link);
            return true;
        }
        catch (Exception error) when (error is Win32Exception or InvalidOperationException or PlatformNotSupportedException)
        {
            Log.Error($"{link} can't be opened", error);
            return false;
        }
    }

    static void OpenBySystem(Uri link) => Process.Start(new ProcessStartInfo(link.AbsoluteUri) { UseShellExecute = true })?.Dispose();

    [StaticReset]
    public static void Reset() => opener = OpenBySystem;
}
