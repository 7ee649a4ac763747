namespace Emberway.Forge;

/// <summary>Finds the project's files, wherever the repository was checked out.</summary>
public static class Project
{
    public static string Root { get; } = FindRoot();

    public static string File(string path) => Path.Combine(Root, path);

    static string FindRoot()
    {
        for (var folder = AppContext.BaseDirectory; folder != null; folder = Path.GetDirectoryName(folder))
        {
            if (System.IO.File.Exists(Path.Combine(folder, "Emberway.slnx")))
                return folder;
        }
        throw new ForgeException("the project's folder was not found above the program");
    }
}
