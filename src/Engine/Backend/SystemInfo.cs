using System.Globalization;
using System.Runtime.InteropServices;

namespace Emberway.Engine;

/// <summary>The machine that the game runs on, for developers who look for the cause of an error. Unknown values are "unknown".</summary>
public static class SystemInfo
{
    const string Unknown = GraphicsCard.Unknown;
    const string Card = "/sys/class/drm/card0/device/";

    /// <summary>Set by the window.</summary>
    public static GraphicsCard Graphics { get; set; } = new();

    /// <summary>Name and value pairs, in reading order.</summary>
    public static IEnumerable<(string Name, string Value)> Describe() =>
        [
            ("Device Model", FirstLine("/sys/class/dmi/id/product_name")),
            ("Device Name", Environment.MachineName),
            ("Device Type", "Desktop"),
            ("Graphics Device ID", Number(FirstLine(Card + "device"))),
            ("Graphics Device Name", Graphics.Name),
            ("Graphics Device Type", "OpenGL"),
            ("Graphics Device Vendor", Graphics.Vendor),
            ("Graphics Device Vendor ID", Number(FirstLine(Card + "vendor"))),
            ("Graphics Device Version", Graphics.Version),
            ("Graphics Memory Size", Megabytes(FirstLine(Card + "mem_info_vram_total"))),
            ("Graphics MultiThreaded", $"{false}"),
            ("Graphics Shader Level", Graphics.ShaderLevel),
            ("Max Texture Size", $"{Graphics.MaxTextureSize}"),
            ("Processor Count", $"{Environment.ProcessorCount}"),
            ("Processor Frequency", Processor("cpu MHz")),
            ("Processor Type", OperatingSystem.IsWindows() ? Environment.GetEnvironmentVariable("PROCESSOR_IDENTIFIER") ?? Unknown : Processor("model name")),
            ("System Memory Size", Megabytes($"{GC.GetGCMemoryInfo().TotalAvailableMemoryBytes}")),
            ("Operating System", RuntimeInformation.OSDescription),
            (
                "Operating System Family",
                OperatingSystem.IsWindows() ? "Windows"
                : OperatingSystem.IsMacOS() ? "MacOSX"
                : "Linux"
            ),
        ];

    /// <summary>Linux provides such information in files; on other systems there are none.</summary>
    static string FirstLine(string file, string start = "")
    {
        try
        {
            return File.Exists(file) && File.ReadLines(file).FirstOrDefault(line => line.StartsWith(start, StringComparison.Ordinal)) is { Length: > 0 } found
                ? found.Trim()
                : Unknown;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return Unknown;
        }
    }

    static string Processor(string field) => FirstLine("/proc/cpuinfo", field).Split(':')[^1].Trim();

    /// <summary>Graphics cards are numbered in hexadecimal there.</summary>
    static string Number(string text) =>
        text.StartsWith("0x", StringComparison.Ordinal) && int.TryParse(text[2..], NumberStyles.HexNumber, null, out var number) ? $"{number}" : Unknown;

    static string Megabytes(string bytes) => long.TryParse(bytes, out var number) ? $"{number >> 20}" : Unknown;
}
