/*
 * Gives the skills with ids 49 to 67 their icons. Each Skill call takes an id and a function that
 * combines shared shapes from this class with models from Wares. A picture usually has one main
 * shape and a second one that is shrunk, shifted or brought forward with a larger z, so that both
 * can be told apart at icon size.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The icons of the skills that the classes learn late.</summary>
public sealed partial class Skills
{
    void Veterans()
    {
        Skill(49, s =>
        {
            Boot(s.At(V(-0.06f, 0, 0), null, 0.9f), Leather);
            Wares.Orb(s.Part().At(V(0.16f, 0.14f, 0.1f)), 0.09f, Ice);
        });
        Skill(50, s =>
        {
            // Spear, like Axe and Dagger below, is used as an index into GearShapes.All, so these
            // have to agree with the order of that array.
            Arm(s, Spear, Gold, -45);
            Wares.Star(s.Part().At(V(-0.14f, -0.12f, 0.1f)), 0.12f, Arcane, 4, 0.3f);
        });
        Skill(51, s =>
        {
            Wares.Bag(s, Red, Gold, 0.9f);
            Wares.Star(s.Part().At(V(0, -0.06f, 0.24f)), 0.1f, Yellow);
        });
        Skill(52, s =>
        {
            Head(s);
            Wares.Star(s.Part().At(V(0.2f, 0.2f, 0.1f)), 0.12f, Yellow, 4, 0.3f);
        });
        Skill(53, s =>
        {
            Shield(s, Leaf, Wood);
            // The shield's face lies at z = 0.05, so the fist is set at 0.15 to stand in front of
            // it, and at 0.7 of its size to leave the rim visible.
            Fist(s.Part().At(V(0, 0, 0.15f), null, 0.7f));
        });
        Skill(54, s =>
        {
            // The burst goes back to z = -0.1 and the shield forward to 0.1 at 0.8 of its size, so
            // the points of the star show all around it.
            Wares.Star(s.At(V(0, 0, -0.1f)), 0.32f, Fire, 10, 0.5f);
            Shield(s.Part().At(V(0, 0, 0.1f), null, 0.8f), Red, Steel);
        });
        Skill(55, s =>
        {
            // The skull is lowered and shrunk to leave room for the halo at y = 0.24, which has
            // the same tilt and glow as the halo of the blessings.
            Skull(s.At(V(0, -0.04f, 0), null, 0.9f));
            s.Part().Hoop(V(0, 0.24f, 0), 0.14f, 0.025f, Yellow, Turn(20)).Glow(5);
        });
        Skill(56, s =>
        {
            // The leans of -30 and 30 cross the axes. This works because Arm ignores the shape's
            // own lean, and the step of 0.12 in z puts the gold axe clearly in front.
            Arm(s.At(V(-0.06f, 0, 0)), Axe, Steel, -30);
            Arm(s.Part().At(V(0.06f, 0, 0.12f)), Axe, Gold, 30);
        });
        Skill(57, s =>
        {
            // The orbs climb from the lower left to the upper right and grow as they come nearer:
            // their radii are 0.075, 0.09 and 0.105 for i = -1, 0 and 1.
            for (var i = -1; i <= 1; i++)
                Wares.Orb(s.Part().At(V(0.15f * i, 0.08f * i, 0.06f * i)), 0.09f + 0.015f * i, Arcane);
        });
        Skill(58, s =>
        {
            Head(s);
            Wares.Bolt(s.Part().At(V(0, 0.22f, 0.12f)), 0.8f, Shock);
        });
        Skill(59, s =>
        {
            // Two stars of equal size are shifted in opposite directions from the middle, and the
            // icy one lies 0.1 in front, so they overlap without merging.
            Wares.Star(s.At(V(-0.1f, 0.06f, 0)), 0.19f, Arcane, 6, 0.35f);
            Wares.Star(s.Part().At(V(0.1f, -0.06f, 0.1f)), 0.19f, Ice, 6, 0.35f);
        });
        Skill(60, s =>
        {
            Fist(s.At(V(0, -0.12f, 0)));
            Flame(s.Part().At(V(0, 0.06f, 0.08f)), Arcane);
        });
        Skill(61, s =>
        {
            Boot(s.At(V(-0.06f, 0.02f, -0.1f), null, 0.9f), Navy);
            Arm(s.Part().At(V(0.08f, 0, 0.15f)), Dagger, Steel, -45);
        });
        Skill(62, s =>
        {
            // Three daggers with one lean, each 0.16 further right, 0.05 higher and 0.05 nearer
            // than the one before, so they overlap like a thrown fan.
            for (var i = -1; i <= 1; i++)
                Arm(s.Part().At(V(0.16f * i, 0.05f * i, 0.05f * i)), Dagger, Purple, -30);
        });
        Skill(63, s =>
        {
            Eye(s, Green);
            // The eye's glint is at z = 0.25 and its pupil reaches about 0.19, so the dagger, at
            // 0.2, is also moved to the lower right, where it leaves the pupil in view.
            Arm(s.Part().At(V(0.14f, -0.1f, 0.2f), null, 0.7f), Dagger, Steel, -45);
        });
        Skill(64, s =>
        {
            Wares.Drop(s.At(default, null, 1.3f), Venom);
            Boot(s.Part().At(V(0.1f, -0.1f, 0.2f), null, 0.5f), DarkLeather);
        });
        Skill(65, s => Wares.Bag(s, Leather, Green));
        Skill(66, s =>
        {
            s.Box(V(0, 0, 0), V(0.22f, 0.16f, 0.08f), White, 0.03f);
            // The cross is two bars with the same centre and with width and height swapped, 0.1 by
            // 0.033 and 0.033 by 0.1. Keep the pairs equal, or the arms differ in length.
            s.Part().Box(V(0, 0, 0.1f), V(0.1f, 0.033f, 0.02f), Red);
            s.Box(V(0, 0, 0.1f), V(0.033f, 0.1f, 0.02f), Red);
        });
        Skill(67, s =>
        {
            Wares.Heart(s, 1);
            // A turn of 70 degrees shows the ring almost from the front, unlike the flat halos
            // with 20, so it frames the heart.
            s.Part().Hoop(V(0, 0, 0.1f), 0.25f, 0.022f, Gold, Turn(70)).Glow(4);
        });
    }
}
