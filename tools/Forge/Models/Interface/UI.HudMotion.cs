/*
 * Draws short animations of six frames and registers each frame as a sprite of its own, numbered
 * from 0 to 5. HudMotion is the entry; its animations go through Motion, which hands a drawing
 * function an empty Stage and a time t, or through Medal, which changes a finished icon instead.
 * On a stage, shapes such as Ball, Ring and Star add light, and Burn then colours it with a ramp.
 * Sparks and puffs follow after Burn because they bring their own ramp. Stage shapes are measured
 * from the middle with y upwards, but s.Picture is measured from its corner.
 */
using static System.MathF;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>Animations over a run and its results. Each has six frames, named like its row in UIAnimations.</summary>
public sealed partial class UI
{
    const int Frames = 6;

    /// <summary>
    /// 23 by 23 characters, so its middle is column and row 11, from which Web measures.
    /// </summary>
    const string WebShape = """
        #......#.......#......#
        .#.....#.......#.....#.
        ..#....#..###..#....#..
        ...#..##.#.#.#.##..#...
        ....##.#...#...#.##....
        ....##..#..#..#..##....
        ...#..#..#.#.#..#..#...
        ####...#..###..#...####
        ...#....#.#.#.#....#...
        ..#......##.##......#..
        .#..#..##.#.#.##..#..#.
        ##################.####
        .#..#..##.#.#.##..#..#.
        ..#......##.##......#..
        ...#....#.#.#.#....#...
        ####...#..###..#...####
        ...#..#..#.#.#..#..#...
        ....##..#..#..#..##....
        ....##.#...#...#.##....
        ...#..##.#.#.#.##..#...
        ..#....#..###..#....#..
        .#.....#.......#.....#.
        #......#.......#......#
        """;

    /// <summary>
    /// With endless set, draw has to give the same picture at t = 0 and t = 1, because the first
    /// frame follows the last again.
    /// </summary>
    void Motion(string name, int width, int height, Action<Stage, float> draw, bool endless = false, Border border = default)
    {
        for (var i = 0; i < Frames; i++)
        {
            // Endless frames stand at 0, 1/6 and so on to 5/6; t = 1 is left out because it would
            // repeat frame 0. Other effects run from 0.4 / 6 = 0.07 to 5.4 / 6 = 0.9, which skips
            // the very end, where a shape such as super_gain's ring has no size left.
            var t = endless ? i / (float)Frames : (i + 0.4f) / Frames;
            Sprite(
                $"{name}_{i}",
                () =>
                {
                    var stage = new Stage(width, height);
                    draw(stage, t);
                    return stage.Picture;
                },
                border
            );
        }
    }

    void HudMotion()
    {
        Bars();
        Buttons();
        Embers();
        Webs();
        // The ball has shrunk to nothing at t = 0.625, between frames 3 and 4, and leaves the end
        // to the puffs.
        Motion("trash_poof", 30, 30, (s, t) => s.Ball(0, 0, 9 * (1 - 1.6f * t)).Burn(White, 3).Puffs(Stone, t, 7, 6, 3, 11, 7, 4, darkest: 3));
        Motion("gem_aura", 30, 30, (s, t) => Rays(s, t, Ice), true);
        Motion("chest_ready", 38, 38, (s, t) => s.Ball(0, 0, 15.5f + Sin(t * Tau), 1.3f).Star(0, 0, 8, 18 + Cos(t * Tau), 11).Burn(Gold, 2), true);
        Motion(
            "spinner",
            20,
            20,
            (s, t) =>
            {
                // Ball 0 leads and the others trail it by an eighth of a turn each, smaller and
                // fainter: the radius falls from 2.6 to 1.06 at ball 7. One full turn per loop
                // closes the circle.
                for (var i = 0; i < 8; i++)
                    s.Ball(7 * Cos((t - i / 8f) * Tau), -7 * Sin((t - i / 8f) * Tau), 2.6f - i * 0.22f, 1.4f - i * 0.12f);
                s.Burn(Gold);
            },
            true
        );
        Motion("cloud_1", 76, 34, (s, t) => Cloud(s, t, 3), true);
        Motion("cloud_2", 96, 40, (s, t) => Cloud(s, t, 8), true);
        Medal("achievement", Gold, Red);
        Medal("secret_achievement", Arcane, Purple);
        Medal("monster_mastery_score", Steel, Green);
    }

    /// <summary>
    /// A star with eight points looks the same after every 45 degrees, so a turn of 90 in either
    /// direction ends where it began.
    /// </summary>
    static void Rays(Stage s, float t, Ramp ramp) => s.Star(0, 0, 8, 15, 5, t * 90, 1).Star(0, 0, 8, 11, 6, -t * 90, 0.6f).Burn(ramp, 2);

    /// <summary>
    /// Both shines are bands of light with their middle at 140 * t - 70, so they come from beyond
    /// one end of the bar and leave beyond the other; at t = 0.4 the middle is at -14. The light is
    /// gone 14.4 away from it. The health bar measures x - y instead of x alone, which slants the
    /// band.
    /// </summary>
    void Bars()
    {
        // A shine runs along the bar when health is gained, and the rim flares when health is lost.
        Motion("hp_bar_fill", 94, 13, (s, t) => s.Light((x, y) => Abs(y) < 4 ? 1.6f - Abs(x - y - 140 * t + 70) / 9 : 0).Burn(Venom, 2));
        // With the times from Motion, frames 0 and 1 are white, 2 is yellow, 3 and 4 are bright
        // red and 5 is dark red.
        Motion("hp_bar_drain", 94, 13, (s, t) => Rim(
                s.Picture,
                t < 0.25f ? White[5]
                    : t < 0.5f ? Yellow[5]
                    : t < 0.75f ? Red[5]
                    : Red[3],
                t
            ));
        // The bar for ability points has several lengths, to which these are drawn out.
        Motion("ap_bar_fill", 11, 96, (s, t) => s.Light((x, y) => Abs(x) < 3 ? 1.6f - Abs(y - 140 * t + 70) / 9 : 0).Burn(Ice, 2));
        // The border of 2 is as wide as the rim at its thickest, so drawing the bar out doesn't
        // thicken it.
        Motion(
            "ap_bar_drain",
            11,
            40,
            (s, t) =>
                Rim(
                    s.Picture,
                    t < 0.35f ? White[5]
                        : t < 0.7f ? Blue[5]
                        : Blue[3],
                    t
                ),
            border: new Border(2)
        );
        Motion("heart_gain", 27, 27, (s, t) => s.Ring(0, 0, 3 + 10 * t, 2.4f * (1 - t) + 0.4f).Burn(Venom, 2).Sparks(Venom, t, 4, 6, 5, 12, 4));
        Motion("heart_damage", 27, 27, (s, t) => s.Star(0, 0, 6, 13 * (1 - 1.2f * t), 5 * (1 - t)).Burn(Fire, 2).Sparks(Red, t, 9, 7, 4, 13, 5, 4));
        Motion("ap_icon_gain", 25, 25, (s, t) => s.Ring(0, 0, 3 + 9 * t, 2.2f * (1 - t) + 0.4f).Burn(Ice, 2).Sparks(Ice, t, 4, 6, 5, 11, 4));
        Motion("ap_icon_damage", 25, 25, (s, t) => s.Ball(0, 0, 9 * (1 - 1.4f * t)).Burn(Ice, 3).Sparks(Blue, t, 2, 7, 3, 11, 4, 6));
    }

    /// <summary>
    /// The rim is two pixels thick in the first three frames and one pixel afterwards. It is
    /// painted straight onto the picture and needs no Burn.
    /// </summary>
    static void Rim(Picture picture, Ink ink, float t)
    {
        picture.Frame(0, 0, picture.Width, picture.Height, ink);
        if (t < 0.5f)
            picture.Frame(1, 1, picture.Width - 2, picture.Height - 2, ink);
    }

    /// <summary>
    /// The larger of Abs(x) and Abs(y) is constant along a square, which gives rims the shape of a
    /// button. For the two running lights, 2 * Clockwise makes the way count twice, and + 2 keeps
    /// the value above zero before % 1. At t = 0.5 the heads are at 0.25 and 0.75; after a loop
    /// each has taken the other's place.
    /// </summary>
    void Buttons()
    {
        Motion("button_flash", 48, 48, (s, t) =>
            s.Light((x, y) => 1.7f - 0.9f * t - Abs(Max(Abs(x), Abs(y)) - 14 - 9 * t) / (2.6f - 1.8f * t)).Burn(Gold, 2).Sparks(Yellow, t, 3, 8, 15, 23, 4)
        );
        // The head is at 1.5 * t, so it is round at t = 0.67 and the rest of the time lets the
        // tail run out. At t = 0.9 the place 0.5 is 0.85 behind and dark, while 0.9 is 0.45 behind
        // and still lit.
        Motion("cooldown_reduce", 34, 34, (s, t) => s.Light((x, y) => OnRim(x, y, 1.5f * t - Clockwise(x, y))).Burn(Ice, 2));
        Motion("super_gain", 44, 44, (s, t) => s.Ring(0, 0, 15 * (1 - t), 2.6f).Burn(Fire, 2).Gather(Fire, t, 2, 9, 17));
        Motion("super_ready", 52, 52, (s, t) => s.Star(0, 0, 10, 25 * Min(1, 0.4f + t), 12 * (1 - t)).Burn(Fire, 2));
        Motion("super_ready_loop", 48, 48, (s, t) => Burning(s, t), true);
        Motion("super_active_flash", 52, 52, (s, t) => s.Ring(0, 0, 10 + 15 * t, 5 * (1 - t) + 1).Star(0, 0, 8, 20 * (1 - t), 8 * (1 - t)).Burn(Arcane, 2));
        // Two lights run round the button.
        Motion("super_active_loop", 34, 34, (s, t) => s.Light((x, y) => OnRim(x, y, (t + 2 - 2 * Clockwise(x, y)) % 1)).Burn(Arcane, 2, 4), true);
    }

    /// <summary>The place on the way round a button: 0 at its top, 0.25 on the right.</summary>
    static float Clockwise(float x, float y) => (Atan2(x, y) / Tau + 1) % 1;

    /// <summary>A light that runs along a button's rim and fades behind its head.</summary>
    /// <param name="behind">The distance to the head as a part of the whole way.</param>
    static float OnRim(float x, float y, float behind) =>
        behind is < 0 or > 0.8f ? 0 : 2.2f * (1 - behind / 0.8f) * Max(0, 1 - Abs(Max(Abs(x), Abs(y)) - 13) / 2.6f);

    /// <summary>Little flames in the lower part of a button.</summary>
    static void Burning(Stage s, float t)
    {
        // Six flames from -11 to 11; i * 0.3 shifts their phase so that they don't rise and fall
        // together.
        for (var i = 0; i < 6; i++)
            s.Flame(-11 + 4.4f * i, -12, 6, 8 + 2 * Sin((t + i * 0.3f) * Tau), t, i);
        s.Burn(Fire, 2);
    }

    void Embers()
    {
        Motion("ember_of_light_loop", 40, 44, (s, t) => Ember(s, t, 1), true);
        Motion("ember_of_light_continue_loop", 40, 44, (s, t) => Ember(s, t, 0.8f), true);
        // Its head is where the hovering ember has its own, so that the ember doesn't jump when it sets out and when it lands.
        Motion(
            "ember_of_light_fly",
            40,
            104,
            (s, t) =>
                s.Stroke(0, -7, 2 * Sin(t * Tau), -48, 7, 1, 1.1f)
                    .Tear(0.7f, 6, 2, 0, 64 * t)
                    .Ball(0, -7, 10, 1.7f)
                    .Burn(Fire, 1)
                    .Sparks(Fire, t, 3, 5, 4, 20, 3, 10, 200, 340, y: -21),
            true
        );
        // The square root makes the ring burst out fast and then slow down: its radius is about 18
        // in the first frame and 44 in the last, within the 48 from middle to edge.
        Motion("ember_of_light_expload", 96, 96, (s, t) =>
            s.Ball(0, 0, 26 * (1 - 1.2f * t), 2)
                .Ring(0, 0, 8 + 38 * Sqrt(t), 7 * (1 - t) + 1)
                .Tear(1.2f * t, 9, 3)
                .Star(0, 0, 12, 46 * (1 - t), 16 * (1 - t))
                .Burn(Fire, 2)
                .Sparks(Fire, t, 5, 16, 10, 46, 8)
        );
        Motion("ember_of_light_shadow", 40, 12, (s, t) => s.Picture.Oval(20, 6, 13 + 2 * Sin(t * Tau), 4, Navy[1]), true);
        // Half a sine wave lets the glint grow and die away within its six frames.
        Motion("ember_of_light_glint1", 15, 15, (s, t) => s.Glint(0, 0, 7 * Sin(t * PI), Gold));
        Motion("ember_of_light_glint2", 11, 11, (s, t) => s.Glint(0, 0, 5 * Sin(t * PI), Fire));
        Motion("ember_of_light_glint3", 9, 15, (s, t) => s.Ball(0, 5 - 10 * t, 3.4f * (1 - 0.7f * t), 1.5f).Burn(Fire, 2));
        Motion("ember_of_light_glint4", 7, 11, (s, t) => s.Ball(1.5f * Sin(t * 5), 3 - 7 * t, 2.6f * (1 - 0.6f * t), 1.4f).Burn(Yellow, 2));
    }

    static void Ember(Stage s, float t, float size) =>
        s.Flame(0, -14 * size, 20 * size, 32 * size, t, 2).Ball(0, -7 * size, 9 * size, 1.2f).Burn(Fire, 1).Motes(Fire, t, 4, 4, 18, 30, 2);

    void Webs()
    {
        // The web is complete in the last frame, where 0.2 + t passes 1, so the standing web can
        // follow without a jump.
        Motion("hudweb_start", 32, 32, (s, t) => Web(s, Min(1, 0.2f + t), 1));
        Motion("hudweb_variant1", 32, 32, (s, _) => Web(s, 1, 1), true);
        Motion("hudweb_variant2", 32, 32, (s, t) => Web(s, 1, t < 0.5f ? 1 : 0.98f), true);
        Motion("hudweb_end", 32, 32, (s, t) => Web(s, 1, 1 - t));
    }

    /// <param name="spun">How far the web has been spun outwards from its middle.</param>
    /// <param name="whole">The part of the threads that is still there.</param>
    static void Web(Stage s, float spun, float whole)
    {
        var rows = WebShape.ReplaceLineEndings("\n").Split('\n');
        for (var y = 0; y < rows.Length; y++)
        {
            for (var x = 0; x < rows[y].Length; x++)
            {
                // The distance in square rings, 0 in the middle and 1 at the edge.
                var away = Max(Abs(x - 11), Abs(y - 11)) / 11f;
                // A fixed scatter from 0 to 22/23 that depends on the place alone. As whole falls,
                // a thread that has gone therefore stays gone in the later frames.
                var torn = (x * 37 + y * 59) % 23 / 23f;
                if (rows[y][x] == '#' && away <= spun && torn < whole)
                    s.Picture[x + 5, y + 5] = White[away > 0.6f ? 3 : 5];
            }
        }
        // Comes last, so that the outline follows the threads that are left.
        s.Picture.Outline(Black[0]);
    }

    /// <summary>A cloud that drifts behind the results, in soft evening colours.</summary>
    static void Cloud(Stage s, float t, int seed)
    {
        // Made anew from the same seed for each frame, so the cloud keeps its shape and only the
        // swell moves. Another draw in the loop, or another order of draws, would change the
        // shape.
        var chance = new Chance(seed);
        var (width, height) = (s.Picture.Width, s.Picture.Height);
        for (var i = 0; i < 9; i++)
        {
            var x = width * 0.42f * ((i - 4) / 4f);
            var swell = 1 + 0.05f * Sin((t + chance.Between(0, 1)) * Tau);
            // The balls at both ends are 35 percent smaller, which tapers the cloud.
            s.Ball(x, chance.Between(-2, 3) - height * 0.12f, height * chance.Between(0.26f, 0.42f) * swell * (1 - 0.35f * Abs(i - 4) / 4f), 0.9f);
        }
        s.Burn(Navy.As("cloud"), 2, 4);
    }

    void Medal(string name, Ramp metal, Ramp ribbon)
    {
        for (var i = 0; i < Frames; i++)
        {
            // Moves the shine by 8 per frame, from -14 to 26, and so from one corner across the
            // medal.
            var shine = -14 + 8 * i;
            Sprite($"{name}_{i}", () =>
            {
                var medal = Wares.Icon(s => Wares.Medal(s, metal, ribbon, sign => Wares.Star(sign, 0.09f, Yellow)));
                for (var y = 0; y < medal.Height; y++)
                {
                    for (var x = 0; x < medal.Width; x++)
                    {
                        // A diagonal stripe: in frame 3 shine is 10, so pixels with x + y from 20
                        // to 24 get lighter. Empty pixels and those of tone 0 are left as they
                        // are, which keeps the dark outline.
                        if (!medal[x, y].IsNone && medal[x, y].Tone > 0 && Abs(x + y - 12 - shine) < 3)
                            medal[x, y] = medal[x, y].Step(2);
                    }
                }
                return medal;
            });
        }
    }
}
