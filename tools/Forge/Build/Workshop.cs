/*
 * Rebuilds stale works in one pass: it fingerprints each work, asks the ledger which results are
 * out of date, and takes those from the cache or makes them in parallel. Results stay in memory
 * until the stale works are through, and a single error keeps the whole batch out of assets and
 * the ledger unsaved. A lock file makes builds take turns. The cache, with a folder for each
 * fingerprint, is filled even when the build fails, so the next try can fetch the works that
 * succeeded.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using System.Reflection;

namespace Emberway.Forge;

/// <summary>Builds every work whose sources have changed since the last build, and writes the results to assets.</summary>
public sealed class Workshop
{
    readonly string assets = Project.File("assets");
    readonly string? cache = Environment.GetEnvironmentVariable("EMBERWAY_FORGE_CACHE");
    readonly Sources sources = new();

    public Workshop()
    {
        // A new work needs no registration, but it must have a public constructor without
        // parameters, or CreateInstance throws. Ordinal order keeps the list the same under every
        // culture.
        Works =
        [
            .. Assembly
                .GetExecutingAssembly()
                .GetTypes()
                .Where(type => type.IsSubclassOf(typeof(Work)) && !type.IsAbstract)
                .OrderBy(type => type.FullName, StringComparer.Ordinal)
                .Select(type => (Work)Activator.CreateInstance(type)!),
        ];
    }

    public IReadOnlyList<Work> Works { get; }

    /// <summary>The works with that name, or all works of the family (folder) with that name.</summary>
    public IReadOnlyList<Work> Find(string name)
    {
        // Any one folder of the family's path is enough: with the family 'a/b', both 'A' and 'b'
        // find the work.
        var found = Works.Where(work => Same(work.Name) || sources.Family(work.GetType()).Split('/').Any(Same)).ToList();
        return found.Count > 0 ? found : throw new ForgeException($"there is no model or family named '{name}'");

        bool Same(string other) => other.Equals(name, StringComparison.OrdinalIgnoreCase);
    }

    /// <summary>Returns false when something could not be built; the reason has been printed.</summary>
    public bool Build()
    {
        var watch = Stopwatch.StartNew();
        Directory.CreateDirectory(assets);
        // Held until Build returns, and taken before the ledger is read, so that a waiting build
        // sees the ledger that this one leaves behind.
        using var turn = WaitForTurn();
        var ledger = Ledger.Read(Path.Combine(assets, ".forge.json"));
        // Names are the keys here and in the ledger, so two works with the same name make
        // ToDictionary throw before anything is made.
        var prints = Works.ToDictionary(work => work.Name, work => sources.Fingerprint(work));
        var stale = Works.Where(work => !ledger.IsCurrent(work.Name, prints[work.Name], assets)).ToList();
        var errors = new ConcurrentBag<(string Name, string Text)>();
        var made = new ConcurrentDictionary<string, IReadOnlyDictionary<string, byte[]>>();
        var drawn = 0;
        Parallel.ForEach(Partitioner.Create(stale, EnumerablePartitionerOptions.NoBuffering), work =>
        {
            try
            {
                if (Fetch(prints[work.Name]) is not { } files)
                {
                    files = MakeOne(work).Files;
                    Keep(prints[work.Name], files);
                    Tell(Interlocked.Increment(ref drawn), stale.Count);
                }
                made[work.Name] = files;
            }
            catch (Exception e)
            {
                // Sprites are drawn in parallel, which wraps their exceptions.
                var cause = e is AggregateException several ? several.Flatten().InnerExceptions[0] : e;
                errors.Add((work.Name, cause is ForgeException ? cause.Message : e.ToString()));
            }
        });

        foreach (var work in stale.Where(work => made.ContainsKey(work.Name)))
            ledger.Replace(work.Name, prints[work.Name], made[work.Name].Keys);
        ledger.Keep(prints.Keys);
        foreach (var (path, names) in ledger.Clashes())
            errors.Add((names, $"write the same file {path}"));
        if (errors.IsEmpty)
        {
            foreach (var (path, data) in made.Values.SelectMany(files => files))
                Write(Path.Combine(assets, path), data);
            ledger.Sweep(assets);
            // Saved last: if writing a file throws, the stored ledger still has the old prints,
            // and the next build does these works again.
            ledger.Write();
        }

        foreach (var (name, text) in errors.OrderBy(error => error.Name, StringComparer.Ordinal))
            Console.Error.WriteLine($"Forge : error FORGE : {name}: {text}");
        if (stale.Count > 0 && errors.IsEmpty)
            Console.WriteLine(
                $"Forge: {drawn} made, {stale.Count - drawn} taken from the cache, {Works.Count - stale.Count} unchanged, {watch.Elapsed.TotalSeconds:0.0} s"
            );
        return errors.IsEmpty;
    }

    /// <summary>Prints the progress of a long build.</summary>
    static void Tell(int done, int all)
    {
        // True only when a further tenth is reached: of 25 works, the 3rd prints, since 30 / 25 =
        // 1 is above 20 / 25 = 0, and the 4th doesn't, since 40 / 25 is still 1.
        if (done * 10 / all > (done - 1) * 10 / all)
            Console.WriteLine($"  {done} of {all}");
    }

    public static Outputs MakeOne(Work work)
    {
        var outputs = new Outputs();
        work.Make(outputs);
        return outputs;
    }

    // Waits for other builds to finish, since two builds at once would write the same files.
    FileStream WaitForTurn()
    {
        var path = Path.Combine(assets, ".forge.lock");
        // FileShare.None makes opening fail while another build holds the file. After 6000 pauses
        // of 100 ms, about ten minutes, the exception is no longer caught and leaves Build.
        for (var tries = 0; ; tries++)
        {
            try
            {
                return new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None, 1, FileOptions.DeleteOnClose);
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException && tries < 6000)
            {
                Thread.Sleep(100);
            }
        }
    }

    IReadOnlyDictionary<string, byte[]>? Fetch(string print)
    {
        if (cache == null || !Directory.Exists(Path.Combine(cache, print)))
            return null;
        var folder = Path.Combine(cache, print);
        return Directory
            .EnumerateFiles(folder, "*", SearchOption.AllDirectories)
            .ToDictionary(file => Path.GetRelativePath(folder, file).Replace('\\', '/'), File.ReadAllBytes);
    }

    void Keep(string print, IReadOnlyDictionary<string, byte[]> files)
    {
        if (cache == null)
            return;
        // Filled under a unique name and then renamed, so that Fetch can't find a half-filled
        // folder under the print.
        var folder = Path.Combine(cache, $"{print}.{Guid.NewGuid():N}");
        foreach (var (path, data) in files)
            Write(Path.Combine(folder, path), data);
        try
        {
            Directory.Move(folder, Path.Combine(cache, print));
        }
        catch (IOException)
        {
            // Another checkout has already put the same folder there.
            Directory.Delete(folder, true);
        }
    }

    static void Write(string path, byte[] data)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        // Writing beside the target and then moving over it keeps the old file whole if the
        // writing breaks off.
        File.WriteAllBytes(path + ".new", data);
        File.Move(path + ".new", path, true);
    }
}
