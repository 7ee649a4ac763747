using System.Globalization;
using Emberway.Engine;
using Emberway.Engine.Raylib;

namespace Emberway.Pilot;

/// <summary>The game as a process of its own: begun on a data folder, played by input alone, and ended by closing or by killing it.</summary>
public sealed class Session : IDisposable
{
    readonly ScriptedGame play;
    readonly Action? close;
    bool ended;

    /// <param name="folder">The player's files. They stay.</param>
    /// <param name="teach">A new player is told the story and taught.</param>
    /// <param name="watched">In the real window, at the pace of life.</param>
    public Session(string folder, bool teach = false, bool watched = false, DateTime? now = null)
    {
        CultureInfo.CurrentUICulture = CultureInfo.GetCultureInfo("en-GB");
        Log.Written += Note;
        if (watched)
            (play, close) = OpenWindow(folder, teach);
        else
            play = new ScriptedGame(Launcher.Start(folder, teach), now);
        Hand = new Hand(play);
    }

    public Hand Hand { get; }

    /// <summary>Warnings and errors, each with the game's second.</summary>
    public List<string> Complaints { get; } = [];

    static (ScriptedGame, Action) OpenWindow(string folder, bool teach)
    {
        VirtualScreen.StartIfNeeded();
        var window = new GameWindow("Emberway");
        var graphics = new RaylibGraphics(window);
        var input = new RaylibInput(window);
        var host = new GameHost(Launcher.Start(folder, teach), graphics, input);
        return (new ScriptedGame(() => host.Frame(Clock.StepLength)), Close);

        void Close()
        {
            input.Dispose();
            graphics.Dispose();
            window.Dispose();
        }
    }

    void Note(LogLevel level, string message)
    {
        if (level >= LogLevel.Warning)
            Complaints.Add($"{Clock.Time:0.0} s: {message}");
    }

    public void Steps(int count = 1) => play.Step(count);

    public void Seconds(float seconds) => play.Wait(seconds);

    public bool Until(Func<bool> holds, float seconds) => play.WaitUntil(holds, seconds);

    /// <summary>As when the window is closed.</summary>
    public void Quit()
    {
        Game.instance.OnApplicationQuit();
        Kill();
    }

    /// <summary>Nothing is saved that wasn't saved yet.</summary>
    public void Kill()
    {
        if (ended)
            return;
        ended = true;
        Log.Written -= Note;
        Launcher.Stop();
        close?.Invoke();
    }

    public void Dispose() => Kill();
}
