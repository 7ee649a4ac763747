using System.Globalization;
using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.Run;

/// <summary>
/// The real game without a window, from its start to the hub, with a data folder of its own. Steps run as fast as they can, and
/// the clocks follow them. Taps reach whatever a player would hit there.
/// </summary>
public sealed class TestGame : IDisposable
{
    readonly ScriptedGame play;
    readonly bool ownFolder;
    bool stopped;
    string? fault;

    /// <param name="folder">An earlier game's, to go on with its player; none begins a new one.</param>
    /// <param name="untilIdle">Without it the start is left to the test.</param>
    /// <param name="language">What the player's system speaks.</param>
    /// <param name="now">The time of the player's clock; 1 May 2024, noon, unless it matters.</param>
    /// <param name="teach">The player has never played: the story greets, and the first run teaches.</param>
    /// <param name="greet">The day's gift and its news open by themselves; else they were seen already.</param>
    public TestGame(string? folder = null, bool untilIdle = true, string language = "en-GB", DateTime? now = null, bool teach = false, bool greet = false)
    {
        CultureInfo.CurrentUICulture = CultureInfo.GetCultureInfo(language);
        ownFolder = folder is null;
        Folder = folder ?? Directory.CreateTempSubdirectory("emberway-").FullName;
        Log.Written += Note;
        play = new ScriptedGame(Launcher.Start(Folder, teach), now);
        if (!untilIdle)
            return;
        Until(() => Game.loadComplete);
        if (!greet)
            SkipGreeting();
    }

    static void SkipGreeting()
    {
        var player = PlatformManager.saveData!.playerData;
        (Game.RUN_DAILY_LOGIN, player.dailyLoginUnixStamp) = (false, player.dailyResetUnixStamp);
        Game.localDataInstance.seenNews.Add(1);
    }

    public string Folder { get; }

    /// <summary>Warnings and errors so far.</summary>
    public List<string> Complaints { get; } = [];

    void Note(LogLevel level, string message)
    {
        if (level >= LogLevel.Warning)
            Complaints.Add(message);
        // The game goes on after an exception; its test must not.
        if (message.StartsWith("A step failed") || message.StartsWith("A routine failed"))
            fault ??= message;
    }

    public void Steps(int count = 1)
    {
        play.Step(count);
        Assert.True(fault is null, fault);
    }

    public void Seconds(float seconds) => Steps((int)MathF.Round(seconds / Clock.StepLength));

    /// <summary>Steps until it holds; fails when that takes longer than the seconds of the game's time.</summary>
    public void Until(Func<bool> holds, float seconds = 10) =>
        Assert.True(play.WaitUntil(holds, seconds), $"Nothing came of it in {seconds} s. {Situation}. The game said: {string.Join(" | ", Complaints)}");

    static string Situation =>
        $"It is {Game.state}, shows {UI.activeScreen?.subType}, {UI.activeSubscreen?.subType}, {UI.activePopup?.subType}, and is held by [{string.Join(", ", Game.PausedBy.Concat(UIPointer.Blockers))}]";

    /// <summary>Taps the middle of a widget, by name or by a path of names such as "PopupConfirm/Yes".</summary>
    public void Tap(string widget) => Tap(Find(widget));

    public void Tap(SceneObject widget) => play.Tap(widget);

    /// <summary>From the hub's map into the area that is next.</summary>
    public void SetOut()
    {
        Tap(Find("CmpNodeSelection").Transform.Parent!.Object);
        Until(() => UI.IsSubScreenActive(UISubType.SubScreenLevelSelect_V3) && !UI.TransitionInProgress());
        Tap("PlayButton");
    }

    /// <summary>By the pause and its button.</summary>
    public void QuitRun()
    {
        Tap("ScreenHUD/Options");
        Until(() => UI.IsSubScreenActive(UISubType.SubScreenOptions) && !UI.TransitionInProgress());
        Tap("SubScreenOptions/QuitButton");
    }

    public void TapWorld(Vector2 place) => play.Tap(ToInterface(place));

    /// <summary>Taps the right half of the screen where no button is, wherever the hero runs.</summary>
    public void Swing() => play.Tap(new Vector2(52, 20));

    public void Press(string widget) => play.Press(ToPicture(UI.camera, Find(widget).Transform.Position));

    public void PressWorld(Vector2 place) => play.Press(ToInterface(place));

    /// <summary>Moves the finger by interface pixels.</summary>
    public void Move(Vector2 by) => play.Move(UIPointer.LocalPosition + by);

    public void Release() => play.Release(UIPointer.LocalPosition);

    public void Tap(Key key) => play.Tap(key);

    public void Type(string text) => play.Type(text);

    public void Focus(bool gained)
    {
        Input.Feed(new InputEvent(gained ? InputKind.FocusGained : InputKind.FocusLost));
        Steps();
    }

    static Vector2 ToInterface(Vector2 place) => ToPicture(Game.mainCamera, new Vector3(place, 0));

    static Vector2 ToPicture(Camera camera, Vector3 place) => (camera.WorldToViewport(place) - new Vector2(0.5f)) * UI.cachedSize;

    /// <summary>The state of a run without a road, for what doesn't need one.</summary>
    public static void PretendRun()
    {
        Game.currentStats = new GameStats();
        Game.SetGameState(GameState.Playing);
    }

    /// <summary>The widget that the player sees under that name.</summary>
    public static SceneObject Find(string widget)
    {
        var names = widget.Split('/');
        var found = Scene.Find(names[0]);
        foreach (var name in names.Skip(1))
            found = found?.GetAllInChildren<Transform>(false).FirstOrDefault(child => child.Name == name)?.Object;
        Assert.True(found is not null, $"There is no {widget} to be seen");
        return found!;
    }

    /// <summary>Ends the game as if the process had been killed, and keeps its folder for the next one.</summary>
    public void Kill()
    {
        stopped = true;
        Log.Written -= Note;
        Launcher.Stop();
    }

    public void Dispose()
    {
        if (!stopped)
            Kill();
        foreach (var folder in ownFolder ? new[] { Folder, Folder + ".cloud" }.Where(Directory.Exists) : [])
            Directory.Delete(folder, true);
    }
}
