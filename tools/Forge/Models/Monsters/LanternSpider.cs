/*
 * Draws an eight-legged spider that carries a lamp on its back. Plan describes each clip by a few
 * numbers: the lift of the body, the pace, the nod, the swelling and the glow. Build places the
 * legs first and then the body in a space of its own that nods, so the feet stay where they are
 * while the body pitches. The death clip turns the space around both, so legs and body roll over
 * together.
 */
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A spider that hangs lights in its web and waits for travellers.</summary>
public sealed class LanternSpider : Monster
{
    static readonly Ramp Shell = new("spider shell", 0x201638, 0x3c2a58, 0x604480, 0x9470b0, 0xd8b8e4);
    static readonly Ramp Lamp = new("spider lamp", 0x845018, 0xd08c20, 0xfcc83c, 0xfff08c, 0xfffff0);

    public override int Number => 21;

    /// <summary>
    /// At rest the lamp reaches 0.68 and the knees 0.5, well above the large eyes at 0.35.
    /// </summary>
    public override int AboveFace => 8;

    protected override void Plan()
    {
        Variation((Shell, Leather), (Lamp, Venom));
        Variation((Shell, Red), (Lamp, Ice));
        Fallen();
        Loop("idle", 6, 8, (s, t) => Build(s, 0.03f * Wave(t), 0, t, 0));
        Loop("walk", 8, 3, (s, t) => Build(s, 0.03f * MathF.Abs(Wave(t)), 1, t, 0));
        Once("meleeattack", 7, 4, (s, t) =>
                Build(s, Keys(t, (0, 0), (0.4f, 0.2f), (0.6f, -0.04f), (1, 0)), 0, t, Keys(t, (0, 0), (0.4f, -25), (0.6f, 22), (1, 0)))
            )
            .Steps(5, 5, 18, 4, 4, 7, 6)
            .Strikes(4, warns: 2)
            .Plays(4, MonsterNoise.Bite)
            .Lunges(3, 0, -0.2f)
            .Lunges(4, 0, -0.35f)
            .Lunges(5, 0, -0.15f);
        // The body pitches to 35 and then snaps back to -12 as the shot leaves, while the abdomen
        // swells and shrinks.
        Once("rangeattack", 7, 5, (s, t) => Build(s, 0.1f * Hop(t), 0, t, Keys(t, (0, 0), (0.45f, 35), (0.6f, -12), (1, 0)), 0.4f * Hop(t)))
            .Steps(6, 7, 14, 4, 8, 7, 6)
            .On(3, "ProjectileShoot")
            .Plays(3, MonsterNoise.Squish);
        Once("surprise", 4, 6, (s, t) => Build(s, 0.4f * Hop(t), 0, t, -15)).Plays(0, MonsterNoise.Startled);
        // Math.Min ends the roll at about t = 0.71, after which the spider lies still. A pace and
        // time of 0 freeze the legs and the flicker. Once t passes 0.6 the glow is below 0.4, and
        // lamp and eyes go dark.
        Once("deathFallback", 6, 5, (s, t) =>
                Build(s.At(V(0, 0.4f * Hop(Math.Min(1, t * 1.4f)), 0), Turn(-175 * Math.Min(1, t * 1.4f))), -0.05f, 0, 0, 0, 0, 1 - t)
            )
            .Steps(4, 4, 4, 5, 5, 20);
    }

    /// <param name="up">How far the legs lift the body.</param>
    /// <param name="pace">0 when the spider stands, 1 when it runs.</param>
    /// <param name="glow">How brightly the lantern still shines, from 1 to 0.</param>
    static void Build(Solids s, float up, float pace, float t, float nod, float swell = 0, float glow = 1)
    {
        foreach (var side in (int[])[-1, 1])
        {
            for (var i = 0; i < 4; i++)
            {
                // The offsets differ by 0.25 from leg to leg and by 0.24 between the sides, so the
                // legs do not step together. At pace 0 the step is 0 and the feet stand still.
                var step = pace * Wave(t, i * 0.25f + side * 0.12f);
                var root = V(side * 0.13f, 0.26f + up, 0.1f - 0.09f * i);
                // A foot rises only while step is positive. While it is negative the foot slides
                // back at a height of 0.02 and never sinks into the ground. The lift of the body
                // is left out here, so the feet stay down when the body rises.
                var foot = V(side * (0.52f + 0.04f * (i % 2)), 0.02f + 0.08f * Math.Max(0, step), 0.36f - 0.26f * i + 0.1f * step);
                var knee = V(side * 0.42f, 0.5f + up, (root.Z + foot.Z) / 2);
                s.Part().Cone(root, knee, 0.045f, 0.04f, Shell);
                s.Cone(knee, foot, 0.04f, 0.015f, Shell);
            }
        }
        var body = s.At(V(0, 0.27f + up, 0), Turn(nod));
        body.Part().Egg(V(0, 0.16f, -0.28f), V(0.27f + 0.05f * swell, 0.25f + 0.05f * swell, 0.28f), Shell);
        // While the lamp is lit, its glow flickers between 3 and 4: t = 0.1 gives 3 and t = 0.3
        // gives 4.
        body.Part().Egg(V(0, 0.24f, -0.2f), V(0.17f, 0.17f, 0.2f), Lamp).Glow(glow < 0.4f ? 1 : 3 + (int)(t * 5) % 2);
        foreach (var x in (float[])[-0.1f, 0.1f])
            body.Part().Cone(V(x, 0.4f, -0.34f), V(x * 1.3f, 0.2f, 0.01f), 0.022f, 0.022f, Shell);
        body.Part().Egg(V(0, 0.02f, 0.08f), V(0.19f, 0.15f, 0.17f), Shell);
        foreach (var side in (int[])[-1, 1])
        {
            body.Pixels(V(side * 0.06f, 0.08f, 0.23f), glow < 0.4f ? Shell[1] : Lamp[5], 2, 2, 0.14f);
            body.Pixels(V(side * 0.13f, 0.12f, 0.19f), glow < 0.4f ? Shell[1] : Lamp[4], 1, 1, 0.14f);
            body.Part().Cone(V(side * 0.06f, -0.04f, 0.22f), V(side * 0.05f, -0.15f, 0.27f), 0.035f, 0.01f, Bone);
        }
    }
}
