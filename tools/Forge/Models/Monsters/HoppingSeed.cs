/*
 * Draws a seed with a face and two leaves, which hops by being squashed and stretched. Plan turns
 * the time t of each clip into a height, a stretch and a sway, and Build derives the whole shape
 * from these. The death clip leaves them at 0 and instead moves and turns the space that Build
 * draws in.
 */
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A seed that hops along the road.</summary>
public sealed class HoppingSeed : Monster
{
    public override int Number => 154;

    public override IEnumerable<(int Number, (Ramp From, Ramp To)[] Colours)> Kin => [(155, [(Wood, Yellow), (Leaf, Pink)])];

    protected override void Plan()
    {
        Variation((Wood, Yellow), (Leaf, Pink));
        Fallen();
        Loop("idle", 6, 8, (s, t) => Build(s, 0, 0.06f * Wave(t), 6 * Wave(t)));
        // The first quarter is a crouch on the ground, and the rest is the leap. (t - 0.25) / 0.75
        // runs from 0 to 1 over that rest, so t = 0.625 is the middle of the leap.
        Loop("walk", 8, 4, (s, t) =>
            Build(s, t < 0.25f ? 0 : 0.3f * Hop((t - 0.25f) / 0.75f), t < 0.25f ? -0.3f * Hop(t * 4) : 0.2f * Hop((t - 0.25f) / 0.75f), 10 * Wave(t))
        );
        Once("surprise", 5, 5, (s, t) => Build(s, 0.4f * Hop(t), 0.25f * Hop(t), 0, true)).Plays(0, MonsterNoise.Startled);
        // The seed turns about its foot, so 0.16 * t lifts it as it tips over. Otherwise its half
        // width of 0.17 would end up below the ground.
        Once("deathFallback", 5, 5, (s, t) => Build(s.At(V(0, 0.2f * Hop(t) + 0.16f * t, 0), Turn(0, 0, -90 * InOut(t))), 0, 0, 0)).Steps(4, 4, 4, 4, 16);
    }

    static void Build(Solids solids, float up, float stretch, float sway, bool awake = false)
    {
        // Stretching makes the seed thinner and pressing makes it wider: a stretch of -0.3 gives
        // about 0.196 by 0.161. The middle lies exactly high above the foot, so the seed stands on
        // the ground at any stretch.
        var (wide, high) = (0.17f * (1 - 0.5f * stretch), 0.23f * (1 + stretch));
        var s = solids.At(V(0, up, 0), Turn(0, 0, sway * 0.4f));
        var middle = V(0, high, 0);
        s.Egg(middle, V(wide, high, wide * 0.9f), Wood);
        s.Cone(middle + V(0, high * 0.5f, 0), middle + V(0, high * 1.15f, 0), wide * 0.62f, 0.03f, Wood).Melt(0.05f);
        foreach (var side in (int[])[-1, 1])
            s.Part().Egg(middle + V(side * wide * 0.62f, 0.02f, wide * 0.55f), V(0.02f, high * 0.7f, 0.02f), Bone).NoShadow();
        var tip = middle + V(0, high * 1.12f, 0);
        // The leaves add the full sway to the 0.4 that the body already has, so they swing further
        // than the seed.
        foreach (var side in (int[])[-1, 1])
            s.Part().Egg(tip + V(side * 0.1f, 0.06f + 0.002f * side * sway, 0), V(0.1f, 0.03f, 0.05f), Leaf, Turn(0, 0, side * 28 + sway));
        s.Part().Ball(tip + V(0, 0.03f, 0.01f), 0.03f, Leaf);
        foreach (var side in (int[])[-1, 1])
        {
            // The body reaches only 0.9 * wide forwards, so at z = wide the eyes are not buried in
            // it.
            s.Pixels(middle + V(side * 0.06f, 0.01f, wide), Ink.Black, 2, awake ? 4 : 3, 0.1f);
            s.Pixels(middle + V(side * 0.06f - 0.01f, 0.03f, wide + 0.01f), Ink.White, 1, 1, 0.12f);
        }
        s.Pixels(middle + V(0, -0.07f, wide), Ink.Black, awake ? 3 : 2, awake ? 3 : 1, 0.1f);
    }
}
