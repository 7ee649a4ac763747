/*
 * Draws the key items with ids 0 to 19 and one sign for the blacksmith. Each KeyItem call joins an
 * id, a function that builds the model and a lean, and Wares.Icon renders them under a name made
 * from the id. Simple items reuse models from Wares with other ramps, while the rest are put
 * together in place. Coin and Fang are the local pieces that those models share or pass on.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The icons of key items, which aren't ordinary items of the bag, and the smith's sign.</summary>
public sealed class Misc : Atlas
{
    protected override void Plan()
    {
        KeyItem(
            0,
            s =>
            {
                // The stone is 0.12 deep at its middle, so the star is set at z = 0.13 to lie on
                // its face and not inside it.
                s.Egg(V(0, -0.02f, 0), V(0.19f, 0.24f, 0.12f), Stone);
                Wares.Star(s.Part().At(V(0, 0, 0.13f)), 0.13f, Fire, 4);
            },
            0
        );
        KeyItem(1, s => Wares.Bag(s, Leather, Gold, 0.8f), 0);
        KeyItem(
            2,
            s =>
            {
                Wares.Bag(s, Green, Gold);
                Coin(s, 0, -0.1f);
            },
            0
        );
        KeyItem(
            3,
            s =>
            {
                Wares.Bag(s, Blue, Gold);
                // The coins are 0.065 in radius and their centres 0.14 apart, so a narrow gap of
                // 0.01 keeps them readable as two.
                Coin(s, -0.07f, -0.1f);
                Coin(s, 0.07f, -0.1f);
            },
            0
        );
        KeyItem(
            4,
            s =>
            {
                Wares.Bag(s, Purple, Gold);
                Coin(s, -0.1f, -0.13f);
                Coin(s, 0.1f, -0.13f);
                // The third coin sits above the gap between the lower two. Its centre is about
                // 0.135 from each of theirs, just over the 0.13 at which they would touch.
                Coin(s, 0, -0.04f);
            },
            0
        );
        KeyItem(
            5,
            s =>
            {
                s.Box(V(0, -0.05f, 0), V(0.21f, 0.19f, 0.1f), Leather, 0.06f);
                s.Part().Box(V(0, 0.06f, 0.08f), V(0.22f, 0.09f, 0.05f), Wood, 0.04f);
                s.Part().Box(V(0, -0.03f, 0.14f), V(0.035f, 0.045f, 0.02f), Gold, 0.01f);
                s.Part().Hoop(V(0, 0.16f, 0), 0.09f, 0.024f, Leather, Turn(90));
            },
            0
        );
        // The two keys, 6 and 8, are one model in different ramps and share the lean of -40, so
        // they look like a set.
        KeyItem(6, s => Wares.Key(s, Leather, Gold), -40);
        KeyItem(7, Wares.Ticket, 14);
        KeyItem(8, s => Wares.Key(s, DarkSteel, Arcane), -40);
        KeyItem(9, s => Wares.Medal(s, Gold, Blue, sign => Wares.Star(sign, 0.11f, White)), 0);
        KeyItem(10, s => Wares.Rod(s, Wood, Leather), 0);
        KeyItem(11, s => Wares.Rod(s, DarkSteel, Steel), 0);
        KeyItem(12, s => Wares.Rod(s, White, Navy), 0);
        KeyItem(13, s => Wares.Rod(s, Gold, Red), 0);
        KeyItem(14, s => Wares.Rod(s, Ice, Purple), 0);
        KeyItem(15, s => Wares.Ring(s, Gold, stone => stone.Drum(V(0, 0, -0.03f), V(0, 0, 0.03f), 0.1f, 0.08f, Red)), 0);
        // Fang is passed as the function that draws the book's sign, so its coordinates are
        // centred on the sign and not on the icon.
        KeyItem(16, s => Wares.Book(s, Green, Fang), 8);
        KeyItem(
            17,
            s =>
            {
                s.Box(V(0, 0, 0), V(0.19f, 0.24f, 0.02f), Bone, 0.03f);
                Wares.Star(s.Part().At(V(0, 0.02f, 0.05f)), 0.16f, Arcane, 6, 0.3f);
            },
            8
        );
        KeyItem(
            18,
            s =>
            {
                // The shield is two blades that meet at y = -0.02 with the same width of 0.2: the
                // upper one keeps its width and the lower one narrows to 0.01 for the point.
                // Change both widths together, or a step shows at the join.
                s.Blade(V(0, 0.24f, 0), V(0, -0.02f, 0), V(0, 0, 1), 0.2f, 0.2f, Red);
                s.Blade(V(0, -0.02f, 0), V(0, -0.28f, 0), V(0, 0, 1), 0.2f, 0.01f, Red);
                // One sword is drawn twice, turned 38 degrees to each side about the same point,
                // which makes the cross. At z = 0.06 it lies in front of the shield.
                foreach (var lean in (ReadOnlySpan<float>)[-38, 38])
                    s.Part().At(V(0, 0.02f, 0.06f), Turn(0, 0, lean)).Blade(V(0, -0.2f, 0), V(0, 0.22f, 0), V(0, 0, 1), 0.035f, 0.01f, Steel);
            },
            0
        );
        KeyItem(
            19,
            s =>
            {
                s.Hoop(V(0, 0.1f, 0), 0.16f, 0.014f, Steel, Turn(90));
                s.Part().Egg(V(0, -0.12f, 0.02f), V(0.13f, 0.16f, 0.05f), Black);
                s.Part().Egg(V(0, -0.12f, 0.07f), V(0.08f, 0.045f, 0.02f), Arcane).Glow(4);
                // The slit of the pupil is set in pixels, one wide and three high, so that it
                // stays sharp at icon size. Its z of 0.2 keeps it in front of the glowing eye.
                s.Pixels(V(0, -0.12f, 0.2f), Ink.Black, 1, 3, 0.5f);
            },
            0
        );
        Sprite("blacksmith_icon_2", () => Wares.Icon(s =>
            {
                // The anvil is stacked from foot to waist to top, and the cone then draws its horn
                // out to the left. The glowing-hot colour is kept for the blade that lies across
                // it.
                s.Box(V(0, -0.2f, 0), V(0.13f, 0.06f, 0.08f), DarkSteel, 0.02f);
                s.Box(V(0, -0.1f, 0), V(0.07f, 0.08f, 0.06f), DarkSteel, 0.02f);
                s.Part().Box(V(0.03f, 0, 0), V(0.2f, 0.05f, 0.09f), Steel, 0.02f);
                s.Cone(V(-0.15f, 0, 0), V(-0.27f, 0.03f, 0), 0.05f, 0.01f, Steel);
                s.Part().Blade(V(-0.05f, 0.08f, 0.05f), V(0.2f, 0.28f, 0.05f), V(0, 0, 1), 0.05f, 0.02f, Fire);
            }));
    }

    /// <summary>
    /// The id becomes part of the sprite name, so renumbering an item changes which name its
    /// picture has.
    /// </summary>
    void KeyItem(int id, Action<Solids> build, float lean) => Sprite($"keyitem_icon_{id}", () => Wares.Icon(build, lean));

    /// <summary>
    /// The disc spans z from 0.16 to 0.19, which puts it on the front of a bag; x and y place its
    /// centre.
    /// </summary>
    static void Coin(Solids s, float x, float y) => s.Part().Drum(V(x, y, 0.16f), V(x, y, 0.19f), 0.065f, 0.065f, Gold).Lit(0.2f);

    static void Fang(Solids s)
    {
        s.Ball(V(0, 0.02f, 0), 0.1f, Red);
        foreach (var x in (ReadOnlySpan<float>)[-0.05f, 0.05f])
        {
            // The eyes are single pixel marks at z = 0.2, in front of the ball of radius 0.1, and
            // the fangs below taper from 0.026 to 0.004.
            s.Pixels(V(x, 0.05f, 0.2f), Yellow[5], 1, 2, 0.5f);
            s.Part().Cone(V(x, -0.04f, 0.08f), V(x, -0.13f, 0.08f), 0.026f, 0.004f, Bone);
        }
    }
}
