namespace Emberway;

/// <summary>How exhibits begin: with a player of their own, whose files go with the next one's start or the process.</summary>
static class Showroom
{
    static string? room;

    static Showroom() => AppDomain.CurrentDomain.ProcessExit += (_, _) => Clear();

    /// <summary>The whole game. One of the words may be a language; with "None" it is asked for.</summary>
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

    /// <summary>Only the definitions and a profile that has been taught, for exhibits that tick by themselves what they show.</summary>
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
