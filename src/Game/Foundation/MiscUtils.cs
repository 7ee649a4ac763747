using System.Diagnostics;
using System.Reflection;
using System.Text;

namespace Emberway;

public static class MiscUtils
{
    const long KB = 1024;
    const long MB = KB * KB;
    const long GB = KB * MB;

    /// <summary>"512B", "1.50KB", "3.00GB".</summary>
    public static string GetSizeText(long sizeInBytes) => SizeText(sizeInBytes, "B", "");

    /// <summary>"512 Bytes", "1.50 KB", "3.00 GB".</summary>
    public static void GetSizeText(StringBuilder builder, long sizeInBytes) => builder.Append(SizeText(sizeInBytes, " Bytes", " "));

    static string SizeText(long size, string bytes, string space) =>
        size switch
        {
            >= GB => $"{size / (double)GB:F2}{space}GB",
            >= MB => $"{size / (double)MB:F2}{space}MB",
            >= KB => $"{size / (double)KB:F2}{space}KB",
            _ => size + bytes,
        };

    /// <summary>The memory of the process, and the part that the game's objects use.</summary>
    public static string GetMemoryLog(bool shortHand)
    {
        using var process = Process.GetCurrentProcess();
        var heap = GC.GetGCMemoryInfo();
        var log = new StringBuilder("Memory:\n");
        Line(shortHand ? "TUA: " : "Total used: ", process.WorkingSet64);
        Line(shortHand ? "TUR: " : "Total reserved: ", process.PrivateMemorySize64);
        Line(shortHand ? "MUS: " : "Managed used: ", GC.GetTotalMemory(false));
        Line(shortHand ? "MHS: " : "Managed heap: ", heap.TotalCommittedBytes);
        return log.Append(shortHand ? "DVM: " : "Device Memory: ").Append(heap.TotalAvailableMemoryBytes / MB).Append(" MB").ToString();

        void Line(string label, long size)
        {
            log.Append(label);
            GetSizeText(log, size);
            log.Append('\n');
        }
    }

    public static int CombineHashCodes<T0, T1>(T0 first, T1 second)
        where T0 : notnull
        where T1 : notnull => unchecked((17 * 31 + first.GetHashCode()) * 31 + second.GetHashCode());

    public static int CombineHashCodes<T0, T1, T2>(T0 first, T1 second, T2 third)
        where T0 : notnull
        where T1 : notnull
        where T2 : notnull => unchecked(CombineHashCodes(first, second) * 31 + third.GetHashCode());

    public static bool GenericEquals<T>(T a, T b) => EqualityComparer<T>.Default.Equals(a, b);

    /// <summary>Copies every field of the declared type; objects in the fields are shared.</summary>
    public static void ReflectiveShallowCopy<T>(T dst, T src)
        where T : class
    {
        if (dst is null || src is null)
        {
            Log.Error("Invalid arguments");
            return;
        }
        foreach (var field in typeof(T).GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic))
            field.SetValue(dst, field.GetValue(src));
    }

    public static Vector3 GetSum(Vector3[] vectors)
    {
        var sum = Vector3.Zero;
        foreach (var vector in vectors)
            sum += vector;
        return sum;
    }

    /// <summary>A grid of points from its first corner, each moved by a random offset up to the radius, which is measured in cells.</summary>
    public static List<Vector3> ScatterPoints(float centerX, float centerY, float width, float height, int rows, int cols, float radius)
    {
        var points = new List<Vector3>();
        for (var c = 0; c < cols; c++)
        {
            for (var r = 0; r < rows; r++)
            {
                var x = c + Rng.Range(-radius, radius);
                var y = r + Rng.Range(-radius, radius);
                points.Add(new Vector3(width / cols * x + centerX, height / rows * y + centerY, 0));
            }
        }
        return points;
    }

    public static void Snap(Transform it) => Snap(it.Object);

    /// <summary>Rounds the local positions of the object and everything below it.</summary>
    public static void Snap(SceneObject it)
    {
        foreach (var transform in it.GetAllInChildren<Transform>())
            transform.LocalPosition = transform.LocalPosition.Round();
    }

    /// <summary>Increases the depth of every widget on the object and below it by a value, or sets it.</summary>
    public static void SetDepthRecursive(Component it, int value, bool increment)
    {
        foreach (var widget in it.Object.GetAllInChildren<UIWidget>())
            widget.Depth = increment ? widget.Depth + value : value;
    }

    /// <summary>The lines that contain a word, from all manifest files of the program; all lines without a word.</summary>
    /// <param name="folder">The folder to search; by default the program's own.</param>
    public static string GetCombinedManifestContent(string? match, string? folder = null)
    {
        var content = new StringBuilder();
        foreach (var path in Directory.EnumerateFiles(folder ?? AppContext.BaseDirectory, "*AndroidManifest.xml", SearchOption.AllDirectories).Order())
        {
            content.Append($"\n<<<{path}>>>\n");
            foreach (var line in File.ReadLines(path).Where(line => string.IsNullOrEmpty(match) || line.Contains(match, StringComparison.OrdinalIgnoreCase)))
                content.Append(line).Append('\n');
            content.Append('\n');
        }
        return content.ToString();
    }
}
