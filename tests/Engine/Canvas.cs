using System.Collections.Concurrent;
using System.Numerics;
using System.Runtime.ExceptionServices;
using Emberway.Engine;
using Emberway.Engine.Raylib;

namespace Emberway.Tests.Engine;

/// <summary>
/// A picture of 17 x 30 pixels drawn by the real graphics code, one pixel per unit from the lower left. The graphics context belongs to one thread,
/// but tests run on any thread.
/// </summary>
static class Canvas
{
    static readonly BlockingCollection<Action> work = [];
    static readonly Thread worker = new(Work) { IsBackground = true, Name = "Canvas" };
    static RaylibGraphics? graphics;

    static void Work()
    {
        VirtualScreen.StartIfNeeded();
        graphics = new RaylibGraphics(new GameWindow("Tests", false));
        foreach (var item in work.GetConsumingEnumerable())
            item();
    }

    public static T Run<T>(Func<T> ask)
    {
        if (worker.ThreadState.HasFlag(ThreadState.Unstarted))
            worker.Start();
        var done = new TaskCompletionSource<T>();
        work.Add(() =>
        {
            try
            {
                done.SetResult(ask());
            }
            catch (Exception error)
            {
                done.SetException(error);
            }
        });
        try
        {
            return done.Task.Result;
        }
        catch (AggregateException error)
        {
            ExceptionDispatchInfo.Throw(error.InnerException!);
            throw;
        }
    }

    /// <summary>
    /// Draws, and returns the picture's rows from the top with one letter per pixel: r, g, b, w, l for light blue, "." for the black background, "?"
    /// for others.
    /// </summary>
    public static string[] Draw(Action<DrawList> fill, int scale = 1, Vector2 shift = default) =>
        Run(() =>
        {
            var list = new DrawList();
            fill(list);
            return Letters(Shoot(17 * scale, 30 * scale, () => graphics!.Draw(list, new Rect(shift.X, shift.Y, 17, 30), null, Color.Clear)));
        });

    public static string[] DrawScene() => Run(() => Letters(Shoot(17, 30, () => Picture.Draw(graphics!))));

    public static Pixels ShootScene(int width, int height) => Run(() => Shoot(width, height, () => Picture.Draw(graphics!)));

    static Pixels Shoot(int width, int height, Action draw)
    {
        graphics!.UseCanvas(width, height);
        graphics.BeginFrame();
        draw();
        var picture = graphics.ReadScreen();
        graphics.EndFrame();
        return picture;
    }

    public static int Draws => graphics!.Draws;

    static string[] Letters(Pixels picture) => [.. picture.Data.Chunk(picture.Width * 4).Select(row => string.Concat(row.Chunk(4).Select(Letter)))];

    static char Letter(byte[] pixel) =>
        (pixel[0], pixel[1], pixel[2]) switch
        {
            (0, 0, 0) => '.',
            (255, 0, 0) => 'r',
            (0, 255, 0) => 'g',
            (0, 0, 255) => 'b',
            (255, 255, 255) => 'w',
            (128, 128, 255) => 'l',
            _ => '?',
        };

    /// <summary>Creates a texture from the same letters; "." is transparent, and digits are palette columns.</summary>
    public static Texture Texture(params string[] rows)
    {
        var pixels = new Pixels(
            rows[0].Length,
            rows.Length,
            [
                .. rows.SelectMany(row =>
                    row.SelectMany(letter =>
                        (byte[])(
                            letter switch
                            {
                                'r' => [255, 0, 0, 255],
                                'g' => [0, 255, 0, 255],
                                'b' => [0, 0, 255, 255],
                                'w' => [255, 255, 255, 255],
                                'h' => [255, 255, 255, 128],
                                >= '0' and <= '9' => [(byte)(letter - '0'), (byte)(letter - '0'), (byte)(letter - '0'), 255],
                                _ => [0, 0, 0, 0],
                            }
                        )
                    )
                ),
            ]
        );
        return new Texture(rows[0], pixels.Width, pixels.Height, () => pixels) { Indexed = rows.Any(row => row.Any(char.IsAsciiDigit)) };
    }

    public static void Add(this DrawList list, Texture texture, float x, float y, in SpriteLook look = default, float size = 1)
    {
        var (min, max) = (new Vector2(x, y), new Vector2(x + texture.Width * size, y + texture.Height * size));
        list.Add(texture, new Rect(0, 0, texture.Width, texture.Height), min, new(min.X, max.Y), max, new(max.X, min.Y), Color.White, look);
    }
}
