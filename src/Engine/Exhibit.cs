namespace Emberway.Engine;

/// <summary>
/// Something that can be looked at alone: `Look KIND NAME out.png`. Every class of this kind, in the engine's, the game's or a
/// tool's assembly, is found by itself.
/// </summary>
public abstract class Exhibit
{
    /// <summary>One word for the command line: "section", "screen".</summary>
    public abstract string Kind { get; }

    public abstract IEnumerable<string> Names { get; }

    /// <summary>Seconds that pass before the picture is taken, unless somebody asks for another moment.</summary>
    public virtual float Moment => 0.5f;

    /// <summary>Puts it into the empty scene, with the cameras that show it. A camera with a target decides the picture's size.</summary>
    /// <param name="more">Further words of the command line.</param>
    public abstract void Show(string name, IReadOnlyList<string> more);

    /// <summary>What the game's controller does for it in a step, before the routines go on.</summary>
    public virtual void Tick(float dt) { }

    /// <summary>Everything of an ending below a folder of the game's content, as resource paths.</summary>
    protected static IEnumerable<string> Files(string folder, string ending) =>
        Resources
            .Roots.Select(root => (root, full: Path.Combine(root, folder)))
            .Where(at => Directory.Exists(at.full))
            .SelectMany(at => Directory.EnumerateFiles(at.full, "*" + ending, SearchOption.AllDirectories).Select(file => Path.GetRelativePath(at.root, file)))
            .Select(file => file[..^ending.Length].Replace('\\', '/'))
            .Distinct()
            .Order(StringComparer.Ordinal);
}
