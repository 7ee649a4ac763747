using Emberway.Engine;

namespace Emberway.Pilot;

/// <summary>Logs every press on a button and every change of view, to see how an error came about.</summary>
static class Diary
{
    public static void Keep(Session session)
    {
        var (views, pressed) = ("", (SceneObject?)null);
        session.Stepped += () =>
        {
            if (pressed != (pressed = UIPointer.Pressed) && pressed is not null)
                Tell("presses " + pressed.Name);
            if (Input.WasPressed(Key.Escape))
                Tell("presses Escape");
            if (views != (views = Eyes.Views()))
                Tell(views);
        };
        Log.Written += (level, message) =>
        {
            if (level >= LogLevel.Warning)
                Tell($"{message}\n{Environment.StackTrace}");
        };

        void Tell(string what) => Console.WriteLine($@"{session.Played:h\:mm\:ss\.ff} {what}");
    }
}
