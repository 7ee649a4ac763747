/*
 * Builds an armoured figure around the hero's posed joints. SuperForm.Draw calls Build through
 * Hero.Draw for each picture, and Build lays down legs, trunk, arms and head before it hands over
 * to Flames for the mane and Axe for the weapon and its trail. Joint positions come from the rig,
 * and offsets from them are turned with the body or the chest, so the plates stay in place when
 * the hero leans.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The warrior's super form: plates and horns, with a burning axe.</summary>
public sealed class FurySpirit() : SuperForm("warrior")
{
    public const float Reach = 0.66f;

    /// <summary>
    /// Replaces the default size of 1.2. SuperForm.Draw gives it to the solids before Build runs,
    /// so the measures below are unscaled: 0.1 is meant to come out as 0.132.
    /// </summary>
    public const float Scale = 1.32f;

    protected override float Size => Scale;

    protected override void Build(Solids s, Hero hero)
    {
        var rig = hero.Rig;
        foreach (var leg in hero.Legs)
        {
            s.Part().Cone(leg.Root, leg.Joint, 0.085f, 0.08f, Black);
            s.Cone(leg.Joint, leg.End, 0.08f, 0.07f, DarkSteel);
            s.Egg(leg.End + V(0, 0, 0.03f).Turned(rig.Body), V(0.075f, 0.055f, 0.1f), DarkSteel, rig.Body);
        }
        s.Part().Cone(rig.Hips, rig.Chest, 0.125f, 0.165f, DarkSteel);
        s.Part().Hoop(rig.Hips + V(0, 0.04f, 0), 0.12f, 0.035f, Gold, rig.Body);
        s.Part().Egg(rig.Chest + V(0, -0.06f, -0.12f).Turned(rig.ChestTurn), V(0.05f, 0.08f, 0.04f), Fire, rig.ChestTurn).Lit(0.2f);
        // The side mirrors the x offsets: -1 puts the right shoulder plate and spike at negative
        // x, 1 puts the left ones at positive x.
        foreach (var (arm, side) in ((Limb, int)[])[(rig.RightArm, -1), (rig.LeftArm, 1)])
        {
            s.Part().Cone(arm.Root, arm.Joint, 0.07f, 0.065f, Black);
            s.Cone(arm.Joint, arm.End, 0.07f, 0.08f, DarkSteel);
            s.Ball(arm.End, 0.08f, Gold);
            s.Part().Egg(arm.Root + V(side * 0.04f, 0.04f, 0).Turned(rig.ChestTurn), V(0.12f, 0.1f, 0.12f), DarkSteel, rig.ChestTurn);
            s.Part()
                .Cone(
                    arm.Root + V(side * 0.07f, 0.1f, 0).Turned(rig.ChestTurn),
                    arm.Root + V(side * 0.15f, 0.24f, 0).Turned(rig.ChestTurn),
                    0.045f,
                    0.012f,
                    Gold
                );
        }

        var head = hero.Head(s);
        head.Egg(V(0, 0, 0), V(0.18f, 0.185f, 0.175f), DarkSteel);
        head.Part().Hoop(V(0, 0.03f, 0), 0.175f, 0.03f, Gold);
        head.Pixels(V(-0.06f, -0.02f, 0.17f), Fire[5], 2, 1, 0.1f);
        head.Pixels(V(0.06f, -0.02f, 0.17f), Fire[5], 2, 1, 0.1f);
        foreach (var side in (int[])[-1, 1])
        {
            head.Part().Cone(V(side * 0.15f, 0.08f, 0), V(side * 0.29f, 0.12f, 0.02f), 0.055f, 0.045f, Bone);
            head.Cone(V(side * 0.29f, 0.12f, 0.02f), V(side * 0.33f, 0.3f, 0.05f), 0.045f, 0.012f, Bone);
        }
        Flames(s, hero);
        Axe(s, hero);
    }

    static void Flames(Solids s, Hero hero)
    {
        foreach (var (x, length) in ((float, float)[])[(-0.09f, 0.3f), (0, 0.4f), (0.09f, 0.3f)])
        {
            // Three segments need four points, so the last index is 3. The tests for i == 3 below
            // depend on this count.
            var mane = hero.Hang(V(x, 0.14f, -0.1f), length, 3, true, 0.22f);
            s.Part();
            // Each segment starts as wide as the one before it ends: 0.08 to 0.06, 0.06 to 0.04,
            // then 0.04 to a red tip of 0.01.
            for (var i = 1; i < mane.Length; i++)
                s.Cone(mane[i - 1], mane[i], 0.1f - 0.02f * i, i == 3 ? 0.01f : 0.08f - 0.02f * i, i == 3 ? Red : Fire).Lit(-0.12f).NoShadow();
        }
    }

    static void Axe(Solids s, Hero hero)
    {
        var (hand, turn) = Weapon.Grip(s, hero.Rig);
        if (hero.Frame.From.Strength > 0)
            s.Trail(Fire, hero.Frame.From.Strength, Weapon.Trail(hero.Frame, Reach));
        // From here on, positions are relative to the hand and its turn, so the axe follows the
        // grip.
        var axe = s.Part().At(hand, turn);
        axe.Cone(V(0, -0.2f, 0), V(0, 0.6f, 0), 0.03f, 0.03f, DarkLeather);
        axe.Part().Blade(V(0.01f, 0.48f, 0), V(0.24f, 0.48f, 0), V(0, 0, 1), 0.07f, 0.2f, Fire, 0.04f);
        axe.Blade(V(-0.01f, 0.48f, 0), V(-0.24f, 0.48f, 0), V(0, 0, 1), 0.07f, 0.2f, Fire, 0.04f);
        axe.Part().Ball(V(0, 0.48f, 0.02f), 0.07f, Gold);
    }
}
