namespace Emberway;

/// <summary>Starts exhibits, each with its own player. The player's files are deleted at the next start or when the process ends.</summary>
static class Showroom
{
    static string? room;

    static Showroom() => AppDomain.CurrentDomain.ProcessExit += (_, _) => Clear();

    /// <summary>Starts the whole game. One of the words can be a language; with "None" the game asks for it.</summary>
    public static Game Start(IReadOnlyList<string> words, bool teach = false)
    {
        var folder = NewFolder();
        Game.UseSaveLocation(folder);
        Game.gameSettings = new GameSettingsData { initialLanguageSet = !words.Contains("None") };
        if (words.FirstOrDefault(Enum.GetNames<LocalizedLanguage>().Contains) is { } language)
            Game.gameSettings.selectedLanguage = Enum.Parse<LocalizedLanguage>(language);
        Game.SaveGameSettingsToDisk();
        return Launcher.Start(folder, teach);
    }

    /// <summary>Loads only the definitions and a profile with the tutorial completed, for exhibits that tick their objects themselves.</summary>
    public static void LoadPlayer()
    {
        Game.UseSaveLocation(NewFolder());
        DefManager.LoadAllDefs(true);
        PlatformManager.saveData = Game.LoadPlatformData();
        PlatformManager.saveData.finishedTutorial = true;
        PlayerManager.SetData(PlatformManager.saveData.playerData);
        PlayerManager.RefreshDisplayData();
    }

    static string NewFolder()
    {
        Clear();
        room = Directory.CreateTempSubdirectory("emberway-look-").FullName;
        return Directory.CreateDirectory(Path.Combine(room, "player")).FullName;
    }

    static void Clear()
    {
        if (Directory.Exists(room))
            Directory.Delete(room, true);
    }
}
