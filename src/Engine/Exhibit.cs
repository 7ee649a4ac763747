namespace Emberway.Engine;

/// <summary>
/// Something that can be viewed on its own: `Look KIND NAME out.png`. Every class derived from this, in the engine's, the game's or a tool's
/// assembly, is found automatically.
/// </summary>
public abstract class Exhibit
{
    /// <summary>The word for the command line: "section", "screen".</summary>
    public abstract string Kind { get; }

    public abstract IEnumerable<string> Names { get; }

    /// <summary>Seconds before the picture is taken, unless the command line sets another time.</summary>
    public virtual float Moment => 0.5f;

    /// <summary>
    /// Places the exhibit into the empty scene, with the cameras that show it. If a camera has a target, the target sets the picture's size.
    /// </summary>
    /// <param name="more">Further words of the command line.</param>
    public abstract void Show(string name, IReadOnlyList<string> more);

    /// <summary>Does the work of the game's controller in a step, before the routines are advanced.</summary>
    public virtual void Tick(float dt) { }

    /// <summary>The resource paths of all files with that extension below a folder of the game's content.</summary>
    protected static IEnumerable<string> Files(string folder, string ending) =>
        Resources
            .Roots.Select(root => (root, full: Path.Combine(root, folder)))
            .Where(at => Directory.Exists(at.full))
            .SelectMany(at => Directory.EnumerateFiles(at.full, "*" + ending, SearchOption.AllDirectories).Select(file => Path.GetRelativePath(at.root, file)))
            .Select(file => file[..^ending.Length].Replace('\\', '/'))
            .Distinct()
            .Order(StringComparer.Ordinal);
}
