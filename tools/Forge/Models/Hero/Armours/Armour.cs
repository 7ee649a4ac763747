/*
 * Combines a piece of armour with the hero's pose. Build gives the body to Hide and then calls
 * Wear, which each kind of armour implements, usually from the static helpers below. The helpers
 * only read joints and turns from the hero and add solids there, so the clothing follows every
 * pose. Icon calls Wear as well, but without the body.
 */
using System.Numerics;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The base class for armour, which covers the hero from the neck down. It offers the parts that most armours share.</summary>
public abstract class Armour(int id) : Gear(id, "Armor")
{
    /// <summary>
    /// Runs for both the worn armour and the icon, so it must take its positions from the given
    /// hero and not rely on the body being there.
    /// </summary>
    protected abstract void Wear(Solids s, Hero hero);

    protected override void Build(Solids s, Hero hero)
    {
        // The body goes to Hide rather than being built as part of the armour, and comes before
        // Wear.
        s.Hide(body => HeroBody.Build(body, hero, 0));
        Wear(s, hero);
    }

    /// <summary>
    /// Uses a fresh hero in the mannequin's pose, so the icon doesn't depend on any animation.
    /// </summary>
    public override Picture Icon() => Camera.Fit(IconSize, 0, 10, s => Wear(s, new Hero(Mannequin)));

    protected static void Coat(Solids s, Hero hero, Ramp ramp, float chest = 0.135f, float waist = 0.118f)
    {
        var rig = hero.Rig;
        // The first radius belongs to the hips and the second to the chest, the reverse of the
        // parameter order.
        s.Part().Cone(rig.Hips + V(0, 0.02f, 0), rig.Chest - V(0, 0.01f, 0), waist, chest, ramp);
        s.Egg(rig.Chest - V(0, 0.01f, 0), V(0.155f, 0.1f, 0.115f), ramp, rig.ChestTurn);
    }

    /// <summary>The flared skirt below the belt, which swings with the legs.</summary>
    protected static void Skirt(Solids s, Hero hero, Ramp ramp, float length = 0.14f, float flare = 0.16f)
    {
        var rig = hero.Rig;
        var knees = (rig.RightLeg.Joint + rig.LeftLeg.Joint) / 2;
        // The hem follows the knees sideways and forwards by half: knees 0.1 in front of the hips
        // move it by 0.05. Its height is taken from the hips first, so bent knees don't lift the
        // skirt.
        var hem = Vector3.Lerp(rig.Hips, V(knees.X, rig.Hips.Y, knees.Z), 0.5f) - V(0, length, 0).Turned(rig.Body);
        s.Part().Drum(rig.Hips + V(0, 0.04f, 0).Turned(rig.Body), hem, 0.125f, flare, ramp);
    }

    protected static void Belt(Solids s, Hero hero, Ramp ramp, Ramp buckle)
    {
        var rig = hero.Rig;
        // Lies at the same height as the upper edge of Skirt and hides it; keep the two offsets of
        // 0.04 equal.
        s.Part().Hoop(rig.Hips + V(0, 0.04f, 0).Turned(rig.Body), 0.115f, 0.026f, ramp, rig.Body);
        s.Egg(rig.Hips + V(0, 0.04f, 0.14f).Turned(rig.Body), V(0.035f, 0.03f, 0.02f), buckle, rig.Body);
    }

    /// <param name="length">1 reaches the wrist, 0.5 the elbow.</param>
    protected static void Sleeves(Solids s, Hero hero, Ramp ramp, float length = 1, float width = 0.062f)
    {
        foreach (var arm in hero.Arms)
        {
            // Doubling the length makes 0.5 cover the whole upper arm, and Min stops longer
            // sleeves at the elbow.
            s.Part().Cone(arm.Root, Vector3.Lerp(arm.Root, arm.Joint, Math.Min(1, length * 2)), width, width * 0.9f, ramp);
            // The rest goes down the forearm: a length of 1 covers 0.8 of it, 0.75 covers 0.4.
            // Both cones have the same width at the elbow.
            if (length > 0.5f)
                s.Cone(arm.Joint, Vector3.Lerp(arm.Joint, arm.End, (length - 0.5f) * 1.6f), width * 0.9f, width * 0.95f, ramp);
        }
    }

    protected static void Gloves(Solids s, Hero hero, Ramp ramp, float cuff = 0.062f)
    {
        foreach (var arm in hero.Arms)
        {
            // Begins at 0.35 of the forearm, so the cuff overlaps a full sleeve.
            s.Part().Cone(Vector3.Lerp(arm.Joint, arm.End, 0.35f), Vector3.Lerp(arm.Joint, arm.End, 0.75f), cuff, cuff * 0.85f, ramp);
            s.Ball(arm.End, 0.069f, ramp);
        }
    }

    protected static void Shoulders(Solids s, Hero hero, Ramp ramp, float size = 0.08f, float up = 0.02f)
    {
        // The right arm lies on the negative x side, so the sign pushes both pads outwards.
        foreach (var (arm, side) in ((Limb, int)[])[(hero.Rig.RightArm, -1), (hero.Rig.LeftArm, 1)])
            s.Part().Egg(arm.Root + V(side * 0.02f, up, 0).Turned(hero.Rig.ChestTurn), V(size, size * 0.85f, size), ramp, hero.Rig.ChestTurn);
    }

    protected static void Trousers(Solids s, Hero hero, Ramp ramp, float width = 0.076f)
    {
        var rig = hero.Rig;
        s.Part().Egg(rig.Hips, V(0.13f, 0.09f, 0.108f), ramp, rig.Body);
        foreach (var leg in hero.Legs)
        {
            s.Part().Cone(leg.Root, leg.Joint, width, width * 0.85f, ramp);
            // Ends at 0.6 of the lower leg. Boots of the default height begin at 0.4 and are wider
            // there, so they cover the end of the trousers.
            s.Cone(leg.Joint, Vector3.Lerp(leg.Joint, leg.End, 0.6f), width * 0.85f, width * 0.75f, ramp);
        }
    }

    protected static void Boots(Solids s, Hero hero, Ramp ramp, float high = 0.6f, float width = 0.064f)
    {
        foreach (var leg in hero.Legs)
        {
            s.Part().Cone(Vector3.Lerp(leg.End, leg.Joint, high), leg.End, width * 1.08f, width * 0.9f, ramp);
            // Shifted forwards to form the toe. It turns with the body and not with the leg, so
            // the foot keeps its direction when the knee bends.
            s.Egg(leg.End + V(0, -0.008f, 0.038f).Turned(hero.Rig.Body), V(0.064f, 0.052f, 0.096f), ramp, hero.Rig.Body);
        }
    }

    protected static void Cape(Solids s, Hero hero, Ramp ramp, float length = 0.46f, float width = 0.16f)
    {
        var places = hero.Hang(V(0, 0.03f, -0.1f), length, 4);
        var across = V(1, 0, 0).Turned(hero.Rig.ChestTurn);
        // Called once before the loops, so that the three folds form a single part.
        s.Part();
        for (var fold = -1; fold <= 1; fold++)
        {
            for (var i = 1; i < places.Length; i++)
            {
                // Where the segment starts and ends along the cape, from 0 at the neck to 1 at the
                // hem. Neighbouring segments use the same value at their joint, so place and
                // thickness match there.
                var (upper, lower) = ((i - 1f) / (places.Length - 1), (float)i / (places.Length - 1));
                s.Cone(Fold(i - 1, upper), Fold(i, lower), Thick(upper), Thick(lower), ramp).Melt(0.02f).Lit(fold == 0 ? -0.2f : 0);
            }

            // The cape widens towards its hem, where each fold flaps with its own delay.
            Vector3 Fold(int i, float part) =>
                places[i]
                + across * (fold * width * (0.32f + 0.55f * part))
                - hero.Back * (fold == 0 ? 0 : 0.02f)
                + Vector3.UnitY * (0.045f * part * part * hero.Frame.Wind * Ease.Wave(2 * hero.Frame.Time, 0.3f * fold));
        }

        float Thick(float part) => width * (0.3f + 0.13f * part);
    }

    protected static void Scarf(Solids s, Hero hero, Ramp ramp, float tail = 0.3f)
    {
        s.Part().Hoop(hero.Rig.Chest + V(0, 0.055f, 0.01f).Turned(hero.Rig.ChestTurn), 0.09f, 0.045f, ramp, hero.Rig.ChestTurn);
        // A length of zero or less leaves just the ring around the neck.
        if (tail <= 0)
            return;
        var places = hero.Hang(V(-0.05f, 0.05f, -0.12f), tail, 3, stiff: 0.12f);
        // Joins neighbouring points of the hanging tail; only the last segment narrows, to 0.03.
        for (var i = 1; i < places.Length; i++)
            s.Cone(places[i - 1], places[i], 0.045f, i == places.Length - 1 ? 0.03f : 0.05f, ramp);
    }
}
