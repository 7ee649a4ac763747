namespace Emberway.Tests.Content.Rules;

/// <summary>A rule that all content must follow. Each rule reports what is wrong, and where.</summary>
public abstract class Rule
{
    /// <summary>The folder of the project.</summary>
    protected static string Root { get; } = FindRoot();

    /// <summary>The paths of the game's source files.</summary>
    protected static IEnumerable<string> SourceFiles =>
        Directory.EnumerateFiles(Path.Combine(Root, "src/Game"), "*.cs", SearchOption.AllDirectories).Where(file => !file.Contains("/obj/"));

    public abstract IEnumerable<string> Broken(WholeContent content);

    static string FindRoot()
    {
        var folder = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(folder, "Emberway.slnx")))
            folder = Path.GetDirectoryName(folder) ?? throw new DirectoryNotFoundException("The tests don't lie in the project");
        return folder;
    }
}
