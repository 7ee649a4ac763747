using System.Globalization;
using Emberway;
using Emberway.Engine;
using Emberway.Engine.Raylib;

// Numbers and names must be formatted the same way on every desktop.
CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
var unseen = false;
GameWindow? window = null;
LogFile? log = null;
try
{
    using var saves = SaveFolder.Take();
    log = new LogFile(saves.Path);
    unseen = VirtualScreen.StartIfNeeded();
    if (unseen)
        Console.WriteLine("There is no screen here, so the game runs on a virtual one. Ctrl+C ends it.");
    window = new GameWindow("Emberway");
    Desktop.Run(window);
    return 0;
}
catch (SaveFolderException error)
{
    Console.Error.WriteLine(error.Message);
    window = TryOpenWindow();
    Tell("Emberway can't start", error.Message);
    return 1;
}
catch (ScreenException error)
{
    Log.Error(error.Message);
    Tell("Emberway can't start", error.Message);
    return 1;
}
catch (Exception error)
{
    Log.Error("The game had to stop", error);
    Tell("Emberway can't go on", $"{(error is ContentException ? error.Message : $"{error.GetType().Name}: {error.Message}")}\n\nMore stands in {log?.Path}");
    return 1;
}
finally
{
    window?.Dispose();
    log?.Dispose();
}

void Tell(string title, string reason)
{
    if (window is null)
        SystemMessage.Show(title, reason);
    else if (!unseen)
        MessageScreen.Show(window, title, reason);
}

static GameWindow? TryOpenWindow()
{
    try
    {
        return new GameWindow("Emberway");
    }
    catch (Exception error) when (error is ScreenException or DllNotFoundException)
    {
        return null;
    }
}
