/*
 * Plans and draws a flying dragon whose colours a subclass may replace. Plan feeds Build with
 * plain numbers instead of a pose: t drives wings and tail, nod tilts the body, and mouth, glow
 * and breath control the fire. Build works in a body space that bobs and tilts as a whole, and
 * places the head in a space of its own within it. A subclass adds its variations and then calls
 * this Plan for the animations.
 */
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A young dragon that flies and aims badly, but breathes fire over a wide area.</summary>
public abstract class Whelp : Monster
{
    /// <summary>
    /// Build reads both ramps through these properties, so an override recolours the dragon without
    /// touching the drawing code.
    /// </summary>
    protected virtual Ramp Scales { get; } = new("whelp scales", 0x4c1430, 0x902a38, 0xd44c3c, 0xf88c4c, 0xffd08c);
    protected virtual Ramp Skin { get; } = new("whelp wings", 0x5c2c20, 0xa45c28, 0xe89c38, 0xfcd060, 0xfff4ac);

    protected override int Width => 128;
    protected override int Height => 128;

    protected override void Plan()
    {
        Loop("idle", 8, 5, (s, t) => Build(s, t, 0, 0));
        Loop("walk", 8, 4, (s, t) => Build(s, t, 14, 0));
        Once("meleeattack", 7, 4, (s, t) =>
                Build(s, t, Keys(t, (0, 0), (0.4f, -24), (0.6f, 34), (1, 0)), Keys(t, (0, 0), (0.4f, 0.6f), (0.55f, 1), (0.7f, 0), (1, 0)))
            )
            .Steps(5, 5, 18, 4, 4, 8, 6)
            .Strikes(4, warns: 2)
            .Plays(4, MonsterNoise.Bite)
            .Lunges(3, 0, -0.2f)
            .Lunges(4, 0, -0.35f);
        Once("specialStart", 5, 7, (s, t) => Build(s, t, Keys(t, (0, 0), (0.7f, -26), (1, -28)), 0.2f, t))
            .Steps(7, 8, 10, 12, 16)
            .Plays(1, MonsterNoise.Shadow);
        // Passing t * 2 gives two wing beats in a loop. The attack events and hits at 1 and 4 lie
        // half a loop of six apart.
        Loop("specialCycle", 6, 4, (s, t) => Build(s, t * 2, 20, 1, 1, true, 1 + 0.1f * Wave(t)))
            .On(1, "EnableAttack")
            .On(4, "EnableAttack")
            .Hits(1, 0, -0.75f, 0.55f)
            .Hits(4, 0, -0.75f, 0.55f);
        // Nod, mouth and glow start at the 20, 1 and 1 of specialCycle and run down to rest.
        Once("specialEnd", 4, 6, (s, t) => Build(s, t, 20 * (1 - t), 1 - t, 1 - t));
        Once("surprise", 4, 6, (s, t) => Build(s, t, -20 * Hop(t), 1)).Plays(0, MonsterNoise.Startled);
        // The time given to Build is fixed at 0.25, so the wings stop beating while the body drops
        // and rolls over.
        Once("deathFallback", 6, 5, (s, t) => Build(s.At(V(0, -0.5f * t, 0), Turn(0, 0, 80 * t)), 0.25f, 10, 0.6f, 0, t < 0.4f)).Steps(4, 5, 5, 5, 5, 20);
    }

    /// <summary>
    /// Mouth and glow run from 0 to 1. With the default breath of 0 no fire is drawn.
    /// </summary>
    void Build(Solids s, float t, float nod, float mouth, float glow = 0, bool awake = true, float breath = 0)
    {
        var body = s.At(V(0, 0.62f + 0.06f * Wave(t, 0.2f), 0), Turn(nod));
        foreach (var side in (int[])[-1, 1])
        {
            var beat = Wave(t);
            var root = V(side * 0.16f, 0.16f, -0.12f);
            var wrist = V(side * 0.5f, 0.42f + 0.18f * beat, -0.2f);
            var tips = new[]
            {
                V(side * 0.95f, 0.34f + 0.3f * beat, -0.24f),
                V(side * 0.78f, 0.04f + 0.16f * beat, -0.26f),
                V(side * 0.42f, -0.1f + 0.06f * beat, -0.24f),
            };
            body.Part();
            var edge = tips[0];
            // Stretches skin between neighbouring tips, two panels for three tips. The outer end
            // stops at 85 percent of the way to their middle, so the edge of the wing curves in
            // between the fingers.
            foreach (var tip in tips[1..])
            {
                var middle = (tip + edge) / 2;
                var wide = (tip - edge).Length() / 2;
                body.Cloth(V(0, 0.2f, 1), Skin, (wrist, 0.03f), (Mix(wrist, middle, 0.85f), wide * 0.95f));
                edge = tip;
            }
            foreach (var tip in tips)
                body.Part().Cone(wrist, tip, 0.032f, 0.014f, Scales);
            body.Part().Cone(root, wrist, 0.06f, 0.045f, Scales);
            body.Part().Cone(V(side * 0.15f, -0.16f, 0), V(side * 0.18f, -0.32f, 0.1f), 0.075f, 0.05f, Scales);
        }
        var at = V(0, -0.05f, -0.2f);
        // Each piece starts where the last one ended, and the growing offset sends a wave down the
        // tail. The start radius is 0.12 - 0.02 * i, which would reach 0 with a sixth piece.
        for (var i = 1; i <= 5; i++)
        {
            var to = V(0.12f * Wave(t, i * 0.12f), -0.05f - 0.07f * i, -0.2f - 0.13f * i);
            body.Part().Cone(at, to, 0.12f - 0.02f * i, 0.1f - 0.017f * i, Scales);
            at = to;
        }
        body.Part().Egg(V(0, 0, -0.04f), V(0.23f, 0.24f, 0.25f), Scales);
        body.Part().Egg(V(0, -0.04f, 0.1f), V(0.15f, 0.19f, 0.14f), Skin).Lit(0.5f * glow);
        // The head takes back part of the body's tilt. With nod 20 it turns by -26 within the
        // body, which leaves -6 in all, so the face stays up.
        var head = body.Part().At(body.Snap(V(0, 0.33f, 0.18f)), Turn(-18 - nod * 0.4f));
        head.Egg(V(0, 0, 0), V(0.2f, 0.17f, 0.18f), Scales);
        head.Cone(V(0, -0.02f, 0.1f), V(0, -0.05f, 0.28f), 0.13f, 0.1f, Scales).Melt(0.03f);
        if (mouth > 0.1f)
            head.Part()
                .Cone(
                    V(0, -0.12f - 0.03f * mouth, 0.14f),
                    V(0, -0.14f - 0.05f * mouth, 0.27f),
                    0.06f + 0.03f * mouth,
                    0.05f + 0.03f * mouth,
                    glow > 0.3f ? Fire : Red
                )
                .Glow(glow > 0.3f ? 4 : 2);
        for (var i = 0; i < 7 && breath > 0; i++)
        {
            // The remainder is taken before i is added, so a puff drifts to the place of the next
            // one and the row repeats without a jump. With i = 3 and t = 0.25 it is 3.5 / 7 = 0.5.
            var far = (i + t * 2 % 1) / 7;
            head.Part()
                .Ball(V(0.07f * Wave(t, 0.3f * i), -0.14f - 0.75f * far, 0.36f + 0.5f * far), (0.06f + 0.16f * far) * breath, Fire)
                .Glow(5 - (int)(3 * far));
        }
        foreach (var side in (int[])[-1, 1])
        {
            head.Part().Cone(V(side * 0.12f, 0.12f, -0.04f), V(side * 0.2f, 0.32f, -0.14f), 0.045f, 0.012f, Bone);
            head.Pixels(V(side * 0.1f, 0.05f, 0.17f), awake ? Gold[5] : Ink.Black, 3, awake ? 3 : 1, 0.12f);
            if (awake)
                head.Pixels(V(side * 0.095f, 0.045f, 0.18f), Ink.Black, 1, 2, 0.14f);
        }
    }
}
