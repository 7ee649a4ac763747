/*
 * Draws the minigame icons, four books that use item icon names, and the blessings. Icon renders a
 * model through Wares.Icon, and Blessing goes through Icon as well after it adds the ring that
 * marks all blessings. Shield, Arm and Boot are borrowed from Skills, so a change to them there
 * also changes the blessings here.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Skills;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The icons of the minigames and of the blessings beside the road.</summary>
public sealed class Pastimes : Atlas
{
    protected override void Plan()
    {
        Icon("minigame_icon_0", s => Wares.Bow(s, Wood, Red), 45);
        Icon("minigame_icon_1", s => Wares.Chest(s, Wood, Gold, Red));
        Icon("minigame_icon_2", Minecart);
        Icon("item_icon_100", s => Wares.Book(s, Leather, sign => Wares.Star(sign, 0.1f, Gold)));
        Icon("item_icon_101", s => Wares.Book(s, Red, sign => Wares.Star(sign, 0.1f, Steel, 4)));
        Icon("item_icon_102", s => Wares.Book(s, Navy, sign => sign.Ball(V(0, 0, 0), 0.08f, Ice)));
        Icon("item_icon_103", s => Wares.Book(s, Purple, sign => sign.Blade(V(0, 0.1f, 0), V(0, -0.12f, 0), V(0, 0, 1), 0.05f, 0.01f, Steel)));
        Blessing(0, s => Wares.Book(s, Green, sign => Wares.Star(sign, 0.1f, White)));
        Blessing(1, s => Wares.Coin(s, 0, 1.6f));
        Blessing(2, s => Shield(s, Blue, Steel));
        // The 0 is an index into GearShapes.All, where the sword comes first. Arm ignores the lean
        // stored with the shape, so -45 has to be given here.
        Blessing(3, s => Arm(s, 0, Red, -45));
        Blessing(4, s => Boot(s, Blue));
        Blessing(5, s => Wares.Star(s, 0.28f, Gold));
        Blessing(6, s => Wares.Fish(s, Ice, Blue, 0.2f, 0.12f));
    }

    void Icon(string name, Action<Solids> build, float lean = 0) => Sprite(name, () => Wares.Icon(build, lean));

    void Blessing(int id, Action<Solids> build) => Icon($"blessing_icon_{id}", s =>
        {
            // The model moves down by 0.06 to make room for the halo, which stays at y = 0.32
            // because it is placed on s and not on the moved space.
            build(s.At(V(0, -0.06f, 0)));
            s.Part().Hoop(V(0, 0.32f, 0), 0.18f, 0.028f, Yellow, Turn(20)).Glow(5);
        });

    static void Minecart(Solids s)
    {
        // Three lumps of gold at x = -0.13, 0 and 0.13, the middle one 0.05 higher. They lie at z
        // = -0.02, behind the cart's side at 0.12, which hides their lower parts so that they seem
        // to lie inside.
        for (var i = -1; i <= 1; i++)
            s.Part().Ball(V(0.13f * i, i == 0 ? 0.16f : 0.11f, -0.02f), 0.1f, Gold);
        // The side is a blade that points down and narrows from 0.26 to 0.2, which gives the cart
        // its sloping walls. The wheels start at z = 0.14, in front of it.
        s.Part().Blade(V(0, 0.08f, 0.12f), V(0, -0.14f, 0.12f), V(0, 0, 1), 0.26f, 0.2f, Steel);
        foreach (var x in (ReadOnlySpan<float>)[-0.13f, 0.13f])
            s.Part().Drum(V(x, -0.18f, 0.14f), V(x, -0.18f, 0.19f), 0.075f, 0.075f, Wood);
    }
}
