/*
 * Draws a boss shaped like a rooted, beating heart and sets up its animation clips. Plan gives
 * each clip a function of the time t, which fills a Moment, a small immutable set of pose values
 * such as swelling, lid and heat. Build turns one Moment into solids: the roots go straight into
 * the scene, while sepals, flesh, veins, vessels and eye go into a frame that can lean. The death
 * clip goes through Wither, which calls Build and adds sparks, and Portrait runs Build at half
 * size. The class keeps no state between frames, so a new movement needs only new pose values.
 */
using System.Numerics;
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The beating heart under the old forest. It can't move from its place.</summary>
public sealed class RootHeart : Monster
{
    const int Beat = 11036;
    const int Groan = 11037;

    static readonly Ramp Flesh = new("heart flesh", 0x3c0c38, 0x7c1844, 0xc0304c, 0xf0605c, 0xffb094);
    static readonly Ramp Vein = new("vein", 0x681c2c, 0xc0442c, 0xfc8c34, 0xffd064, 0xfffad0);
    static readonly Ramp Bark = new("root bark", 0x241a30, 0x443240, 0x6a4e4c, 0x947658, 0xc8ac78);
    static readonly Ramp Moss = new("moss", 0x12343c, 0x1e5848, 0x368248, 0x74b050, 0xc4e470);

    public override int Number => 77;

    public override int AboveFace => 16;

    protected override int Width => 256;
    protected override int Height => 224;
    protected override int PivotY => 160;

    /// <summary>
    /// Create it with new Moment(t), because the defaults below are initializers that
    /// default(Moment) skips; that would give a shut eye, cold veins and a Size of 0. A clip names
    /// just the values it changes and leaves the others at rest.
    /// </summary>
    readonly record struct Moment(float Time)
    {
        /// <summary>How far the heart is swollen with blood.</summary>
        public float Swollen { get; init; }
        /// <summary>
        /// 0 is shut and 1 is open. Values above 1 stretch the eyeball a little, and Eye caps them.
        /// </summary>
        public float Lid { get; init; } = 1;

        /// <summary>How brightly the veins glow.</summary>
        public float Heat { get; init; } = 0.3f;

        /// <summary>How far the roots are raised.</summary>
        public float Reared { get; init; }
        /// <summary>
        /// Tilts the heart's frame in Build; the roots aren't in that frame and stay put.
        /// </summary>
        public float Lean { get; init; }
        /// <summary>
        /// Opens the sepals and also lengthens the plants in the crown, so both fold up together in
        /// sleep.
        /// </summary>
        public float Petals { get; init; } = 1;
        public float Size { get; init; } = 1;
        public Vector2 Look { get; init; }

        /// <summary>
        /// Scales a pixel count and keeps it at 1 or more, so small marks don't vanish. MathF.Round
        /// takes halves to the even number: at Size 0.5, 9 gives 4.5 and then 4, while 3 gives 1.5
        /// and then 2.
        /// </summary>
        public int Pixels(int count) => Math.Max(1, (int)MathF.Round(count * Size));
    }

    public override Picture Portrait()
    {
        // Used twice: the frame scales the solids, and Moment.Size scales the eye's marks, which
        // are pixel counts. Change only one and the eye no longer fits the heart.
        const float size = 0.5f;
        return Shoot(s => Build(s.At(V(0, 0, 0), null, size), new Moment(0) { Size = size }));
    }

    protected override void Plan()
    {
        Loop("idle", 10, 7, (s, t) => Build(s, Beating(t))).Plays(1, Beat);
        // The heart fills up until 0.4, then squeezes below its rest size at 0.6, just as the
        // roots stand highest and the eye opens widest. The last keys equal the Moment defaults,
        // so the clip ends in the rest pose.
        Play("summon", 9, t => new Moment(t)
            {
                Reared = Keys(t, (0, 0), (0.35f, 0.4f), (0.6f, 1), (1, 0)),
                Swollen = Keys(t, (0, 0), (0.4f, 0.9f), (0.6f, -0.4f), (1, 0)),
                Heat = Keys(t, (0, 0.3f), (0.5f, 1), (1, 0.3f)),
                Lid = Keys(t, (0, 1), (0.4f, 0.4f), (0.6f, 1.3f), (1, 1)),
            })
            .Steps(7, 7, 7, 10, 6, 8, 8, 7, 7)
            .Plays(3, Groan)
            .Shake(5, 2);
        // One Hop(t) drives all four values, so they rise and fall together. Where it is 1, Petals
        // is 1.4 and Heat is 0.8.
        Play("sprout", 8, t => new Moment(t)
            {
                Reared = 0.9f * Hop(t),
                Petals = 1 + 0.4f * Hop(t),
                Heat = 0.3f + 0.5f * Hop(t),
                Swollen = 0.4f * Hop(t),
            })
            .Steps(7)
            .Plays(2, Groan);
        Loop("sleep", 8, 12, (s, t) => Build(
                s,
                new Moment(t)
                {
                    Lid = 0,
                    Heat = 0.05f,
                    Petals = 0.25f,
                    Swollen = 0.12f * Wave(t),
                }
            ));
        // The first keys repeat the sleep pose (Lid 0, Heat 0.05, Petals 0.25), so change them
        // along with "sleep". The lid peeps open to 0.15, shuts again at 0.35 and then springs
        // open to 1.4.
        Play("wake", 9, t => new Moment(t)
            {
                Lid = Keys(t, (0, 0), (0.25f, 0.15f), (0.35f, 0), (0.55f, 1.4f), (1, 1)),
                Heat = Keys(t, (0, 0.05f), (0.6f, 1), (1, 0.3f)),
                Petals = Keys(t, (0, 0.25f), (0.6f, 1.4f), (1, 1)),
                Reared = Keys(t, (0, 0), (0.6f, 0.8f), (1, 0)),
                Swollen = Keys(t, (0, 0), (0.4f, -0.2f), (0.6f, 0.8f), (1, 0)),
            })
            .Steps(12, 10, 9, 9, 6, 16, 9, 8, 8)
            .Plays(5, Groan)
            .Shake(5, 2);
        Once("death", 14, 8, Wither).Steps(6, 6, 6, 7, 7, 7, 8, 8, 9, 9, 10, 10, 14, 40).Plays(0, Groan).Plays(7, Beat).Shake(0, 2);
        // Starts at the full recoil and dies away: the factor (1 - t) brings Swollen and Lean to
        // 0, while Lid reaches 1 and Heat 0.3, which are the defaults. The cosine takes radians,
        // so 9 * t gives about one and a half swings.
        Play("damage", 4, t => new Moment(t)
            {
                Swollen = -0.6f * (1 - t),
                Lid = 0.1f + 0.9f * t,
                Lean = 10 * MathF.Cos(9 * t) * (1 - t),
                Heat = 1 - 0.7f * t,
            })
            .Steps(4, 4, 5, 5);
    }

    /// <summary>
    /// For clips that are nothing but a changing pose. A clip that draws something extra, as
    /// "death" does, calls Once with its own drawing method.
    /// </summary>
    Clip Play(string name, int frames, Func<float, Moment> moment) => Once(name, frames, 6, (s, t) => Build(s, moment(t)));

    /// <summary>The rhythm of a heartbeat: two beats and a pause.</summary>
    static Moment Beating(float t)
    {
        // Two bell curves, centred on 0.15 and 0.42, the second 0.7 as strong. At t = 0.15 the sum
        // is about 1.01, so Swollen is 0.55 and Heat 0.75; at 0.42 it is about 0.71, and after 0.7
        // almost nothing is left.
        var beat = MathF.Exp(-60 * (t - 0.15f) * (t - 0.15f)) + 0.7f * MathF.Exp(-60 * (t - 0.42f) * (t - 0.42f));
        // The glance and the blink are short windows in t, so they show only if a frame falls
        // inside them; check this when the frame count changes. The blink stops at 0.1, which Eye
        // still draws as a narrow slit and not as a closed lid.
        return new Moment(t)
        {
            Swollen = 0.55f * beat,
            Heat = 0.25f + 0.5f * beat,
            Look = new Vector2(t is > 0.5f and < 0.8f ? 0.05f : 0, 0),
            Lid = t is > 0.86f and < 0.94f ? 0.1f : 1,
        };
    }

    static void Wither(Solids s, float t)
    {
        // What is left of the heart's life. It fades the tremble, heat, petals and sway together,
        // while the lid drops to 0 at once when t reaches 0.55.
        var left = 1 - InOut(t);
        Build(
            s,
            new Moment(t)
            {
                Swollen = -1.2f * InOut(t) + 0.8f * Wave(t * 4) * left,
                Lid = 1.2f * left * (t < 0.55f ? 1 : 0),
                Heat = 1.2f * left,
                Petals = 0.2f + left,
                Lean = 9 * Wave(t * 5) * left,
            }
        );
        // Sparks leave the dying heart.
        for (var i = 0; i < 8; i++)
        {
            // Each spark runs on its own clock and starts 0.07 later than the one before. Spark 0
            // lives until t is about 0.67; spark 7 starts near 0.33 and has own = 1.01 at t = 1,
            // so no spark is left in the last pose.
            var own = t * 1.5f - 0.07f * i;
            if (own is <= 0 or >= 1)
                continue;
            s.Part().Ball(V(1.1f * MathF.Sin(2.4f * i), 1.1f + 1.6f * own, 0.7f), 0.12f * (1 - own), Vein).Glow(4);
        }
    }

    static void Build(Solids s, Moment now)
    {
        Roots(s, now);
        // Swollen 1 makes the heart 10% wider and 7% taller; -0.6 makes it 0.94 wide and 0.96
        // tall. Depth follows wide too, so whatever sits on the surface must use the same factors.
        var (wide, tall) = (1 + 0.1f * now.Swollen, 1 + 0.07f * now.Swollen);
        var heart = s.At(V(0, 0.3f, 0), Turn(-8, 0, now.Lean));
        Sepals(heart, now);
        // Two lobes that run to a point in the ground.
        heart.Part().Egg(V(0, 0.78f * tall, 0), V(0.94f * wide, 0.72f * tall, 0.7f * wide), Flesh);
        // The lobes and the lower cone don't call Part(), so they join the egg above and melt into
        // one body. A Part() here would split them off.
        foreach (var side in (int[])[-1, 1])
            heart.Egg(V(side * 0.46f * wide, 1.2f * tall, 0), V(0.62f * wide, 0.58f * tall, 0.6f * wide), Flesh).Melt(0.12f);
        heart.Cone(V(0, 0.6f, 0.05f), V(0, -0.25f, 0.1f), 0.62f * wide, 0.2f, Flesh).Melt(0.15f);
        Veins(heart, now, wide, tall);
        Crown(heart, now, tall);
        // The eye's place follows tall and wide so that it stays on the skin as the heart beats.
        // Its own size doesn't change.
        Eye(heart.At(V(0, 0.86f * tall, 0.62f * wide), Turn(-20)), now);
    }

    static void Roots(Solids s, Moment now)
    {
        for (var i = 0; i < 7; i++)
        {
            // Seven roots from -1.95 to 1.95 radians, with 0 at the front, where the eye is. The
            // sine gives x and the cosine gives z, so the outermost pair points slightly
            // backwards.
            var angle = -1.95f + 0.65f * i;
            var (sin, cos) = MathF.SinCos(angle);
            // Even roots rise fully and odd ones only to 0.35, which keeps the front root (i = 3)
            // low, below the eye. With Reared at 1 the tips reach a height of 1.94 or about 0.7.
            var reared = now.Reared * (i % 2 == 0 ? 1 : 0.35f);
            var sway = 0.06f * Wave(now.Time, 0.17f * i);
            var knee = V((0.95f + 0.1f * (i % 2)) * sin, 0.42f + 0.7f * reared, 0.62f * cos - 0.1f);
            var tip = V((1.62f - 0.35f * reared + sway) * sin, 0.04f + 1.9f * reared, 1.0f * cos + sway);
            s.Part().Cone(V(0.4f * sin, 0.4f, 0.25f * cos), knee, 0.25f, 0.18f, Bark);
            s.Cone(knee, tip, 0.18f, 0.05f, Bark);
            foreach (var (part, high) in ((float, float)[])[(0.2f, 0.2f), (0.55f, 0.17f)])
            {
                var at = Mix(knee, tip, part);
                s.Part().Cone(at, at + V(0.05f * sin, high, 0.05f), 0.055f, 0.01f, Bone);
            }
            s.Part().Egg(knee + V(0, 0.13f, 0.02f), V(0.2f, 0.08f, 0.16f), Moss);
        }
    }

    static void Sepals(Solids heart, Moment now)
    {
        for (var i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(-1.6f + 0.64f * i);
            // Never closes fully: Petals 0 still leaves 0.35. Asleep, at 0.25, it is about 0.51,
            // which pulls the tips inwards and lifts them from 0.5 to 0.6.
            var open = 0.35f + 0.65f * now.Petals;
            heart
                .Part()
                .Blade(
                    V(0.4f * sin, 0.02f, 0.34f * cos),
                    V(1.2f * open * sin, 0.7f - 0.2f * open, 0.85f * open * cos),
                    V(0, 1, 0.3f),
                    0.3f,
                    0.03f,
                    i % 2 == 0 ? Moss : Green,
                    0.05f
                );
        }
    }

    static void Veins(Solids heart, Moment now, float wide, float tall)
    {
        // Tested from hot to cold, so the first match wins. The resting heat of 0.3 gives 3, sleep
        // at 0.05 gives 1, and a strong beat just reaches 5.
        var tone =
            now.Heat > 0.75f ? 5
            : now.Heat > 0.4f ? 4
            : now.Heat > 0.1f ? 3
            : 1;
        foreach (var side in (int[])[-1, 1])
        {
            // Each row is one piece of vein, from (x, y) to (toX, toY), written for one side
            // before swelling. Pieces meet because they repeat the same point, such as (0.72,
            // 1.25), so move a joint in every row that has it.
            foreach (
                var (x, y, toX, toY) in ((float, float, float, float)[])
                    [
                        (0.5f, 1.7f, 0.72f, 1.25f),
                        (0.72f, 1.25f, 0.6f, 0.75f),
                        (0.6f, 0.75f, 0.26f, 0.2f),
                        (0.72f, 1.25f, 0.98f, 0.95f),
                        (0.6f, 0.75f, 0.86f, 0.5f),
                    ]
            )
                heart.Part().Cone(Skin(side * x, y), Skin(side * toX, toY), 0.045f + 0.02f * now.Heat, 0.04f, Vein).Glow(tone);
        }

        // Lays a flat point on the curved front of the heart. Depth shrinks towards the sides: x =
        // 0 gives about 0.69 and x = 0.98 about 0.23, before swelling. Math.Max stops the square
        // root from getting a negative number once x passes about 1.04. Above 1.5 and below 0.4
        // the heart is thinner, hence the 0.78.
        Vector3 Skin(float x, float y) => V(x * wide, y * tall, 0.66f * wide * MathF.Sqrt(Math.Max(0, 1.08f - x * x)) * (y is > 1.5f or < 0.4f ? 0.78f : 1));
    }

    /// <summary>Cut blood vessels, with plants growing out of them.</summary>
    static void Crown(Solids heart, Moment now, float tall)
    {
        foreach (var (x, lean, size) in ((float, float, float)[])[(-0.36f, -0.25f, 0.2f), (0.06f, 0.05f, 0.25f), (0.46f, 0.3f, 0.17f)])
        {
            var mouth = V(x + lean, (1.7f + size) * tall + 0.2f, -0.05f);
            heart.Part().Cone(V(x, 1.5f * tall, -0.1f), mouth, size, size * 0.9f, Flesh).Lit(-0.15f);
            heart.Part().Hoop(mouth + V(0, 0.06f, 0), size * 0.85f, 0.07f, Flesh);
            // A much darker disc, narrower than the rim around it, makes the solid cone look like
            // an open tube.
            heart.Part().Drum(mouth, mouth + V(0, 0.07f, 0), size * 0.75f, size * 0.75f, Flesh).Lit(-0.9f);
            heart.Part().Cone(mouth, mouth + V(lean * 0.6f, 0.32f * now.Petals, 0.03f * Wave(now.Time)), 0.05f, 0.035f, Moss);
            foreach (var side in (int[])[-1, 1])
                heart
                    .Part()
                    .Blade(
                        mouth + V(lean * 0.6f, 0.3f * now.Petals, 0),
                        mouth + V(lean * 0.6f + 0.24f * side * now.Petals, 0.42f * now.Petals, 0.08f),
                        V(0, 0.5f, 1),
                        0.09f,
                        0.015f,
                        Green,
                        0.03f
                    );
        }
    }

    static void Eye(Solids eye, Moment now)
    {
        eye.Part().Egg(V(0, 0, -0.06f), V(0.46f, 0.36f, 0.2f), Flesh).Lit(-0.35f);
        // Below this limit the eye is drawn as a closed line. Above it the eyeball's height
        // follows Lid up to 1.15, and iris and pupil stop at 1, so wide eyes show more white. In a
        // blink at 0.1 the pixel heights cut down to 0, and Pixels lifts them to 1.
        if (now.Lid > 0.08f)
        {
            eye.Part().Egg(V(0, 0, 0.03f), V(0.37f, 0.27f * Math.Min(1.15f, now.Lid), 0.2f), Bone);
            // Iris, pupil and highlight each lie 0.01 further forward, with a larger last value,
            // so that they cover each other in this order.
            eye.Pixels(V(now.Look.X, now.Look.Y - 0.01f, 0.25f), Vein[3], now.Pixels(9), now.Pixels((int)(9 * Math.Min(1, now.Lid))), 0.3f);
            eye.Pixels(V(now.Look.X, now.Look.Y - 0.01f, 0.26f), Ink.Black, now.Pixels(3), now.Pixels((int)(8 * Math.Min(1, now.Lid))), 0.32f);
            eye.Pixels(V(now.Look.X - 0.09f, 0.07f, 0.27f), Ink.White, now.Pixels(2), now.Pixels(2), 0.34f);
        }
        else
        {
            // Nine marks form the closed lid. The i * i term lifts the ends to about 0.06 while
            // the middle stays at -0.04, so the line sags.
            for (var i = -4; i <= 4; i++)
                eye.Pixels(V(0.075f * i, -0.04f + 0.006f * i * i, 0.18f), Ink.Black, now.Pixels(3), 1, 0.3f);
        }
        // Eyelashes made of thorns.
        foreach (var side in (int[])[-1, 0, 1])
            eye.Part().Cone(V(0.24f * side, 0.27f, 0.04f), V(0.36f * side, 0.5f, 0.16f), 0.06f, 0.01f, Bone);
    }
}
