using System.Diagnostics;
using Emberway.Engine;
using Emberway.Engine.Raylib;

namespace Emberway.Look;

/// <summary>Sets up an exhibit, lets time pass and takes its picture.</summary>
static class Studio
{
    /// <summary>The number of screen pixels for each art pixel; exhibits with their own canvas need it.</summary>
    public static int Scale { get; private set; }

    public static Pixels Take(Request request)
    {
        Scale = request.Scale;
        VirtualScreen.StartIfNeeded();
        using var window = new GameWindow("Look", false);
        using var graphics = new RaylibGraphics(window);
        graphics.UseCanvas(Screen.ArtWidth * Scale, Screen.ArtHeight * Scale);
        var (exhibit, name) = Gallery.Find(request.Kind, request.Name);
        Clock.FollowSteps(DateTime.UtcNow);
        exhibit.Show(name, request.More);

        var loop = new GameLoop(new Stage(exhibit));
        var shots = new List<Pixels>();
        var wait = request.Moment ?? exhibit.Moment;
        for (var i = 0; i < request.Shots; i++, wait = request.Every)
        {
            for (var step = 0; step < MathF.Round(wait / Clock.StepLength); step++)
                loop.Step();
            shots.Add(Shoot(graphics, request.MeasuresLanes));
        }
        return SideBySide(shots);
    }

    /// <summary>Shows the exhibit in a real window, where it can be clicked, and reports at the end how evenly it ran.</summary>
    public static void Open(Request request)
    {
        VirtualScreen.StartIfNeeded();
        using var window = new GameWindow("Look");
        using var graphics = new RaylibGraphics(window);
        using var sound = RaylibSound.Open();
        if (sound is not null)
            SoundSource.Device = sound.Mixer;
        var (exhibit, name) = Gallery.Find(request.Kind, request.Name);
        exhibit.Show(name, request.More);

        var times = new List<double>();
        var (watch, start) = (Stopwatch.StartNew(), Clock.RealTime);
        var input = new RaylibInput(window);
        window.Run(new GameHost(new Stage(exhibit), graphics, input), () =>
        {
            times.Add(watch.Elapsed.TotalMilliseconds);
            watch.Restart();
            return request.Moment is not { } end || Clock.RealTime - start < end;
        });
        times.Sort();
        Console.WriteLine(
            $"{times.Count} frames, half of them within {times[times.Count / 2]:0.0} ms, all but one in a hundred within {times[times.Count * 99 / 100]:0.0} ms"
        );
    }

    static Pixels Shoot(RaylibGraphics graphics, bool measuresLanes)
    {
        graphics.BeginFrame();
        Picture.Draw(graphics);
        var own = Camera.Active.Count == 1 ? Camera.Active[0].Target : null;
        var picture = own is null ? graphics.ReadScreen() : graphics.Read(own);
        if (measuresLanes)
            Console.WriteLine($"The interface covers {Lanes.Covered(graphics, picture):0.0 %} of the lanes");
        graphics.EndFrame();
        Captions.Write(picture);
        return picture;
    }

    static Pixels SideBySide(List<Pixels> shots)
    {
        if (shots.Count == 1)
            return shots[0];
        var gap = Scale;
        var (width, height) = (shots[0].Width, shots[0].Height);
        var all = new Pixels((width + gap) * shots.Count - gap, height);
        for (var i = 0; i < shots.Count; i++)
        {
            for (var y = 0; y < height; y++)
                shots[i].Data.AsSpan(y * width * 4, width * 4).CopyTo(all.Data.AsSpan((y * all.Width + i * (width + gap)) * 4));
        }
        return all;
    }

    sealed class Stage(Exhibit exhibit) : IGame
    {
        public void Tick(float dt) => exhibit.Tick(dt);

        public void LateTick(float dt) { }
    }
}
