/*
 * Builds a hooded figure around the hero's posed joints, at the default size of SuperForm. Build
 * covers the limbs and trunk, hangs the cloak from the hero, shapes the head, and then puts a
 * blade in each hand. Both blades come from Fang, which knows nothing of the hands: the caller
 * first moves the solids to the grip.
 */
using System.Numerics;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The rogue's super form: a hood without a face, and a cloak that ends in smoke.</summary>
public sealed class ShadeSpirit() : SuperForm("rogue")
{
    protected override void Build(Solids s, Hero hero)
    {
        var rig = hero.Rig;
        foreach (var leg in hero.Legs)
        {
            s.Part().Cone(leg.Root, leg.Joint, 0.065f, 0.055f, Black);
            s.Cone(leg.Joint, leg.End, 0.055f, 0.03f, Black);
        }
        s.Part().Cone(rig.Hips, rig.Chest, 0.1f, 0.13f, Black);
        foreach (var arm in hero.Arms)
        {
            s.Part().Cone(arm.Root, arm.Joint, 0.06f, 0.05f, Black);
            s.Cone(arm.Joint, arm.End, 0.05f, 0.06f, Black);
            s.Ball(arm.End, 0.06f, Purple);
        }

        // Each strand has its own length, so the lower edge of the cloak is ragged.
        foreach (var (x, length) in ((float, float)[])[(-0.13f, 0.42f), (-0.05f, 0.56f), (0.05f, 0.5f), (0.13f, 0.4f)])
        {
            // Four segments give the indexes 1 to 4: two black, one purple, and one in Arcane that
            // narrows to 0.012. A new segment count needs new tests below.
            var cloak = hero.Hang(V(x, 0.03f, -0.1f), length, 4);
            for (var i = 1; i < cloak.Length; i++)
                s.Cone(
                    cloak[i - 1],
                    cloak[i],
                    0.075f,
                    i == 4 ? 0.012f : 0.07f,
                    i < 3 ? Black
                        : i == 3 ? Purple
                        : Arcane
                );
        }

        var head = hero.Head(s);
        head.Egg(V(0, 0.02f, -0.02f), V(0.205f, 0.2f, 0.2f), Black);
        head.Cone(V(0, 0.1f, -0.12f), V(0, 0.14f, -0.32f), 0.13f, 0.015f, Black);
        head.Part().Hoop(V(0, 0.04f, -0.01f), 0.2f, 0.026f, Purple, Turn(-14));
        // The dark face lies in front of the hood and is lit far less, so it reads as a hollow.
        // The eyes come after it, at z 0.19.
        head.Part().Egg(V(0, -0.01f, 0.1f), V(0.14f, 0.13f, 0.1f), Black).Lit(-0.6f);
        head.Pixels(V(-0.06f, 0, 0.19f), Arcane[5], 2, 2, 0.1f);
        head.Pixels(V(0.06f, 0, 0.19f), Arcane[5], 2, 2, 0.1f);

        if (hero.Frame.From.Strength > 0)
            s.Trail(Arcane, hero.Frame.From.Strength, Weapon.Trail(hero.Frame, 0.45f));
        var (hand, turn) = Weapon.Grip(s, rig);
        Fang(s.Part().At(hand, turn));
        // The left hand gets its own direction, turned with the chest, because Grip serves only
        // the other blade.
        var (left, leftTurn) = Weapon.Hold(s, rig.LeftArm.End, Vector3.Normalize(V(0.5f, 0.7f, 0.3f).Turned(rig.ChestTurn)));
        Fang(s.Part().At(left, leftTurn));
    }

    static void Fang(Solids s)
    {
        s.Blade(V(0, 0.04f, 0), V(0.05f, 0.24f, 0), V(0, 0, 1), 0.045f, 0.055f, Arcane);
        s.Blade(V(0.05f, 0.24f, 0), V(-0.03f, 0.42f, 0), V(0, 0, 1), 0.055f, 0.005f, Arcane);
        s.Cone(V(0, -0.08f, 0), V(0, 0.04f, 0), 0.03f, 0.03f, Black);
    }
}
