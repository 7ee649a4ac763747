/*
 * Models the mage's super form from simple solids. Pose borrows the hovering from DawnSpirit, and
 * Build then reads the finished rig to place robe, arms, head, stars and staff. No legs are drawn;
 * three hanging strands of the robe take their place.
 */
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The mage's super form: it floats in a robe cut from the night, with three stars around.</summary>
public sealed class AstralSpirit() : SuperForm("mage")
{
    protected override Pose Pose(Pose pose, float time) => DawnSpirit.Hover(pose, time, 0.4f);

    protected override void Build(Solids s, Hero hero)
    {
        var rig = hero.Rig;
        s.Part().Cone(rig.Hips, rig.Chest, 0.12f, 0.135f, Navy);
        foreach (var (x, length) in ((float, float)[])[(-0.1f, 0.42f), (0, 0.52f), (0.1f, 0.42f)])
        {
            // The 4 passed here belongs to the i == 4 below, which narrows the last piece to a
            // tip. Change both together.
            var robe = hero.Hang(V(x, -0.14f, -0.06f), length, 4);
            for (var i = 1; i < robe.Length; i++)
                s.Cone(robe[i - 1], robe[i], 0.11f, i == 4 ? 0.02f : 0.115f, i < 3 ? Navy : Arcane).Melt(0.03f);
        }
        // Small stars on the back of the robe: z is negative, and turning the offsets by the body
        // keeps them in place when it leans.
        foreach (var (x, y) in ((float, float)[])[(-0.08f, -0.02f), (0.06f, 0.03f), (0.01f, -0.12f), (-0.05f, -0.2f), (0.09f, -0.17f)])
            s.Pixels(rig.Hips + V(x, y, -0.2f).Turned(rig.Body), Ink.White, 1, 1, 0.3f);
        s.Part().Hoop(rig.Hips + V(0, 0.05f, 0), 0.12f, 0.03f, Gold, rig.Body);
        foreach (var arm in hero.Arms)
        {
            s.Part().Cone(arm.Root, arm.Joint, 0.06f, 0.065f, Navy);
            s.Cone(arm.Joint, arm.End, 0.065f, 0.1f, Navy);
            s.Part().Ball(arm.End, 0.062f, BlueSkin);
        }

        var head = hero.Head(s);
        head.Egg(V(0, 0, 0), V(0.185f, 0.18f, 0.17f), BlueSkin);
        foreach (var side in (int[])[-1, 1])
        {
            head.Pixels(V(side * 0.075f, 0, 0.165f), Navy[0], 3, 3, 0.2f);
            head.Pixels(V(side * 0.075f, 0, 0.175f), Ink.White, 1, 2, 0.2f);
        }
        head.Pixels(V(0, 0.09f, 0.15f), Gold[5], 2, 2, 0.2f);
        head.Part().Egg(V(0, 0.055f, -0.05f), V(0.215f, 0.18f, 0.19f), WhiteHair);
        foreach (var x in (float[])[-0.1f, 0, 0.1f])
        {
            var hair = hero.Hang(V(x, 0.04f, -0.13f), 0.25f, 3, true, 0.2f);
            for (var i = 1; i < hair.Length; i++)
                s.Cone(hair[i - 1], hair[i], 0.085f, i == 3 ? 0.015f : 0.08f, WhiteHair).Melt(0.02f);
        }
        head.Part().Hoop(V(0, 0.29f, -0.05f), 0.17f, 0.024f, Gold).NoShadow();

        for (var i = 0; i < 3; i++)
        {
            // Thirds of a round keep the stars evenly apart: at time 0 they stand at 0, 1/3 and
            // 2/3. The doubled turn makes them bob at twice the pace of their circling.
            var turn = hero.Frame.Time + i / 3f;
            s.Part().Ball(rig.Chest + V(0.48f * Wave(turn), 0.05f * Wave(turn * 2), 0.48f * Wave(turn, 0.25f)), 0.065f, Arcane).NoShadow();
        }

        // Strength is 0 for beats without a trail, 1 during a cut and 0.4 on the beat after it.
        if (hero.Frame.From.Strength > 0)
            s.Trail(Arcane, hero.Frame.From.Strength, Weapon.Trail(hero.Frame, 0.62f));
        var (hand, grip) = Weapon.Grip(s, rig);
        // From here on, positions are relative to the hand, with y along the staff. The shaft ends
        // at 0.46, just below the ring around the ball at 0.56.
        var staff = s.Part().At(hand, grip);
        staff.Cone(V(0, -0.34f, 0), V(0, 0.46f, 0), 0.027f, 0.027f, Gold);
        staff.Part().Hoop(V(0, 0.56f, 0), 0.09f, 0.028f, Gold, Turn(90));
        staff.Part().Ball(V(0, 0.56f, 0), 0.055f, Ice).Lit(0.2f);
    }
}
