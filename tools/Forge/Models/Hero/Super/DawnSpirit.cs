/*
 * Models the adventurer's super form and supplies the hovering pose that AstralSpirit uses too.
 * Pose lifts the hero, then Build sets solids along the limbs of the rig, adds Wings behind the
 * chest, and finishes with the head, its flames and the sword.
 */
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The adventurer's super form: it has wings, and an ember in its chest.</summary>
public sealed class DawnSpirit() : SuperForm("adventurer")
{
    protected override Pose Pose(Pose pose, float time) => Hover(pose, time, 0.45f);

    /// <summary>The pose lifted off the ground, with the feet trailing behind.</summary>
    public static Pose Hover(Pose pose, float time, float height) =>
        pose with
        {
            Hips = pose.Hips * 0.4f + V(0, height + 0.08f * Wave(time), 0),
            RightFoot = V(0.05f, height - 0.12f, -0.3f),
            LeftFoot = V(0.05f, height + 0.02f, -0.12f),
        };

    protected override void Build(Solids s, Hero hero)
    {
        var rig = hero.Rig;
        foreach (var leg in hero.Legs)
        {
            s.Part().Cone(leg.Root, leg.Joint, 0.07f, 0.06f, White);
            s.Cone(leg.Joint, leg.End, 0.065f, 0.04f, Gold);
        }
        s.Part().Cone(rig.Hips, rig.Chest, 0.11f, 0.14f, White);
        s.Part().Hoop(rig.Hips + V(0, 0.04f, 0), 0.11f, 0.03f, Gold, rig.Body);
        foreach (var arm in hero.Arms)
        {
            s.Part().Cone(arm.Root, arm.Joint, 0.058f, 0.05f, White);
            s.Cone(arm.Joint, arm.End, 0.058f, 0.06f, Gold);
            s.Ball(arm.End, 0.062f, Skin);
        }
        Wings(s, hero);

        var head = hero.Head(s);
        // The eyes are fixed to open here, whatever the frame's beat asks for.
        HeroBody.Head(head, Eyes.Open, 0);
        head.Part().Egg(V(0, 0.045f, -0.035f), V(0.205f, 0.18f, 0.19f), Orange);
        foreach (var x in (float[])[-0.09f, 0, 0.09f])
        {
            var flame = hero.Hang(V(x, 0.1f, -0.1f), 0.26f, 3, true, 0.3f);
            // Each piece starts as wide as the last one ended: 0.075 to 0.06, 0.06 to 0.045, then
            // 0.045 to a red tip of 0.01. The i == 3 matches the 3 passed to Hang.
            for (var i = 1; i < flame.Length; i++)
                s.Cone(flame[i - 1], flame[i], 0.09f - 0.015f * i, i == 3 ? 0.01f : 0.075f - 0.015f * i, i == 3 ? Red : Orange).NoShadow();
        }

        var (hand, turn) = Weapon.Grip(s, rig);
        if (hero.Frame.From.Strength > 0)
            s.Trail(Gold, hero.Frame.From.Strength, Weapon.Trail(hero.Frame, 0.62f));
        var sword = s.Part().At(hand, turn);
        sword.Blade(V(0, 0.05f, 0), V(0, 0.5f, 0), V(0, 0, 1), 0.06f, 0.05f, Yellow);
        // Starts with the 0.05 at which the lower piece ends, so the blade narrows to its point
        // without a step.
        sword.Blade(V(0, 0.5f, 0), V(0, 0.64f, 0), V(0, 0, 1), 0.05f, 0.005f, Yellow);
        sword.Part().Cone(V(-0.12f, 0.05f, 0), V(0.12f, 0.05f, 0), 0.03f, 0.03f, Gold);
    }

    static void Wings(Solids s, Hero hero)
    {
        var beat = Wave(hero.Frame.Time, 0.1f);
        // Working in the chest's own space makes the wings follow its turns and leaning.
        var back = s.At(hero.Rig.Chest, hero.Rig.ChestTurn);
        foreach (var side in (int[])[-1, 1])
        {
            back.Part();
            var root = V(side * 0.06f, 0, -0.13f);
            for (var i = 0; i < 5; i++)
            {
                // Radians above the horizontal. With beat at 0, the five feathers fan out from 0.9
                // down to -0.62, and the beat shifts them all by the same angle.
                var angle = (0.9f - 0.38f * i) + 0.22f * beat;
                var length = 0.6f - 0.07f * i;
                // Side mirrors x alone, so both wings beat together. Lower feathers are shorter,
                // from 0.6 to 0.32, and reach further back, which keeps them apart in depth.
                var tip = root + V(side * MathF.Cos(angle) * length, MathF.Sin(angle) * length, -0.08f - 0.03f * i);
                // A feather is two cones meeting at 60 percent of its length, where both are 0.062
                // wide.
                back.Cone(root, Mix(root, tip, 0.6f), 0.04f, 0.062f, i % 2 == 0 ? Gold : White);
                back.Cone(Mix(root, tip, 0.6f), tip, 0.062f, 0.012f, i % 2 == 0 ? Gold : White);
            }
        }
    }
}
