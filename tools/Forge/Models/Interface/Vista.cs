/*
 * Paints a landscape of 136 by 68 pixels onto one Picture. The drawing methods change that picture
 * and return the same Vista, so calls chain, and their order matters because later paint covers
 * earlier paint. Near turns a row below the horizon into a closeness from 0 to 1, which Ground,
 * Road, Flowers and Ripples use for perspective. Air stores a tint that Stand, and Row through it,
 * apply to their models. Motes, Wind and Ripples repeat when t grows by 1, and Copy gives a
 * separate picture to draw them on.
 */
using static System.MathF;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A small landscape that is painted from the sky to the foreground. Positions are counted from its upper left corner.</summary>
public sealed class Vista
{
    const int Wide = 136;
    const int High = 68;
    const int Horizon = 37;

    (uint Colour, float Part) air;

    public Vista(params Ink[] sky) => Picture = new Picture(Wide, High).Steps(0, 0, Wide, Horizon + 1, sky);

    Vista(Picture picture) => Picture = picture;

    public Picture Picture { get; }

    /// <summary>
    /// The copy starts without the tint of Air, so Air has to be called again before models are
    /// placed on it.
    /// </summary>
    public Vista Copy() => new(Picture.Copy());

    Vista Draw(Action<Picture> draw)
    {
        draw(Picture);
        return this;
    }

    /// <summary>
    /// The halo reaches 5 pixels beyond the face on even squares and 2 on odd ones: solid at first,
    /// then a checkerboard that fades without half-transparent colours. The face goes on last and
    /// covers its middle.
    /// </summary>
    public Vista Sun(float x, float y, float radius, Ink face, Ink halo) =>
        Draw(p =>
            p.Where((i, j) => Sqrt(Pow(i - x, 2) + Pow(j - y, 2)) < radius + (((int)i + (int)j) % 2 == 0 ? 5 : 2), halo).Oval(x, y, radius, radius, face)
        );

    public Vista Stars()
    {
        // The fixed number gives the same stars on each call. They replace pixels in the top 24
        // rows whatever is there, so hills and clouds have to come later.
        var chance = new Chance(11);
        for (var i = 0; i < 34; i++)
            Picture[(int)chance.Between(0, Wide), (int)chance.Between(0, 24)] = i % 4 == 0 ? 0xfff6d8u : 0x8088b8u;
        return this;
    }

    /// <summary>
    /// The shaded oval is drawn first and a little lower, so it shows beneath the three light puffs
    /// as the cloud's underside.
    /// </summary>
    public Vista Cloud(float x, float y, float half, Ink light, Ink shade) =>
        Draw(p =>
            p.Oval(x, y + 1.5f, half, 2.4f, shade)
                .Oval(x - half * 0.4f, y, half * 0.45f, 2.6f, light)
                .Oval(x + half * 0.1f, y - 1.5f, half * 0.42f, 3.6f, light)
                .Oval(x + half * 0.55f, y + 0.3f, half * 0.35f, 2, light)
        );

    /// <summary>
    /// Fills everything below the crest down to the picture's edge, so far hills must be drawn
    /// before near ones. The two waves weigh 0.6 and 0.4, which keeps the crest within swing of
    /// foot.
    /// </summary>
    public Vista Hills(float foot, float swing, float shift, Ink ink) =>
        Draw(p => p.Where((x, y) => y > foot - swing * (0.6f * Sin(x * 0.055f + shift) + 0.4f * Sin(x * 0.13f + 2 * shift)), ink));

    /// <param name="tones">The colours from far to near; they blend into each other in patches.</param>
    public Vista Ground(uint[] tones)
    {
        // The root gives far tones fewer rows than near ones, and the noise shifts their borders
        // into patches. With four tones, row 44.75 has Near 0.25 and root 0.5, so neutral noise
        // picks tone 2. The clamp catches noise that leads past either end; an empty array makes
        // it throw.
        var patches = new Noise(4, 256);
        return Draw(p =>
            p.Paint(
                (x, y) =>
                    y < Horizon
                        ? null
                        : tones[Math.Clamp((int)((Sqrt(Near(y)) + 0.3f * (patches.At(x, y * 4, 16) - 0.5f)) * tones.Length), 0, tones.Length - 1)]
            )
        );
    }

    /// <param name="tones">The colours of the road's edge, sides and middle.</param>
    public Vista Road(uint[] tones, float bend) =>
        Draw(p =>
            p.Paint(
                (x, y) =>
                {
                    var near = Near(y);
                    // The road's half width grows from 2.5 at the horizon to 24.5 at the bottom.
                    // The bend is zero at both ends, so the road starts and ends in the middle
                    // whatever its value.
                    var (away, half) = (Abs(x - Wide / 2f - bend * Sin(near * 5) * (1 - near)), 2.5f + 22 * near);
                    var stone = ((int)x * 7 + (int)y * 13) % 23 == 0;
                    // Tones needs three entries. Halfway down the half width is 13.5: beyond 12.3
                    // from the middle lies the edge, beyond about 7.4 the sides, and the rest is
                    // the middle. Scattered stones take the edge's tone.
                    return y < Horizon || away > half
                        ? null
                        : tones[
                            away > half - 1.2f || stone ? 0
                            : away > half * 0.55f ? 1
                            : 2
                        ];
                }
            )
        );

    /// <summary>
    /// Gives 0 at the horizon, 0.5 at row 52.5 and 1 at the lower edge. It is negative above the
    /// horizon, so callers check the row first or stay below it.
    /// </summary>
    static float Near(float y) => (y - Horizon) / (High - Horizon);

    public Vista Flowers(params Ink[] inks)
    {
        var chance = new Chance(5);
        for (var i = 0; i < 70; i++)
        {
            var (x, y) = ((int)chance.Between(0, Wide), (int)chance.Between(Horizon + 3, High));
            // The free strip is 6.5 pixels wider on each side than a straight road. Throws that
            // land in it are dropped, not repeated, so fewer than 70 flowers may appear.
            if (Abs(x - Wide / 2f) > 9 + 22 * Near(y))
                Picture[x, y] = inks[i % inks.Length];
        }
        return this;
    }

    /// <summary>Everything that is drawn after this call is mixed with the light's colour, by the given part.</summary>
    public Vista Air(uint colour, float part)
    {
        // Only Stand reads this, so ground, clouds and other painted layers keep their colours.
        air = (colour, part);
        return this;
    }

    /// <summary>Draws several objects at the same distance; each uses its x position as its seed.</summary>
    public Vista Row(int foot, float size, Action<Solids, int> build, params int[] places)
    {
        foreach (var x in places)
            Stand(x, foot, size, s => build(s, x));
        return this;
    }

    public Vista Stand(int x, int foot, float size, Action<Solids> build)
    {
        var solids = new Solids(0, 12);
        build(solids.At(V(0, 0, 0), null, size));
        // The shadow goes onto the landscape before the model is stamped, so the model covers its
        // near part. It is an ellipse that scales with size and lies 2 pixels to the right.
        Picture.Paint((i, j) => Pow((i - x - 2) / (17 * size), 2) + Pow((j - foot) / (3.5f * size), 2) < 1 ? Mixed(i, j, 0x161a30, 0.3f) : null);
        // The model's foot is at (40, 72) of its own picture, and the stamp below subtracts the
        // same numbers to bring it to (x, foot). Change them together.
        var thing = Camera.Draw(solids, 80, 80, 40, 72);
        // Empty pixels are left out, because Mixed returns a plain colour and would turn the whole
        // square around the model solid.
        thing.Paint((i, j) => thing[(int)i, (int)j] is { IsNone: false } ink ? Mixed(ink, air.Colour, air.Part) : null);
        return Draw(p => p.Stamp(thing, x - 40, foot - 72));
    }

    /// <summary>A warm glow in two rings.</summary>
    public Vista Glow(float x, float y, float radius) =>
        Draw(p =>
            p.Paint((i, j) => Sqrt(Pow(i - x, 2) + Pow(j - y, 2)) / radius is < 1 and var away ? Mixed(i, j, 0xffb850, away < 0.6f ? 0.34f : 0.15f) : null)
        );

    /// <summary>Specks that move in small circles and flicker.</summary>
    public Vista Motes(float t, int count, float reach, Ink bright, Ink dim)
    {
        // Count also sets the chance, so each frame gets the same specks at other points of their
        // circles, while another count rearranges them all.
        var chance = new Chance(count);
        for (var i = 0; i < count; i++)
        {
            var (x, y, turn) = (chance.Between(6, Wide - 6), chance.Between(16, 50), Tau * (t + chance.Throw()));
            var lit = Sin(turn + i) > 0;
            Picture.Rect((int)(x + reach * Cos(turn)), (int)(y + reach * 0.6f * Sin(turn)), lit && i % 3 == 0 ? 2 : 1, 1, lit ? bright : dim);
        }
        return this;
    }

    /// <summary>Streaks of wind that grow, move and fade.</summary>
    public Vista Wind(float t)
    {
        var chance = new Chance(8);
        for (var i = 0; i < 9; i++)
        {
            // Each streak has its own phase and wraps from 1 to 0. Its half length is 9 * Sin(PI *
            // age), which is zero at both ends, so the jump back over 44 pixels is not seen.
            var (x, y, age) = (chance.Between(-20, Wide - 30), (int)chance.Between(6, 48), (t + chance.Throw()) % 1);
            Picture.Paint(
                (u, v) => (int)v == y + (int)(1.5f * Sin(u * 0.15f)) && Abs(u - x - 44 * age) < 9 * Sin(PI * age) ? Mixed(u, v, 0xffffff, 0.55f) : null
            );
        }
        return this;
    }

    /// <summary>The reflection of the moon on the water.</summary>
    public Vista Ripples(float t) =>
        Draw(p =>
            p.Paint(
                (x, y) =>
                    y > Horizon
                    && (int)y % 2 == 0
                    && Abs(x - Wide / 2f - 3 * Sin(Tau * t + y * 1.3f)) < (3 + 12 * Near(y)) * (0.6f + 0.4f * Sin(y * 2.1f - Tau * t))
                        ? Mixed(x, y, 0xe4f8e8, 0.6f)
                        : null
            )
        );

    /// <summary>
    /// Reads what is painted so far, so the result depends on the layers below.
    /// </summary>
    Ink Mixed(float x, float y, uint other, float part) => Mixed(Picture[(int)x, (int)y], other, part);

    static Ink Mixed(Ink ink, uint other, float part)
    {
        // Each channel is mixed alone and cut to a whole number: 100 and 200 with part 0.5 give
        // 150. Part must stay within 0 to 1, or a channel could spill into its neighbour's bits.
        var own = ink.Colour;
        uint Channel(int shift) => (uint)float.Lerp(own >> shift & 255, other >> shift & 255, part) << shift;
        return Channel(16) | Channel(8) | Channel(0);
    }
}
