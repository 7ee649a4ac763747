/*
 * Draws a bat whose every pose comes down to a few numbers: wing position, height, nod, and
 * whether the mouth and eyes are open. The clips in Plan work these out from the time t and hand
 * them to Build, which draws the wings first and the body after them. Both hang from one middle
 * point, so the height carries the whole bat. The nod turns the body only.
 */
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A bat with huge ears. It hovers, then folds its wings and drops.</summary>
public sealed class DuskBat : Monster
{
    public override int Number => 35;

    protected override void Plan()
    {
        Variation((Purple, Red), (Navy, BlackHair));
        Variation((Purple, Green), (Navy, BrownFur));
        Fallen();
        // The height subtracts its wave while the wings add theirs, so the body sinks to 0.70 when
        // its wave is at 1 and lifts to 0.80 at -1.
        Loop("idle", 6, 4, (s, t) => Build(s, Wave(t), 0.75f - 0.05f * Wave(t, 0.1f), 0));
        Loop("walk", 6, 3, (s, t) => Build(s, Wave(t), 0.75f - 0.07f * Wave(t, 0.1f), 14));
        // Three tracks run side by side: wings, height and nod. The bat climbs and leans back
        // until about 0.42, then drops from 1.02 to 0.3 as the nod swings from -25 to 45. Frame 4
        // carries the strike, the bite and the longest lunge, so retiming the keys means checking
        // that frame too.
        Once("meleeattack", 8, 4, (s, t) =>
                Build(
                    s,
                    Keys(t, (0, 0), (0.3f, 1.4f), (0.42f, 1.5f), (0.55f, -1.6f), (0.7f, -0.5f), (0.85f, 1), (1, 0)),
                    Keys(t, (0, 0.75f), (0.3f, 1), (0.42f, 1.02f), (0.56f, 0.3f), (0.7f, 0.4f), (1, 0.75f)),
                    Keys(t, (0, 0), (0.4f, -25), (0.55f, 45), (1, 0)),
                    t is > 0.25f and < 0.75f
                )
            )
            .Steps(4, 4, 17, 4, 3, 5, 5, 4)
            .Strikes(4, warns: 2)
            .Plays(4, MonsterNoise.Bite)
            .Lunges(4, 0, -0.35f)
            .Lunges(5, 0, -0.25f)
            .Lunges(6, 0, -0.1f);
        Once("surprise", 4, 5, (s, t) => Build(s, 1.5f * Wave(t * 2), 0.75f + 0.2f * Hop(t), -15, true)).Plays(0, MonsterNoise.Startled);
        // The squared time makes the fall gather speed: the height is 0.8 at the start, 0.475 at t
        // = 0.5, and rests at 0.14 from about t = 0.71.
        Once("death", 6, 4, (s, t) =>
                Build(
                    s.At(V(0, 0, 0), Turn(-70 * InOut(t), 0, 25 * t)),
                    Keys(t, (0, 1.5f), (0.5f, 1), (1, -0.2f)),
                    Math.Max(0.14f, 0.8f - 1.3f * t * t),
                    -20,
                    mouth: false,
                    awake: false
                )
            )
            .Steps(4, 4, 4, 4, 4, 18);
    }

    /// <param name="flap">The position of the wings: 1 is up, -1 is down.</param>
    static void Build(Solids s, float flap, float high, float nod, bool mouth = false, bool awake = true)
    {
        var middle = V(0, high, 0);
        foreach (var side in (int[])[-1, 1])
        {
            var shoulder = middle + V(side * 0.1f, 0.05f, -0.03f);
            // Each joint is counted from the one before, so flap bends the wing twice. At 1 the
            // wrist is 0.21 above the shoulder and the tip 0.14 above the wrist; at -1 they are
            // 0.11 and 0.26 below. Clips may pass values beyond 1, such as 1.5.
            var wrist = shoulder + V(side * 0.24f, 0.16f * flap + 0.05f, -0.04f);
            var tip = wrist + V(side * (0.26f - 0.05f * MathF.Abs(flap)), 0.2f * flap - 0.06f, -0.02f);
            s.Part();
            s.Cloth(V(0, 0.3f, 1), Purple, (shoulder - V(0, 0.05f, 0), 0.13f), (wrist - V(0, 0.07f, 0), 0.14f), (tip - V(0, 0.03f, 0), 0.02f));
            s.Cone(shoulder, wrist, 0.03f, 0.026f, Navy);
            s.Cone(wrist, tip, 0.026f, 0.01f, Navy);
            s.Cone(wrist, wrist + V(side * 0.06f, -0.2f, 0), 0.018f, 0.008f, Navy);
        }
        // A nod of 0 still leaves the body turned by -20; the attack's 45 becomes 25.
        var body = s.Part().At(s.Snap(middle), Turn(nod - 20));
        body.Egg(V(0, -0.02f, 0), V(0.14f, 0.16f, 0.13f), Navy);
        foreach (var side in (int[])[-1, 1])
        {
            body.Part().Cone(V(side * 0.08f, 0.1f, 0), V(side * 0.17f, 0.33f, -0.02f), 0.07f, 0.012f, Navy);
            body.Cone(V(side * 0.085f, 0.12f, 0.035f), V(side * 0.15f, 0.27f, 0.01f), 0.04f, 0.01f, Pink);
            body.Pixels(V(side * 0.06f, 0.035f, 0.13f), awake ? Gold[5] : Ink.Black, 2, awake ? 2 : 1, 0.1f);
            body.Pixels(V(side * 0.035f, -0.06f, 0.13f), Ink.White, 1, 2, 0.12f);
            body.Part().Cone(V(side * 0.05f, -0.16f, 0.02f), V(side * 0.06f, -0.22f, 0.05f), 0.02f, 0.012f, Navy);
        }
        body.Pixels(V(0, -0.05f, 0.13f), Ink.Black, mouth ? 4 : 3, mouth ? 3 : 1, 0.1f);
    }
}
