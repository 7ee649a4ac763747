using static System.MathF;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>
/// The base class for the story's pictures, which consist of layers that move separately. Each picture has its own light, which tints everything in
/// it.
/// </summary>
public abstract class StoryPicture : Atlas
{
    protected const int Wide = 170;
    protected const int High = 300;

    protected static uint Mix(uint a, uint b, float part)
    {
        uint Channel(int shift) => (uint)Math.Clamp((a >> shift & 255) + (((int)(b >> shift & 255) - (int)(a >> shift & 255)) * part), 0, 255) << shift;
        return Channel(16) | Channel(8) | Channel(0);
    }

    /// <summary>Changes the colour of every drawn pixel with a function that also gets the pixel's position.</summary>
    protected static Picture Lit(Picture picture, Func<uint, int, int, uint> light)
    {
        var lit = new Picture(picture.Width, picture.Height) { PivotX = picture.PivotX, PivotY = picture.PivotY };
        for (var y = 0; y < picture.Height; y++)
        {
            for (var x = 0; x < picture.Width; x++)
            {
                if (picture[x, y] is { IsNone: false } ink)
                    lit[x, y] = new Ink(light(ink.Colour & 0xffffff, x, y));
            }
        }
        return lit;
    }

    protected static void Stars(Picture sky, int seed, int count, int bottom)
    {
        var chance = new Chance(seed);
        for (var i = 0; i < count; i++)
        {
            var (x, y) = ((int)chance.Between(0, sky.Width), (int)(chance.Throw() * bottom));
            sky[x, y] =
                i % 6 == 0 ? 0xfff6d8u
                : i % 2 == 0 ? 0x8f86c0u
                : 0x544c88u;
        }
    }

    /// <summary>A rolling line of hills, filled down to the picture's end.</summary>
    protected static void Ridge(Picture picture, float middle, float swing, float stretch, float shift, Ink body, Ink edge, Ink? under = null)
    {
        for (var x = 0; x < picture.Width; x++)
        {
            var top = (int)(middle - swing * (Sin(x * stretch + shift) * 0.6f + Abs(Sin(x * stretch * 2.3f + shift * 1.7f)) * 0.5f));
            picture.Rect(x, top, 1, picture.Height - top, body);
            picture[x, top] = edge;
            if (under is { } second)
                picture[x, top + 1] = second;
        }
    }

    protected static Picture Tree(int seed, float size, bool pine, Func<uint, int, int, uint> light)
    {
        var solids = new Solids(0, 14);
        if (pine)
            Pines.Tree(solids, seed, size);
        else
            Oaks.Tree(solids, seed, size, Leaf);
        return Lit(Camera.Draw(solids, 120, 140, 60, 132), light);
    }

    protected static void Plant(Picture picture, int x, int y, int seed, float size, bool pine, Func<uint, int, int, uint> light) =>
        picture.Stamp(Tree(seed, size, pine, light), x - 60, y - 132);

    /// <summary>Light around a flame, in soft rings.</summary>
    protected static Picture Glow(int radius, uint colour, int strongest, int rings = 5)
    {
        var glow = new Picture(2 * radius, 2 * radius);
        for (var ring = 0; ring < rings; ring++)
        {
            var reach = radius * (1 - ring / (float)rings);
            glow.Oval(radius, radius, reach, reach, new Ink(colour, strongest * (ring + 1) / rings));
        }
        return glow;
    }

    /// <summary>Numbered frames of an animation; the last one leads back to the first.</summary>
    protected void Run(string name, int frames, Func<float, Picture> draw)
    {
        for (var i = 0; i < frames; i++)
        {
            var t = i / (float)frames;
            Sprite($"{name}_{i}", () => draw(t));
        }
    }

    protected void Fire(string name, int frames, int width, int height, Action<Stage, float> draw) => Run(name, frames, t =>
        {
            var stage = new Stage(width, height);
            draw(stage, t);
            return stage.Picture;
        });

    /// <summary>Draws a solid model on a layer of its own, seen almost from the side.</summary>
    protected static Picture Figure(int width, int height, Action<Solids> build, float turn = 0, float tilt = 12, int below = 6)
    {
        var solids = new Solids(turn, tilt);
        build(solids);
        return Camera.Draw(solids, width, height, width / 2, height - below);
    }
}
