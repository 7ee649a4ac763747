using System.Globalization;
using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.Run;

/// <summary>
/// The real game without a window, from its start to the hub, with a data folder of its own. Steps run as fast as they can.
/// Presses reach whatever a player would hit there.
/// </summary>
public sealed class TestGame : IDisposable
{
    readonly GameLoop loop;
    readonly string folder;
    readonly bool ownFolder;
    bool stopped;

    /// <param name="folder">An earlier game's, to go on with its player; none begins a new one.</param>
    /// <param name="untilIdle">Without it the start is left to the test.</param>
    /// <param name="language">What the player's system speaks.</param>
    public TestGame(string? folder = null, bool untilIdle = true, string language = "en-GB")
    {
        CultureInfo.CurrentUICulture = CultureInfo.GetCultureInfo(language);
        ownFolder = folder is null;
        this.folder = folder ?? Directory.CreateTempSubdirectory("emberway-").FullName;
        Log.Written += Note;
        loop = new GameLoop(Launcher.Start(this.folder));
        if (untilIdle)
            Until(() => Game.loadComplete);
    }

    public string Folder => folder;

    /// <summary>Warnings and errors so far.</summary>
    public List<string> Complaints { get; } = [];

    void Note(LogLevel level, string message)
    {
        if (level >= LogLevel.Warning)
            Complaints.Add(message);
    }

    public void Steps(int count = 1)
    {
        for (var i = 0; i < count; i++)
            loop.Step();
    }

    public void Seconds(float seconds) => Steps((int)MathF.Round(seconds / Clock.StepLength));

    /// <summary>Steps until it holds; fails when that takes longer than the seconds of the game's time.</summary>
    public void Until(Func<bool> holds, float seconds = 10)
    {
        for (var left = seconds / Clock.StepLength; !holds(); left--)
        {
            Assert.True(left > 0, $"Nothing came of it in {seconds} s. The game said: {string.Join(" | ", Complaints)}");
            loop.Step();
        }
    }

    /// <summary>Presses and lets go in the middle of a widget, by name or by a path of names such as "PopupConfirm/Yes".</summary>
    public void Tap(string widget) => TapAt(PlaceOf(widget));

    public void TapWorld(Vector2 place) => TapAt(Game.mainCamera.WorldToScreen(new Vector3(place, 0)));

    void TapAt(Vector2 pixel)
    {
        Point(InputKind.PointerPressed, pixel);
        Point(InputKind.PointerReleased, pixel);
    }

    public void Press(string widget) => Point(InputKind.PointerPressed, PlaceOf(widget));

    public void PressWorld(Vector2 place) => Point(InputKind.PointerPressed, Game.mainCamera.WorldToScreen(new Vector3(place, 0)));

    /// <summary>Moves the finger by interface pixels.</summary>
    public void Move(Vector2 by) => Point(InputKind.PointerMoved, Input.Pointer + by * Screen.Height / UI.cachedSize.Y);

    public void Release() => Point(InputKind.PointerReleased, Input.Pointer);

    void Point(InputKind kind, Vector2 pixel)
    {
        Input.Feed(new InputEvent(kind, pixel));
        Steps();
    }

    public void Hit(Key key)
    {
        Input.Feed(new InputEvent(InputKind.KeyPressed, Key: key));
        Steps();
        Input.Feed(new InputEvent(InputKind.KeyReleased, Key: key));
        Steps();
    }

    public void Focus(bool gained)
    {
        Input.Feed(new InputEvent(gained ? InputKind.FocusGained : InputKind.FocusLost));
        Steps();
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

    static Vector2 PlaceOf(string widget)
    {
        var found = Find(widget);
        var place = found.Get<UIWidget>() is { } shown ? shown.Corners.Center : found.Transform.Position;
        return UI.camera.WorldToScreen(place);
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
        if (ownFolder && Directory.Exists(folder))
            Directory.Delete(folder, true);
    }
}
