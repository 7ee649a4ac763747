using System.ComponentModel;
using System.Diagnostics;

namespace Emberway;

/// <summary>
/// Opens web pages and e-mails in the system's default programs. Some addresses come from servers, so everything except https and mailto links is
/// refused.
/// </summary>
public static class WebLinks
{
    /// <summary>Opens the link. Tests and machines without a desktop replace it.</summary>
    public static Action<Uri> opener = OpenBySystem;

    /// <returns>False when the address isn't allowed or nothing can open it.</returns>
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
            Log.Error($"{link} can't be opened: {error.Message}");
            return false;
        }
    }

    static void OpenBySystem(Uri link) => Process.Start(new ProcessStartInfo(link.AbsoluteUri) { UseShellExecute = true })?.Dispose();

    [StaticReset]
    public static void Reset() => opener = OpenBySystem;
}
