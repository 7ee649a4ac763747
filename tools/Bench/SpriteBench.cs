using System.Diagnostics;
using System.Numerics;
using Emberway.Engine;
using Emberway.Engine.Raylib;
using Raylib_cs;
using Color = Emberway.Engine.Color;
using Rectangle = Raylib_cs.Rectangle;

namespace Emberway.Benches;

/// <summary>Compares sprites with palettes and flashes to the same number of plain quads of the graphics library, in turns.</summary>
static class SpriteBench
{
    const int Sprites = 2000;
    const int Rounds = 60;

    public static void Run()
    {
        using var window = new GameWindow("Bench");
        using var graphics = new RaylibGraphics(window);
        Raylib.SetTargetFPS(0);
        var sheet = Resources.Load<SpriteSet>("Sprites/monsters/goblin")!;
        var places = Enumerable.Range(0, Sprites).Select(_ => new Vector2(Rng.Range(0f, Screen.Width), Rng.Range(0f, Screen.Height))).ToArray();
        var plain = Raylib.LoadTextureFromImage(Raylib.GenImageColor(sheet.Texture.Width, sheet.Texture.Height, Raylib_cs.Color.Green));

        var (own, library) = (new List<double>(), new List<double>());
        for (var i = 0; i < Rounds; i++)
        {
            own.Add(Time(graphics, () => DrawOwn(graphics, sheet, places)));
            library.Add(Time(graphics, () => DrawLibrary(sheet, places, plain)));
        }
        Raylib.UnloadTexture(plain);
        var (a, b) = (Typical(own), Typical(library));
        Console.WriteLine($"sprites: {Sprites} with palettes and flashes {a:0.00} ms, the library's plain quads {b:0.00} ms, ratio {a / b:0.00} (at most 1.1)");
    }

    static unsafe double Time(RaylibGraphics graphics, Action draw)
    {
        graphics.BeginFrame();
        var watch = Stopwatch.StartNew();
        draw();
        // Reading a pixel waits until the graphics card has finished.
        Raylib.MemFree(Rlgl.ReadScreenPixels(1, 1));
        var time = watch.Elapsed.TotalMilliseconds;
        graphics.EndFrame();
        return time;
    }

    static readonly DrawList list = new();

    static void DrawOwn(RaylibGraphics graphics, SpriteSet sheet, Vector2[] places)
    {
        list.Clear();
        for (var i = 0; i < places.Length; i++)
        {
            var look = new SpriteLook
            {
                Row = i % 3,
                Highlight = Color.White,
                HighlightAmount = i % 5 * 0.1f,
            };
            list.Sprite(sheet.Sprites[i % sheet.Sprites.Length], Matrix3x2.CreateTranslation(places[i] / 96), Color.White, look);
        }
        graphics.Draw(list, new Rect(0, 0, Screen.Width / 96f, Screen.Height / 96f), null, Color.Clear);
    }

    static void DrawLibrary(SpriteSet sheet, Vector2[] places, Texture2D texture)
    {
        for (var i = 0; i < places.Length; i++)
        {
            var sprite = sheet.Sprites[i % sheet.Sprites.Length];
            var source = new Rectangle(sprite.Source.X, sprite.Source.Y, sprite.Source.Width, sprite.Source.Height);
            Raylib.DrawTexturePro(texture, source, new Rectangle(places[i], sprite.Source.Size * 3), Vector2.Zero, 0, Raylib_cs.Color.White);
        }
        Rlgl.DrawRenderBatchActive();
    }

    /// <summary>The average of the fastest fifth: other load on the machine only makes times longer.</summary>
    static double Typical(List<double> times) => times.Order().Take(times.Count / 5).Average();
}
