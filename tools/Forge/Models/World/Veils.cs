using static System.MathF;

namespace Emberway.Forge;

/// <summary>
/// Translucent sprites: pools of lamplight, sunbeams, mist, and the shadows of clouds. They fade in hard steps, like all light in the game.
/// </summary>
public sealed class Veils : SpriteWork
{
    static readonly string[] Adrift = ["mist_0", "mist_1", "cloud_0", "cloud_1"];

    protected override string Path => "Sprites/scenery/veils";

    protected override void Plan()
    {
        Sprite("lamplight", () => Pool(0xffb450, 46, 26));
        Sprite("firelight", () => Pool(0xff7030, 40, 22));
        Sprite("moonlight", () => Pool(0x60d0ff, 32, 17));
        Sprite("witchlight", () => Pool(0xc070ff, 32, 17));
        Sprite("sunbeam", Beam);
        Sprite("drowned_moon", Moon);
        for (var i = 0; i < 2; i++)
        {
            var seed = i;
            Sprite($"mist_{i}", () => Bank(seed + 3, 40, 0xdcf0dc, 20));
            Sprite($"cloud_{i}", () => Bank(seed + 8, 88, 0x141c48, 17));
        }
    }

    /// <summary>Sprites that drift with the air need a clip, although they have only one frame.</summary>
    protected override void Finish(Outputs outputs, Sheet sheet)
    {
        base.Finish(outputs, sheet);
        var bundle = new ClipBundle("Animations/air/veils");
        foreach (var name in Adrift)
            bundle.Add(new Clip(name, true)).Frames.Add(new ClipFrame { Sprite = $"{Path}#{name}", Steps = 60 });
        bundle.Write(outputs);
    }

    /// <param name="density">0 at the border, 1 where the sprite is densest.</param>
    static Ink Stepped(uint colour, float density, int steps, int alphaAStep, float x, float y)
    {
        var step = Math.Min(steps, (int)Ceiling(density * steps - ((int)x + (int)y) % 2 * 0.25f));
        return step <= 0 ? Ink.None : new Ink(colour, step * alphaAStep);
    }

    static Picture Pool(uint colour, int radius, int alphaAStep) =>
        new Picture(2 * radius, 2 * radius).Paint(
            (x, y) => Stepped(colour, 1.15f * (1 - Sqrt(Pow(x / radius - 1, 2) + Pow((y / radius - 1) * 1.35f, 2))), 4, alphaAStep, x, y)
        );

    static Picture Beam() =>
        new Picture(96, 112).Paint(
            (x, y) =>
            {
                var across = x - y * 0.5f;
                var shaft = across is > 4 and < 16 or > 22 and < 27 or > 32 and < 35;
                return shaft ? Stepped(0xfff4b0, Sin(y / 112 * PI), 3, 15, x, y) : Ink.None;
            }
        );

    /// <summary>The moon's reflection in still water: a disc that the ripples cut into bars, and a trail of light towards the viewer.</summary>
    static Picture Moon() =>
        new Picture(48, 72).Paint(
            (x, y) =>
            {
                var row = (int)y;
                var half = y < 36 ? Sqrt(Math.Max(0, 17 * 17 - Pow(y - 17.5f, 2))) : 9 - 0.2f * (y - 36);
                var gap = y < 36 ? row is 11 or 19 or 25 or 26 or 30 or 31 : row % 5 < 3;
                var sway = (y < 36 ? 0.08f * y : 3) * Sin(row / 2 * 1.9f);
                if (gap || Abs(x - 24 - sway) > half)
                    return Ink.None;
                var sea = y < 36 && Pow((x - 19) / 5, 2) + Pow((y - 14) / 4, 2) < 1 || Pow((x - 29) / 4, 2) + Pow((y - 21) / 3, 2) < 1;
                return new Ink(
                    0xdcf4ff,
                    y >= 36 ? 70
                        : sea ? 110
                        : 165
                );
            }
        );

    static Picture Bank(int seed, int height, uint colour, int alphaAStep)
    {
        const int width = 128;
        var noise = new Noise(seed, width);
        return new Picture(width, height).Paint(
            (x, y) =>
            {
                var inside = 1 - Sqrt(Pow(x * 2 / width - 1, 2) + Pow(y * 2 / height - 1, 2));
                return Stepped(colour, 2.4f * (inside - 0.5f * noise.At(x, y, 5, 640 / height)), 2, alphaAStep, x, y);
            }
        );
    }
}
