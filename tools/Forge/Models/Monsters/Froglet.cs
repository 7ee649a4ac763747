/*
 * Draws a frog that squashes, stretches and leaps. The clips in Plan turn the time t into a
 * stretch, a height and a mouth opening, and Build works out the whole figure from these. The legs
 * are worked out from the height, so a clip never has to place them itself.
 */
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A small frog, one of the frog king's subjects.</summary>
public sealed class Froglet : Monster
{
    static readonly Ramp Wet = new("wet green", 0x12403c, 0x1c6c4c, 0x38a050, 0x84d45c, 0xdcf894);

    public override int Number => 1012;

    protected override void Plan()
    {
        Variation((Wet, Orange));
        Fallen();
        Loop("idle", 6, 8, (s, t) => Build(s, 0.05f * Wave(t), 0, 0, t));
        // For the first quarter the frog crouches on the ground. The rest of the clip is stretched
        // back to 0 to 1 for the hop, while the body eases from about 0.19 to 0.
        Loop("walk", 8, 4, (s, t) => Build(s, t < 0.25f ? -0.25f : 0.25f * (1 - t), t < 0.25f ? 0 : 0.42f * Hop((t - 0.25f) / 0.75f), 0, t));
        // The tracks are stretch, height and mouth. The squash of -0.3 at 0.7 comes just after the
        // height is back at 0 at 0.66, so it reads as the landing.
        Once("meleeattack", 7, 4, (s, t) =>
                Build(
                    s,
                    Keys(t, (0, 0), (0.35f, -0.35f), (0.5f, 0.4f), (0.7f, -0.3f), (1, 0)),
                    Keys(t, (0, 0), (0.35f, 0), (0.5f, 0.35f), (0.66f, 0), (1, 0)),
                    Keys(t, (0, 0), (0.35f, 0.3f), (0.5f, 1), (1, 0)),
                    t
                )
            )
            .Steps(6, 6, 16, 4, 4, 6, 6)
            .Strikes(4, warns: 2)
            .Plays(4, MonsterNoise.Bite)
            .Lunges(3, 0, -0.3f)
            .Lunges(4, 0, -0.45f)
            .Lunges(5, 0, -0.2f);
        Once("surprise", 4, 6, (s, t) => Build(s, 0.3f * Hop(t), 0.4f * Hop(t), 0.6f, t)).Plays(0, MonsterNoise.Startled);
        // Hop and turn share one clock that stops at two thirds of the clip; after that the frog
        // lies still on its back.
        Once("deathFallback", 6, 5, (s, t) =>
                Build(s.At(V(0, 0.3f * Hop(Math.Min(1, t * 1.5f)), 0), Turn(-170 * Math.Min(1, t * 1.5f))), -0.2f, 0, 0.5f, t, false)
            )
            .Steps(4, 4, 4, 5, 5, 20);
    }

    static void Build(Solids s, float stretch, float up, float mouth, float t, bool awake = true)
    {
        // A taller frog is a narrower one: a stretch of 0.4 gives 1.4 tall and 0.84 wide, and
        // -0.35 gives 0.65 and 1.14.
        var (wide, tall) = (1 - 0.4f * stretch, 1 + stretch);
        var body = s.At(V(0, up, 0));
        foreach (var side in (int[])[-1, 1])
        {
            // The foot is counted from the raised body, so it trails in a leap. At up = 0.4 it
            // moves out to 0.348, down to -0.08 and back to -0.1.
            var foot = V(side * (0.3f + 0.12f * up), 0.04f - 0.3f * up, 0.1f - 0.5f * up);
            body.Part().Cone(V(side * 0.2f, 0.16f, -0.04f), V(side * 0.34f, 0.2f - 0.1f * up, 0.02f), 0.12f, 0.08f, Wet);
            body.Cone(V(side * 0.34f, 0.2f - 0.1f * up, 0.02f), foot, 0.07f, 0.05f, Wet);
            body.Part().Egg(foot + V(0, 0, 0.07f), V(0.08f, 0.03f, 0.1f), Orange);
            body.Part().Cone(V(side * 0.16f, 0.18f, 0.15f), V(side * 0.17f, 0.04f, 0.27f), 0.05f, 0.045f, Wet);
        }
        body.Part().Egg(V(0, 0.22f * tall, 0.02f), V(0.26f * wide, 0.19f * tall, 0.23f), Wet);
        body.Part().Egg(V(0, 0.16f * tall, 0.13f), V(0.2f * wide, 0.13f * tall, 0.14f), Bone);
        // The head rides on the stretched body, but of its own size only the width changes.
        var head = body.Part().At(body.Snap(V(0, 0.42f * tall, 0.1f)));
        head.Egg(V(0, 0, 0), V(0.27f * wide, 0.14f, 0.2f), Wet);
        foreach (var side in (int[])[-1, 1])
        {
            head.Part().Ball(V(side * 0.15f, 0.14f, 0.02f), 0.095f, Wet);
            // A closed eye is a single row in the skin's own ramp, without a pupil.
            head.Pixels(V(side * 0.15f, 0.14f, 0.12f), awake ? Gold[5] : Wet[1], 3, awake ? 3 : 1, 0.12f);
            if (awake)
                head.Pixels(V(side * 0.145f, 0.135f, 0.13f), Ink.Black, 2, 1, 0.14f);
        }
        head.Pixels(V(0, -0.03f - 0.04f * mouth, 0.21f), Ink.Black, 9, 1 + (int)(4 * mouth), 0.14f);
        // The tongue needs a mouth of more than 0.5: the surprise at 0.6 shows it, the death at
        // exactly 0.5 does not.
        if (mouth > 0.5f)
            head.Part().Cone(V(0, -0.06f, 0.2f), V(0, -0.1f, 0.36f), 0.045f, 0.055f, Pink);
    }
}
