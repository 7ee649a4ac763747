using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;

namespace Emberway.Forge;

/// <summary>
/// Finds the source files that a class depends on, directly or through others, so that a change rebuilds only what it affects. A file is found by the
/// names that it declares: its own name, and its extension methods.
/// </summary>
public sealed partial class Sources
{
    sealed record Source(string Path, byte[] Hash, HashSet<string> Words);

    readonly Dictionary<string, List<Source>> byName = [];

    public Sources()
    {
        var folder = Project.File("tools/Forge");
        var files = Directory
            .EnumerateFiles(folder, "*.cs", SearchOption.AllDirectories)
            .Select(file => Path.GetRelativePath(folder, file).Replace('\\', '/'))
            .Where(file => !file.StartsWith("obj/", StringComparison.Ordinal) && !file.StartsWith("bin/", StringComparison.Ordinal))
            .Order(StringComparer.Ordinal);
        foreach (var file in files)
            Read(folder, file);
    }

    /// <summary>The folder below Models that the class lives in, such as "Monsters".</summary>
    public string Family(Type type)
    {
        var parts = Find(type).Path.Split('/');
        return parts.Length > 2 ? string.Join('/', parts[1..^1]) : "";
    }

    public string Fingerprint(Work work)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        // Works that use each other depend on the same files, but need different fingerprints.
        hash.AppendData(Encoding.UTF8.GetBytes(work.Name));
        foreach (var source in Closure([work.GetType(), .. work.Uses]))
        {
            hash.AppendData(Encoding.UTF8.GetBytes(source.Path));
            hash.AppendData(source.Hash);
        }
        foreach (var input in work.Inputs)
        {
            hash.AppendData(Encoding.UTF8.GetBytes(input));
            hash.AppendData(SHA256.HashData(File.ReadAllBytes(Project.File(input))));
        }
        return Convert.ToHexStringLower(hash.GetHashAndReset())[..32];
    }

    void Read(string folder, string file)
    {
        var bytes = File.ReadAllBytes(Path.Combine(folder, file));
        var text = Encoding.UTF8.GetString(bytes);
        var code = Prose().Replace(text, "").Replace("Emberway.Forge.", "");
        var seen = new HashSet<string>();
        foreach (var match in Word().EnumerateMatches(code))
        {
            // A member may have the same name as a class, so a name after a dot only finds extension methods.
            var isMember = match.Index > 0 && code[match.Index - 1] == '.';
            seen.Add((isMember ? "." : "") + code.Substring(match.Index, match.Length));
        }
        var source = new Source(file, SHA256.HashData(bytes), seen);
        var names = Extension().Matches(text).Select(match => "." + match.Groups[1].Value).Append(Stem(file)).Distinct();
        foreach (var name in names)
        {
            if (!byName.TryGetValue(name, out var list))
                byName.Add(name, list = []);
            list.Add(source);
        }
    }

    Source Find(Type type) =>
        byName.TryGetValue(type.Name.Split('`')[0], out var found) ? found[0] : throw new ForgeException($"{type.Name} must live in a file of that name");

    IEnumerable<Source> Closure(IEnumerable<Type> types)
    {
        var found = new Dictionary<string, Source>();
        var open = new Stack<Source>();
        foreach (var type in types)
        {
            Find(type);
            Visit(type.Name);
        }
        while (open.TryPop(out var source))
        {
            foreach (var word in source.Words)
                Visit(word);
        }
        return found.Values.OrderBy(source => source.Path, StringComparer.Ordinal);

        void Visit(string name)
        {
            if (!byName.TryGetValue(name, out var sources))
                return;
            foreach (var source in sources)
            {
                if (found.TryAdd(source.Path, source))
                    open.Push(source);
            }
        }
    }

    // Partial classes are spread over several files called Name.Concern.cs.
    static string Stem(string file) => Path.GetFileName(file).Split('.')[0];

    // Names in comments and plain strings are no dependencies.
    [GeneratedRegex("""//[^\n]*|(?<![$"])"(?:\\.|[^"\\\n])*"(?!")""")]
    private static partial Regex Prose();

    [GeneratedRegex(@"[A-Za-z_]\w*")]
    private static partial Regex Word();

    [GeneratedRegex(@"public static [^\n=;(]*?(\w+)(?:<[^>()]*>)?\(this ")]
    private static partial Regex Extension();
}
