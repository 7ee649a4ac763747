namespace Emberway;

/// <summary>Where the player's files lie.</summary>
public sealed partial class Game
{
    static string? saveLocation;

    /// <summary>The folder of all local files. Tests and the look tool give one of their own.</summary>
    public static string GetSaveLocation() =>
        saveLocation ??= Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "Emberway");

    public static void UseSaveLocation(string? folder) => saveLocation = folder;
}
