/*
 * Draws a slime that moves by being pressed and stretched, with a flower on top. Plan turns the
 * time of each clip into a stretch and a height for Build, and the death clip uses Melt instead.
 * Both draw the body in Jelly and finish with Crown. These two members are virtual, so a subclass
 * can change the colour and the decoration and keep the motion.
 */
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A slime with a flower on its head.</summary>
public class MeadowSlime : Monster
{
    public override int Number => 4;

    public override IEnumerable<(int Number, (Ramp From, Ramp To)[] Colours)> Kin => [(150, [(Jelly, Blue), (Pink, Yellow)])];

    /// <summary>
    /// Kin and the variations read this too, so an override also changes which ramp they recolour.
    /// </summary>
    protected virtual Ramp Jelly => Slime;

    protected override void Plan()
    {
        Variation((Jelly, Blue), (Pink, Yellow));
        Variation((Jelly, Purple), (Pink, White));
        Loop("idle", 6, 8, (s, t) => Build(s, 0.08f * Wave(t), 0, t));
        // The slime presses itself flat on the ground for the first quarter, then leaps. (t -
        // 0.25) / 0.75 stretches the remaining time to run from 0 to 1.
        Loop("walk", 8, 5, (s, t) =>
            Build(s, t < 0.25f ? -0.4f * Hop(t * 4) : 0.35f * Hop((t - 0.25f) / 0.75f), t < 0.25f ? 0 : 0.3f * Hop((t - 0.25f) / 0.75f), t)
        );
        // It crouches until 0.3, shoots up to 0.4 at 0.45, splashes flat at 0.58 and springs back
        // a little before it rests. The height is 0 again at 0.58, so the flattest shape meets the
        // ground.
        Once("meleeattack", 8, 4, (s, t) =>
                Build(
                    s,
                    Keys(t, (0, 0), (0.3f, -0.55f), (0.45f, 0.7f), (0.58f, -0.6f), (0.75f, 0.25f), (1, 0)),
                    Keys(t, (0, 0), (0.3f, 0), (0.45f, 0.4f), (0.58f, 0), (1, 0)),
                    t,
                    t is > 0.25f and < 0.7f
                )
            )
            .Steps(5, 5, 18, 4, 4, 6, 5, 5)
            .Strikes(4, warns: 2)
            .Plays(4, MonsterNoise.Squish)
            .Lunges(3, 0, -0.3f)
            .Lunges(4, 0, -0.5f)
            .Lunges(5, 0, -0.35f)
            .Lunges(6, 0, -0.15f);
        Once("surprise", 4, 6, (s, t) => Build(s, 0.6f * Hop(t), 0.35f * Hop(t), t, true)).Plays(0, MonsterNoise.Startled);
        Once("deathFallback", 6, 5, (s, t) => Melt(s, t)).Steps(4, 4, 4, 5, 5, 20);
    }

    /// <param name="stretch">Above 0 the slime is stretched upwards, below 0 it is pressed flat.</param>
    void Build(Solids s, float stretch, float up, float t, bool open = false)
    {
        // Width and height change in opposite directions, so the slime seems to keep its bulk: a
        // stretch of 0.7 gives 0.216 by 0.366, and -0.6 gives 0.372 by 0.132.
        var (wide, high) = (0.3f * (1 - 0.4f * stretch), 0.24f * (1 + 0.75f * stretch));
        var middle = V(0, high * 0.9f + up, 0);
        s.Egg(middle, V(wide, high, wide * 0.92f), Jelly);
        // The lower egg ends at the same depth as the upper one, a tenth of high below the foot,
        // and gives the slime a broad base.
        s.Egg(middle - V(0, high * 0.55f, 0), V(wide * 1.15f, high * 0.45f, wide * 1.05f), Jelly).Melt(0.06f);
        s.Pixels(middle + V(-wide * 0.45f, high * 0.55f, wide * 0.6f), Ink.White, 3, 2, 0.2f);
        s.Pixels(middle + V(-wide * 0.62f, high * 0.25f, wide * 0.6f), Ink.White, 1, 1, 0.2f);
        foreach (var side in (int[])[-1, 1])
            s.Pixels(middle + V(side * 0.1f, 0.02f, wide * 0.9f), Ink.Black, 2, open ? 3 : 2, 0.2f);
        s.Pixels(middle + V(0, -0.08f, wide * 0.95f), Ink.Black, open ? 4 : 2, open ? 3 : 1, 0.2f);
        Crown(s, middle + V(0, high * 0.92f, 0), Wave(t, -0.15f));
    }

    /// <summary>The decoration on the slime's head.</summary>
    protected virtual void Crown(Solids s, System.Numerics.Vector3 top, float sway)
    {
        // Only the flower moves with the sway. The stem's lower end stays in place, so the stem
        // leans.
        var flower = top + V(0.05f * sway, 0.15f, 0.02f);
        s.Part().Cone(top - V(0, 0.04f, 0), flower, 0.016f, 0.014f, Leaf).NoShadow();
        s.Part().Egg(top + V(0.08f, 0.05f, 0.02f), V(0.07f, 0.022f, 0.035f), Leaf, Turn(0, 0, -25)).NoShadow();
        for (var i = 0; i < 5; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 5 + 0.3f);
            s.Ball(flower + V(0.055f * sin, 0.05f * cos, 0.02f), 0.036f, Pink).NoShadow();
        }
        // The centre lies further forward than the petals, which would otherwise cover it.
        s.Part().Ball(flower + V(0, 0, 0.045f), 0.03f, Gold).NoShadow();
    }

    void Melt(Solids s, float t)
    {
        // The body is flat from about t = 0.67 and the drops land at about 0.71, so the rest of
        // the clip shows a still puddle.
        var flat = InOut(Math.Min(1, t * 1.5f));
        var up = 0.25f * Hop(Math.Min(1, t * 1.4f));
        s.Egg(V(0, 0.03f + 0.14f * (1 - flat), 0), V(0.3f + 0.16f * flat, 0.03f + 0.2f * (1 - flat), 0.28f + 0.1f * flat), Jelly);
        for (var i = 0; i < 5; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 5 + 0.4f);
            var far = 0.2f + 0.36f * flat;
            // The drops move outwards from 0.2 to 0.56 and shrink from 1.1 to 0.7 of their size.
            s.Egg(V(far * sin, 0.04f + up, far * cos * 0.8f), V(0.07f, 0.045f, 0.06f) * (1.1f - 0.4f * flat), Jelly);
        }
        // The flower sinks with the body but is thrown up with the drops, and its lean swings from
        // 1 to -2.
        Crown(s, V(0.05f * flat, 0.36f * (1 - flat) + 0.04f + up, 0), 1 - 3 * flat);
    }
}
