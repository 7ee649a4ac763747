/*
 * Builds the dragon's solids for one pose. Build takes a Moment and calls one method for each part
 * of the body; they share only the frames they draw into and the colour ramps. Wings and trunk
 * stand in a body frame that rises, leans and sways. Tail, neck, head and hands are placed in the
 * scene itself, so the head and hand positions of a pose hold however the body moves. Paired parts
 * are written once and mirrored with a side of -1 or 1.
 */
using System.Numerics;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The dragon's body, which lies across the end of the road: a huge chest, two hands, a long neck, and wings like the night sky.</summary>
public sealed partial class ZaruDragon
{
    static readonly Ramp Scales = new("zaru scales", 0x251650, 0x46287e, 0x7444ac, 0xa874d2, 0xe2b4f2);
    static readonly Ramp Belly = new("zaru belly", 0x54283c, 0x944c4a, 0xc87e58, 0xecb478, 0xffe6ae);
    static readonly Ramp Skin = new("zaru wings", 0x2a0f38, 0x5a1c50, 0x982e5a, 0xd0505c, 0xf69468);
    static readonly Ramp Claw = Bone.As("zaru claws");

    static void Build(Solids s, Moment now)
    {
        // Rise and the two turns reach only what is drawn into this frame. A part drawn into s
        // must add Rise itself, as Neck does.
        var body = s.At(V(0, now.Rise, 0), Turn(now.Lean, 0, now.Sway));
        Tail(s, now);
        foreach (var side in (int[])[-1, 1])
            Wing(body, side, now.Wings);
        Trunk(body, now);
        // Side 1 is the near hand and -1 the far one. Only the near hand has a grip; the far one
        // gets 0 and lies flat in every pose.
        foreach (var side in (int[])[-1, 1])
            Arm(s, body, side, side > 0 ? now.Near : now.Far, side > 0 ? now.NearGrip : 0);
        Neck(s, now);
        // Head draws its skull without starting a part, so the Part() here is needed to keep it
        // apart from the neck. A Look of zero still means a tilt of -26.
        Head(s.Part().At(s.Snap(now.Head), Turn(now.Look.X - 26, now.Look.Y, now.Look.Z)), now);
    }

    static void Trunk(Solids body, Moment now)
    {
        foreach (var side in (int[])[-1, 1])
        {
            body.Part().Egg(V(side * 1.12f, 0.62f, -0.55f), V(0.55f, 0.72f, 0.7f), Scales);
            body.Egg(V(side * 1.32f, 0.12f, -0.05f), V(0.34f, 0.2f, 0.5f), Scales);
            foreach (var toe in (int[])[-1, 0, 1])
                body.Part().Cone(V(side * 1.32f + toe * 0.2f, 0.1f, 0.38f), V(side * 1.34f + toe * 0.23f, 0.04f, 0.62f), 0.09f, 0.02f, Claw);
        }
        body.Part().Egg(V(0, 1.02f, -0.1f), V(1.12f, 0.98f, 0.92f), Scales);
        for (var i = 0; i < 5; i++)
        {
            // Five plates climb the chest, each 0.27 higher, a little further forward and narrower
            // than the last. Each is its own part, so the edges stay visible.
            var plate = body.Part().Egg(V(0, 0.42f + 0.27f * i, 0.3f + 0.07f * i), V(0.62f - 0.05f * i, 0.2f, 0.56f), Belly);
            // The chest lights up only past 0.2, and then in a step: just above the limit Lit gets
            // 0.14, and at full Glow 0.7.
            if (now.Glow > 0.2f)
                plate.Lit(now.Glow * 0.7f);
        }
    }

    static void Tail(Solids s, Moment now)
    {
        Vector3 at = V(-0.5f, 0.45f, -0.8f);
        for (var i = 1; i <= 8; i++)
        {
            var part = i / 8f;
            // The tail swings out to one side and curls forwards, ending near x = -2.01, z = 0.35.
            // Flick is multiplied by part, so the tip moves most and the root hardly at all.
            var to = V(-0.5f - 1.75f * MathF.Sin(part * 2.1f), 0.4f - 0.2f * part + 0.16f * now.Flick * part, -0.8f + 1.15f * part * part);
            // Thickness falls by 0.0525 with each piece, so starting a piece at thick + 0.05
            // nearly matches the end of the one before and leaves no visible step.
            var thick = 0.42f * (1 - part) + 0.07f;
            s.Part().Cone(at, to, thick + 0.05f, thick, Scales).Melt(0.03f);
            if (i is > 1 and < 8)
                s.Part().Cone(to + V(0, thick * 0.7f, 0), to + V(-0.05f, thick + 0.24f, -0.05f), 0.08f, 0.012f, Copper);
            at = to;
        }
        s.Part().Blade(at, at + V(0.34f, 0.1f, 0.36f), V(0, 1, 0.4f), 0.2f, 0.01f, Copper, 0.05f);
    }

    /// <param name="spread">0 when the wing is folded behind the back, 1 when it covers the whole road.</param>
    static void Wing(Solids s, int side, float spread)
    {
        // Points are written for side 1, once folded and once open. The blend comes first and the
        // mirroring after it, so both wings move alike.
        Vector3 Place(Vector3 folded, Vector3 open)
        {
            var at = Mix(folded, open, spread);
            return V(at.X * side, at.Y, at.Z);
        }
        // The same point twice: the root stays fixed on the back while the wing opens.
        var root = Place(V(0.6f, 1.6f, -0.5f), V(0.6f, 1.6f, -0.5f));
        var wrist = Place(V(1.3f, 2.75f, -0.8f), V(1.5f, 3.05f, -0.7f));
        Vector3[] tips =
        [
            Place(V(1.72f, 1.55f, -0.9f), V(2.62f, 3.1f, -0.75f)),
            Place(V(1.66f, 1.05f, -0.95f), V(2.68f, 2.1f, -0.85f)),
            Place(V(1.42f, 0.75f, -1f), V(2.3f, 1.25f, -0.95f)),
            Place(V(0.95f, 0.7f, -1f), V(1.4f, 0.85f, -1f)),
        ];
        // Starts one part for the whole skin; the Cloth calls below all go into it. The bones
        // after it each start their own.
        s.Part();
        var edge = root;
        // Goes from the lowest tip to the highest, starting at the root, so that each panel fills
        // the gap between two neighbouring edges.
        foreach (var tip in tips.Reverse())
        {
            var middle = (tip + edge) / 2;
            var wide = (tip - edge).Length() / 2;
            // The panel widens from the wrist towards the middle of the gap but stops at 86% of
            // the way, which leaves the hem curved in between the finger bones.
            s.Cloth(V(0.1f * side, 0.2f, 1), Skin, (wrist, 0.05f), (Mix(wrist, middle, 0.5f), wide * 0.55f), (Mix(wrist, middle, 0.86f), wide * 0.9f));
            edge = tip;
        }
        foreach (var tip in tips)
            s.Part().Cone(wrist, tip, 0.07f, 0.025f, Scales);
        s.Part().Cone(root, wrist, 0.19f, 0.12f, Scales);
        s.Part().Cone(wrist, wrist + V(0.05f * side, 0.36f, 0.1f), 0.09f, 0.012f, Claw);
    }

    /// <param name="hand">The position of the hand; x points outwards.</param>
    /// <param name="grip">0 for a hand that lies flat, 1 for a raised claw.</param>
    static void Arm(Solids s, Solids body, int side, Vector3 hand, float grip)
    {
        var shoulder = V(side * 0.98f, 1.3f, 0.25f);
        var end = V(side * hand.X, hand.Y, hand.Z);
        // Both bones are 0.95 long. The last vector tells the elbow to point outwards and
        // backwards.
        var elbow = Bend(shoulder, end, 0.95f, 0.95f, V(side, 0.25f, -0.6f));
        // Only this ball is in the body's frame. The arm and hand are in s, so the hand keeps its
        // place when the body leans, and the ball hides the shift at the joint.
        body.Part().Egg(shoulder, V(0.46f, 0.44f, 0.44f), Scales);
        s.Part().Cone(shoulder, elbow, 0.33f, 0.25f, Scales);
        s.Part().Cone(elbow, end, 0.27f, 0.22f, Scales);
        s.Part().Cone(elbow, elbow + V(side * 0.3f, 0.18f, -0.2f), 0.12f, 0.012f, Copper);
        var palm = s.Part().At(end, Turn(-70 * grip, side * 12));
        palm.Egg(V(0, 0.06f, 0.1f), V(0.34f, 0.2f, 0.32f), Scales);
        foreach (var finger in (int[])[-1, 0, 1])
        {
            var knuckle = V(finger * 0.24f, 0.1f, 0.36f - 0.04f * finger * finger);
            palm.Part().Cone(knuckle, knuckle + V(finger * 0.05f, -0.04f, 0.18f), 0.12f, 0.1f, Scales);
            palm.Part().Cone(knuckle + V(finger * 0.05f, -0.02f, 0.2f), knuckle + V(finger * 0.09f, -0.12f, 0.5f), 0.1f, 0.012f, Claw);
        }
    }

    static void Neck(Solids s, Moment now)
    {
        var from = V(0, 1.5f + now.Rise, 0.2f);
        var nape = now.Head + V(0, 0.05f, -0.3f);
        // The middle point of a curve. It lies well above the chest, so the neck rises first even
        // when the head is low: in Bitten the chest end is at 1.4 and the nape at 0.67, but this
        // point is at about 2.49.
        var lift = from + V(0, 1.2f, 0.1f) + (nape - from) * 0.15f;
        var at = from;
        const int bones = 8;
        for (var i = 1; i <= bones; i++)
        {
            var t = i / (float)bones;
            // Blending the two blends gives a quadratic curve that starts at the chest and meets
            // the nape exactly at t = 1. The radius drops by 0.02 a step, so each piece starts as
            // thick as the last one ended.
            var to = Mix(Mix(from, lift, t), Mix(lift, nape, t), t);
            var thick = 0.5f - 0.16f * t;
            s.Part().Cone(at, to, thick + 0.02f, thick, Scales).Melt(0.04f);
            s.Part()
                .Cone(Mix(at, to, 0.2f) + V(0, -0.05f, thick * 0.55f), Mix(at, to, 0.8f) + V(0, -0.05f, thick * 0.55f), thick * 0.6f, thick * 0.58f, Belly)
                .Lit(now.Glow * 0.8f);
            if (i % 2 == 0)
                s.Part().Cone(to + V(0, thick * 0.7f, -thick * 0.5f), to + V(0, thick + 0.26f, -thick * 0.7f), 0.11f, 0.012f, Copper);
            at = to;
        }
    }

    static void Head(Solids head, Moment now)
    {
        var open = now.Mouth;
        head.Egg(V(0, 0.14f, 0), V(0.52f, 0.4f, 0.5f), Scales);
        head.Cone(V(0, 0.08f, 0.3f), V(0, 0.02f, 0.86f), 0.36f, 0.26f, Scales).Melt(0.08f);
        head.Part().Cone(V(-0.13f, 0.2f, 0.92f), V(0.13f, 0.2f, 0.92f), 0.12f, 0.12f, Scales).Lit(0.08f);
        foreach (var side in (int[])[-1, 1])
            head.Pixels(V(side * 0.13f, 0.2f, 1.04f), Ink.Black, now.Pixels(2), 1, 0.3f);

        // Shut means a turn of 10 and wide open 44. The lower fangs are drawn into this frame to
        // swing with the jaw; the upper ones stay on the head.
        var jaw = head.At(V(0, -0.1f, 0.05f), Turn(10 + 34 * open));
        jaw.Part().Cone(V(0, -0.06f, 0.1f), V(0, -0.05f, 0.78f), 0.3f, 0.2f, Scales).Lit(-0.08f);
        // The throat is left out while the mouth is nearly shut. It grows wider and sinks as the
        // jaw drops.
        if (open > 0.15f)
        {
            var throat = head.Part()
                .Cone(
                    V(0, -0.12f - 0.1f * open, 0.25f),
                    V(0, -0.1f - 0.22f * open, 0.72f),
                    0.14f + 0.12f * open,
                    0.1f + 0.1f * open,
                    now.Glow > 0.3f ? Fire : Red
                );
            // With fire in the throat the strength is 3 plus the whole part of 2 * Glow: 0.4 gives
            // 3, 0.5 gives 4 and 1 gives 5. Without it, it is 2.
            throat.Glow(now.Glow > 0.3f ? 3 + (int)(2 * now.Glow) : 2);
        }
        foreach (var side in (int[])[-1, 1])
        {
            head.Part().Cone(V(side * 0.2f, -0.08f, 0.86f), V(side * 0.21f, -0.32f, 0.9f), 0.06f, 0.012f, Claw).NoShadow();
            head.Part().Cone(V(side * 0.3f, -0.08f, 0.5f), V(side * 0.31f, -0.24f, 0.52f), 0.05f, 0.012f, Claw).NoShadow();
            jaw.Part().Cone(V(side * 0.15f, 0.06f, 0.8f), V(side * 0.17f, 0.24f, 0.83f), 0.05f, 0.012f, Claw).NoShadow();
            // A heavy, frowning brow.
            head.Part().Cone(V(side * 0.1f, 0.34f, 0.46f), V(side * 0.46f, 0.46f, 0.2f), 0.09f, 0.1f, Scales).Lit(0.1f);
            Eye(head, side, now);
            head.Part().Cone(V(side * 0.32f, 0.42f, -0.1f), V(side * 0.72f, 0.82f, -0.3f), 0.17f, 0.13f, Copper);
            head.Cone(V(side * 0.72f, 0.82f, -0.3f), V(side * 0.8f, 1.36f, -0.16f), 0.13f, 0.02f, Copper);
            head.Part().Cone(V(side * 0.44f, 0.06f, -0.05f), V(side * 0.88f, 0.12f, -0.22f), 0.12f, 0.012f, Copper);
            head.Part().Cone(V(side * 0.4f, -0.12f, 0f), V(side * 0.72f, -0.24f, -0.12f), 0.1f, 0.012f, Copper);
        }
    }

    static void Eye(Solids head, int side, Moment now)
    {
        var at = V(side * 0.3f, 0.25f, 0.46f);
        head.Pixels(at, Ink.Black, now.Pixels(6), now.Pixels(4), 0.3f);
        // The dark socket is already drawn, so a shut eye is just that black mark. Eyes works as a
        // switch at 0.5, even though clips blend it smoothly.
        if (now.Eyes < 0.5f)
            return;
        head.Pixels(at + V(0, 0, 0.01f), Fire[4], now.Pixels(4), now.Pixels(3), 0.32f);
        // The pupil is moved a little towards the nose. Its width is a plain 1, so it stays a thin
        // slit at any size.
        head.Pixels(at + V(-side * 0.02f, 0, 0.02f), Ink.Black, 1, now.Pixels(3), 0.34f);
    }
}
