/*
 * Plans the portraits of bosses, strangers and beasts. Others is called once from Plan and passes
 * each character to Person, to Beast or straight to Face, with a function that adds what the
 * character wears and a set of Features for the drawn eyes, brows and mouth. Solids are placed in
 * the head's own space, with the origin at its centre, while Features count in pixels. Person,
 * Beast and the bird therefore put the head at the same point of the bust; move one of them and
 * its eyes no longer fit.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The portraits of the bosses, and of characters who aren't known yet.</summary>
public sealed partial class Portraits
{
    /// <summary>
    /// The cloth reaches forward only to z = 0.36, while the head reaches 0.46, so the face stays
    /// free. A hoop lies flat unless it is turned; Turn(90) sets it upright as the hood's edge
    /// around the face.
    /// </summary>
    static void Hood(Solids head, Ramp cloth)
    {
        head.Part().Egg(V(0, 0.06f, -0.16f), V(0.7f, 0.66f, 0.52f), cloth);
        head.Part().Hoop(V(0, -0.02f, 0.12f), 0.58f, 0.11f, cloth, Turn(90));
    }

    void Others()
    {
        // Without brows and mouth only the eyes show a mood. The talking pictures then equal the
        // silent ones, because talking changes nothing but the mouth.
        var glowing = Usual with { White = 0xffd84a, Iris = 0xc8381c, Brows = null, HasMouth = false };
        Person("unknown_male", Black, Navy, static head => Hood(head, Navy), glowing with { White = 0xc0f2fc, Iris = 0x48a0dc });
        Person("unknown_female", Black, Purple, static head => Hood(head, Purple), glowing with { White = 0xecb8ff, Iris = 0x8c3ce0 });
        Person("necromancer", Bone, Black, static head => Hood(head, Black), Usual with { White = 0x1a0f1e, Iris = 0x84d434, Brows = null });
        Person(
            "dark_elf_druid",
            Birandi.Dusk,
            Birandi.Teal,
            static head =>
            {
                // The hood comes from the Birandi model, so a change to BearHood changes this
                // portrait too.
                Birandi.BearHood(head.At(V(0, 0.1f, 0), null, 1.45f), static size => size);
                foreach (var side in (int[])[-1, 1])
                {
                    // These long ears start at x = 0.5, where Person has already put the round
                    // ones.
                    head.Part().Cone(V(side * 0.5f, -0.02f, 0), V(side * 0.92f, 0.26f, -0.1f), 0.12f, 0.02f, Birandi.Dusk);
                    head.Part().Cone(V(side * 0.5f, 0.14f, 0.2f), V(side * 0.56f, -0.78f, 0.34f), 0.14f, 0.1f, Birandi.Hair);
                    head.Pixels(V(side * 0.32f, -0.14f, 0.4f), Birandi.Teal[3], 4, 1, 0.3f);
                }
                // Five bone points in a row, from x = -0.3 to 0.3 at the upper end and slightly
                // wider apart at the tips.
                for (var i = -2; i <= 2; i++)
                    head.Part().Cone(V(0.15f * i, -0.56f, 0.36f), V(0.16f * i, -0.72f, 0.42f), 0.055f, 0.015f, Bone);
            },
            Usual with
            {
                White = 0xe2ffff,
                Iris = 0x1c5868,
                Brows = 0xb2c4dc,
            }
        );
        Person(
            "zaru",
            PurpleSkin,
            Black,
            static head =>
            {
                Hair(head, BlackHair, 0.5f);
                // The same copper horns sit on zaru_dragon, which also shares the skin and the
                // colour of the eyes' white.
                Horns(head, Copper);
            },
            Usual with
            {
                White = 0xffd84a,
                Iris = 0xa01c3c,
                Brows = 0x17142a,
            }
        );
        Person(
            "leaf_king",
            Wood,
            Leaf,
            static head =>
            {
                Beard(head, Leaf, 0.18f);
                // Seven leaves form a crown: the middle one sits at 0.65, the outer ones at 0.5
                // and tilted by 42 degrees. For odd negative numbers i % 2 is -1, so testing for 0
                // keeps the two greens alternating on both sides.
                for (var i = -3; i <= 3; i++)
                    head.Part().Egg(V(0.17f * i, 0.5f + 0.05f * (3 - Math.Abs(i)), 0.1f), V(0.1f, 0.26f, 0.08f), i % 2 == 0 ? Leaf : Pine, Turn(0, 0, -14 * i));
            },
            Usual with
            {
                White = 0xfff6a0,
                Brows = 0x2a6040,
            }
        );
        Beast("zaru_dragon", PurpleSkin, static head =>
        {
            Horns(head, Copper);
            head.Part().Cone(V(0, 0.4f, 0.2f), V(0, 0.72f, 0.1f), 0.1f, 0.015f, Copper);
            foreach (var side in (int[])[-1, 1])
            {
                // A heavy, frowning brow, and spikes on the cheeks.
                head.Part().Cone(V(side * 0.08f, 0.16f, 0.5f), V(side * 0.42f, 0.32f, 0.34f), 0.07f, 0.09f, PurpleSkin).Lit(0.1f);
                head.Part().Cone(V(side * 0.46f, 0, 0), V(side * 0.86f, 0.08f, -0.1f), 0.12f, 0.012f, Copper);
                head.Part().Cone(V(side * 0.42f, -0.24f, 0), V(side * 0.74f, -0.32f, -0.1f), 0.1f, 0.012f, Copper);
            }
            // Three throat plates, each 0.15 lower and 0.03 wider to either side than the one
            // above.
            for (var i = 0; i < 3; i++)
                head.Part().Egg(V(0, -0.62f - 0.15f * i, 0.32f), V(0.34f + 0.03f * i, 0.1f, 0.16f), Copper);
        });
        Beast("ancient_basilisk", Leaf, static head =>
        {
            // The crest fans out: the feet are 0.16 apart and the tips 0.24, and the tips drop
            // from 0.8 in the middle to 0.64 at the ends.
            for (var i = -2; i <= 2; i++)
                head.Part().Cone(V(0.16f * i, 0.36f, 0), V(0.24f * i, 0.8f - 0.08f * Math.Abs(i), -0.1f), 0.1f, 0.02f, Red);
        });
        Beast("naga", BlueSkin, static head =>
        {
            // The flat flaps lie behind the head at z = -0.2, and side * 12 mirrors their tilt.
            foreach (var side in (int[])[-1, 1])
                head.Part().Egg(V(side * 0.56f, -0.3f, -0.2f), V(0.3f, 0.6f, 0.12f), BlueSkin, Turn(0, 0, side * 12));
            head.Part().Ball(V(0, 0.4f, 0.34f), 0.1f, Gold);
        });
        // The bird calls Face itself, because Person would add a human nose and ears, and Beast a
        // snout with fangs.
        Face(
            "avian_boss",
            static () =>
                Bust(static s =>
                {
                    s.Part().Cone(V(-0.5f, 0.02f, 0), V(0.5f, 0.02f, 0), 0.44f, 0.44f, BrownFur);
                    s.Part().Hoop(V(0, 0.42f, 0), 0.36f, 0.16f, White);
                    var head = s.Part().At(V(0, 0.94f, 0.05f));
                    head.Egg(V(0, 0, 0), V(0.5f, 0.5f, 0.46f), White);
                    for (var i = -2; i <= 2; i++)
                        head.Part().Cone(V(0.12f * i, 0.36f, -0.1f), V(0.24f * i, 0.84f - 0.06f * Math.Abs(i), -0.2f), 0.1f, 0.03f, i % 2 == 0 ? Red : Orange);
                    // The beak is a solid part of the head, which is why HasMouth is false below.
                    head.Part().Cone(V(0, -0.1f, 0.4f), V(0, -0.34f, 0.72f), 0.19f, 0.03f, Yellow);
                }),
            Usual with
            {
                Iris = 0xa0561f,
                HasMouth = false,
            }
        );
    }

    static void Horns(Solids head, Ramp horn)
    {
        foreach (var side in (int[])[-1, 1])
        {
            // Each horn is two cones that meet at the same point with the same radius of 0.08,
            // first leaning out, then bending in to the tip. Change the joint in both lines.
            head.Part().Cone(V(side * 0.34f, 0.36f, 0.05f), V(side * 0.62f, 0.66f, 0), 0.12f, 0.08f, horn);
            head.Cone(V(side * 0.62f, 0.66f, 0), V(side * 0.56f, 0.96f, 0), 0.08f, 0.01f, horn);
        }
    }

    /// <summary>A scaly head with a broad snout and visible teeth.</summary>
    void Beast(string name, Ramp skin, Action<Solids> wears) =>
        Face(
            name,
            () =>
                Bust(s =>
                {
                    s.Part().Cone(V(0, 0, -0.1f), V(0, 0.7f, -0.05f), 0.52f, 0.38f, skin);
                    var head = s.Part().At(V(0, 0.94f, 0.05f));
                    head.Egg(V(0, 0.04f, 0), V(0.54f, 0.42f, 0.46f), skin);
                    // The snout reaches z = 0.62, the depth at which the nostrils are placed
                    // below.
                    head.Part().Egg(V(0, -0.26f, 0.26f), V(0.42f, 0.24f, 0.36f), skin);
                    foreach (var side in (int[])[-1, 1])
                    {
                        head.Pixels(V(side * 0.12f, -0.16f, 0.62f), Ink.Black, 2, 2, 0.3f);
                        head.Part().Cone(V(side * 0.24f, -0.4f, 0.5f), V(side * 0.25f, -0.55f, 0.5f), 0.05f, 0.01f, Bone);
                    }
                    // What the beast wears comes last and gets the head's space, not that of the
                    // bust.
                    wears(head);
                }),
            Usual with
            {
                White = 0xffd84a,
                Iris = 0x7a1020,
                Brows = null,
                Mouth = 13,
            }
        );
}
