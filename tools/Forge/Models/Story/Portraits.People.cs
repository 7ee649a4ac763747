/*
 * Plans the portraits of villagers and goblins, and holds the building blocks that they share with
 * the bosses. Person makes a bust with shoulders, neck, head, ears and nose, lets the character's
 * own function add hair, hats and clothes, and passes the result to Face. Hair, Beard, Brim and
 * Goblinish are called from those functions and work in the head's space, where y = 0 is the
 * middle of the face and the shoulders end at about -0.5. Eyes, brows and mouth aren't built here;
 * they are painted later from the Features, on top of all solids.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The portraits of villagers, and of a few goblins who can speak.</summary>
public sealed partial class Portraits
{
    /// <summary>
    /// The base for nearly every face, with the eyes 2 pixels below the picture's middle.
    /// Characters change single values using with, which makes a copy, so this one stays as it is.
    /// </summary>
    static readonly Features Usual = new(0, 2);

    /// <summary>
    /// The function isn't run at once: Face keeps it until the first picture of this person is
    /// drawn. Without Features the person gets Usual.
    /// </summary>
    void Person(string name, Ramp skin, Ramp cloth, Action<Solids> wears, Features? at = null) =>
        Face(
            name,
            () =>
                Bust(s =>
                {
                    // A cone lying on its side, from shoulder to shoulder, with rounded cloth up
                    // to y = 0.44.
                    s.Part().Cone(V(-0.5f, 0.02f, 0), V(0.5f, 0.02f, 0), 0.42f, 0.42f, cloth);
                    s.Part().Cone(V(0, 0.3f, 0), V(0, 0.55f, 0), 0.18f, 0.16f, skin);
                    // From here on, everything is placed relative to the head's centre. A height
                    // of -0.9 in a character's function is thus 0.04 in the bust, on the chest.
                    var head = s.Part().At(V(0, 0.94f, 0.05f));
                    head.Egg(V(0, 0, 0), V(0.52f, 0.5f, 0.46f), skin);
                    // A second, narrower egg, lower and further forward, gives the head its jaw.
                    head.Egg(V(0, -0.2f, 0.08f), V(0.4f, 0.32f, 0.36f), skin).Melt(0.06f);
                    foreach (var side in (int[])[-1, 1])
                        head.Part().Egg(V(side * 0.52f, -0.06f, 0), V(0.09f, 0.14f, 0.07f), skin);
                    head.Part().Ball(V(0, -0.12f, 0.47f), 0.065f, skin);
                    wears(head);
                }),
            at ?? Usual
        );

    /// <summary>Hair that reaches to the nape and is parted over the forehead.</summary>
    static void Hair(Solids head, Ramp hair, float length = 0, float fringe = 1)
    {
        // The cap of hair sits 0.12 behind the head's centre and is wider than the head, so it
        // frames the face without covering it.
        head.Part().Egg(V(0, 0.16f, -0.12f), V(0.6f, 0.5f, 0.5f), hair);
        // The two locks differ in size and tilt, so the parting isn't quite symmetrical. A fringe
        // below 1 moves both towards the middle.
        head.Egg(V(-0.2f * fringe, 0.4f, 0.28f), V(0.36f, 0.13f, 0.2f), hair, Turn(0, 0, 14));
        head.Egg(V(0.26f * fringe, 0.38f, 0.26f), V(0.3f, 0.12f, 0.2f), hair, Turn(0, 0, -20));
        // Short hair ends here. With a length above 0, a strand falls on each side to 0.05 -
        // length: 0.4 reaches down to -0.35.
        if (length <= 0)
            return;
        foreach (var side in (int[])[-1, 1])
            head.Part().Cone(V(side * 0.52f, 0.12f, 0), V(side * 0.56f, 0.05f - length, -0.05f), 0.13f, 0.1f, hair);
    }

    /// <summary>
    /// The length grows the egg both ways around -0.46. With 0.16 the beard spans from -0.82 to
    /// -0.1, but it can't hide the mouth, which is painted afterwards. The two cones are the
    /// moustache.
    /// </summary>
    static void Beard(Solids head, Ramp hair, float length)
    {
        head.Part().Egg(V(0, -0.46f, 0.18f), V(0.4f, 0.2f + length, 0.26f), hair);
        foreach (var side in (int[])[-1, 1])
            head.Part().Cone(V(side * 0.04f, -0.25f, 0.45f), V(side * 0.26f, -0.31f, 0.36f), 0.075f, 0.03f, hair);
    }

    /// <summary>
    /// A whole hat, not just its brim. The crown's height is counted from the top of the brim at
    /// 0.36, so 0.55 ends at 0.91. The band stays at 0.42 whatever the height, so a crown much
    /// lower than 0.1 would end below the band's upper edge.
    /// </summary>
    static void Brim(Solids head, Ramp cloth, Ramp band, float tall, float wide = 0.8f)
    {
        head.Part().Drum(V(0, 0.3f, 0.02f), V(0, 0.36f, 0.02f), wide, wide, cloth);
        head.Part().Drum(V(0, 0.36f, 0), V(0, 0.36f + tall, -0.04f), 0.5f, 0.38f, cloth);
        head.Part().Hoop(V(0, 0.42f, 0), 0.49f, 0.05f, band);
    }

    /// <summary>
    /// Pointed ears and a long nose for a head that Person has already built. The nose starts with
    /// a radius of 0.12 and so swallows Person's small one of 0.065.
    /// </summary>
    static void Goblinish(Solids head, Ramp skin)
    {
        foreach (var side in (int[])[-1, 1])
            head.Part().Cone(V(side * 0.46f, 0, -0.05f), V(side * 0.95f, 0.2f, -0.15f), 0.2f, 0.03f, skin);
        head.Part().Cone(V(0, -0.1f, 0.44f), V(0, -0.2f, 0.66f), 0.12f, 0.07f, skin);
    }

    void People()
    {
        Person(
            "mona",
            Skin,
            Blue,
            static head =>
            {
                // Her braid lies over the shoulder; the kerchief and the earrings have the colour of her apples.
                Hair(head, BrownHair, 0.12f);
                // The balls lie about 0.2 apart, less than their two radii together, so they
                // overlap and read as one braid that gets thinner downwards.
                foreach (
                    var (x, y, size) in ((float, float, float)[])[(0.56f, -0.22f, 0.17f), (0.6f, -0.42f, 0.16f), (0.56f, -0.61f, 0.14f), (0.5f, -0.78f, 0.12f)]
                )
                    head.Part().Ball(V(x, y, 0.18f), size, BrownHair);
                head.Part().Ball(V(0.47f, -0.87f, 0.24f), 0.08f, Red);
                head.Part().Egg(V(0, 0.4f, -0.04f), V(0.62f, 0.24f, 0.52f), Red);
                // The two loose ends of the kerchief's knot, one pointing up to 0.48 and one down
                // to 0.2.
                foreach (var turn in (int[])[-1, 1])
                    head.Part().Cone(V(-0.52f, 0.34f, 0.18f), V(-0.74f, 0.34f + 0.14f * turn, 0.2f), 0.08f, 0.05f, Red);
                // Only this side gets an earring, since the braid hangs at the other ear.
                head.Part().Ball(V(-0.56f, -0.24f, 0.1f), 0.08f, Red);
                head.Part().Egg(V(-0.05f, -0.96f, 0.3f), V(0.3f, 0.22f, 0.2f), White);
            },
            Usual with
            {
                Iris = 0x2f6a4c,
                Blush = 0xf0907c,
            }
        );
        Person("merchant", TanSkin, Purple, static head =>
        {
            Beard(head, BlackHair, 0.04f);
            // The hats come without Hair: at the brim its cap would still be about 0.55 wide and
            // stick out around the crown, which starts at 0.5.
            Brim(head, Orange, Red, 0.3f, 0.86f);
        });
        Person(
            "moxy",
            DarkSkin,
            Red,
            static head =>
            {
                // A long golden needle holds her knot.
                Hair(head, BlackHair);
                head.Part().Ball(V(0, 0.72f, -0.1f), 0.25f, BlackHair);
                // In the middle the needle runs inside the knot, whose front is at z = 0.15, and
                // comes out on both sides.
                head.Part().Cone(V(-0.5f, 0.6f, 0.1f), V(0.5f, 0.86f, 0.1f), 0.04f, 0.04f, Gold);
                head.Ball(V(0.5f, 0.86f, 0.1f), 0.075f, Gold);
                foreach (var side in (int[])[-1, 1])
                    head.Part().Hoop(V(side * 0.56f, -0.26f, 0.06f), 0.08f, 0.02f, Gold, Turn(90));
            },
            Usual with
            {
                Brows = 0x1a1020,
            }
        );
        Person(
            "mixy",
            DarkSkin,
            Green,
            static head =>
            {
                Hair(head, PinkHair);
                foreach (var side in (int[])[-1, 1])
                    head.Part().Ball(V(side * 0.5f, 0.5f, -0.1f), 0.24f, PinkHair);
                foreach (var side in (int[])[-1, 1])
                {
                    // The goggles are pushed up to the forehead. The fringe reaches z = 0.48, so
                    // the lenses are centred there and the rims just in front.
                    head.Part().Egg(V(side * 0.2f, 0.42f, 0.48f), V(0.17f, 0.14f, 0.06f), Ice);
                    head.Part().Hoop(V(side * 0.2f, 0.42f, 0.5f), 0.16f, 0.035f, Leather, Turn(90));
                }
            },
            Usual with
            {
                Brows = 0x9c347a,
            }
        );
        Person("sydney", BrownSkin, Red, static head =>
        {
            head.Part().Egg(V(0, 0.22f, -0.1f), V(0.6f, 0.46f, 0.52f), Steel);
            head.Part().Hoop(V(0, 0.26f, -0.03f), 0.55f, 0.06f, DarkSteel, Turn(-6));
            // The plume widens from 0.08 to 0.16 while it leans back and to one side.
            head.Part().Cone(V(0, 0.66f, -0.05f), V(0.2f, 0.84f, -0.16f), 0.08f, 0.16f, Red);
            head.Part().Egg(V(0, -0.9f, 0.28f), V(0.4f, 0.3f, 0.2f), Steel);
        });
        Person(
            "adelyn",
            Skin,
            Purple,
            static head =>
            {
                Hair(head, WhiteHair, 0.4f);
                // At 60 degrees the two rings lean, where mixy's rims stand upright at 90.
                foreach (var side in (int[])[-1, 1])
                    head.Part().Hoop(V(side * 0.19f, 0.5f, 0.3f), 0.15f, 0.035f, Gold, Turn(60));
            },
            Usual with
            {
                Iris = 0x7e3ea0,
                Brows = 0x9c9cb8,
            }
        );
        Person(
            "celina",
            BrownSkin,
            Green,
            static head =>
            {
                Hair(head, RedHair, 0.2f);
                head.Part().Cone(V(0.4f, 0.42f, 0.1f), V(0.75f, 0.9f, -0.1f), 0.05f, 0.02f, White);
            },
            Usual with
            {
                Brows = 0x8a2632,
            }
        );
        Person(
            "gus",
            TanSkin,
            White,
            static head =>
            {
                Beard(head, RedHair, 0.16f);
                head.Part().Hoop(V(0, 0.31f, -0.02f), 0.43f, 0.07f, Red, Turn(-4));
                head.Part().Egg(V(0, -0.94f, 0.3f), V(0.42f, 0.24f, 0.2f), Leather);
                // The apron's straps run from its front up and back over the shoulders.
                foreach (var side in (int[])[-1, 1])
                    head.Part().Cone(V(side * 0.34f, -0.86f, 0.38f), V(side * 0.4f, -0.56f, 0.2f), 0.06f, 0.06f, Leather);
            },
            Usual with
            {
                Brows = 0x8a2632,
            }
        );
        Person(
            "halmon",
            TanSkin,
            Blue,
            static head =>
            {
                Beard(head, WhiteHair, 0.1f);
                Brim(head, Yellow, Navy, 0.2f, 0.84f);
            },
            Usual with
            {
                Brows = 0xdce4ea,
            }
        );
        Person(
            "ludvig",
            Skin,
            Red,
            static head =>
            {
                // A moustache of his own instead of Beard: the tips rise from -0.24 to -0.1, while
                // ruzado's droop to -0.38.
                foreach (var side in (int[])[-1, 1])
                    head.Part().Cone(V(side * 0.04f, -0.24f, 0.46f), V(side * 0.42f, -0.1f, 0.36f), 0.08f, 0.02f, WhiteHair);
                Brim(head, Black, Red, 0.55f, 0.72f);
            },
            Usual with
            {
                Brows = 0xb0b8cc,
            }
        );
        Person(
            "olly",
            Skin,
            Green,
            static head =>
            {
                Beard(head, WhiteHair, 0.14f);
                Brim(head, Orange, Green, 0.3f, 0.78f);
            },
            Usual with
            {
                Brows = 0xdce4ea,
            }
        );
        Person(
            "tilly",
            Skin,
            Pink,
            static head =>
            {
                Hair(head, BlondHair);
                // Multiplying the angle by side mirrors the tilt, so both bunches swing outwards
                // alike.
                foreach (var side in (int[])[-1, 1])
                    head.Part().Egg(V(side * 0.64f, 0.05f, -0.06f), V(0.17f, 0.34f, 0.16f), BlondHair, Turn(0, 0, side * 18));
            },
            Usual with
            {
                Blush = 0xf0907c,
                Brows = 0xa8662c,
            }
        );
        Person("trimly", BrownSkin, Yellow, static head =>
        {
            Hair(head, BlackHair);
            head.Part().Egg(V(0, 0.42f, 0.02f), V(0.62f, 0.2f, 0.54f), Green);
            // The visor belongs to the same part as the cap and juts forward to z = 0.66, past the
            // nose.
            head.Cone(V(0, 0.36f, 0.4f), V(0, 0.34f, 0.66f), 0.24f, 0.16f, Green);
        });
        Person("gen_male", TanSkin, Wood, static head => Hair(head, BrownHair));
        Person("gen_female", Skin, Yellow, static head => Hair(head, RedHair, 0.4f), Usual with { Brows = 0x8a2632 });
        Person("ruzado", BrownSkin, Pink, static head =>
        {
            head.Part().Egg(V(0, 0.4f, -0.02f), V(0.62f, 0.32f, 0.54f), Purple);
            head.Part().Cone(V(-0.5f, 0.26f, 0.2f), V(0.5f, 0.46f, 0.2f), 0.12f, 0.12f, Gold);
            head.Part().Ball(V(0, 0.4f, 0.5f), 0.1f, Red);
            foreach (var side in (int[])[-1, 1])
                head.Part().Cone(V(side * 0.03f, -0.25f, 0.45f), V(side * 0.4f, -0.38f, 0.32f), 0.05f, 0.012f, BlackHair);
        });
        Person("snux", GreenSkin, Leather, static head => Goblinish(head, GreenSkin), Usual with { White = 0xfff2a0, Brows = 0x1f3a34 });
        Person(
            "goblin_queen",
            GreenSkin,
            GoblinQueen.Gown,
            static head =>
            {
                // Full cheeks and a double chin, as in her figure on the road.
                head.Part().Egg(V(0, -0.28f, 0.08f), V(0.62f, 0.3f, 0.42f), GreenSkin).Lit(0.04f);
                // The chin is wider and lower than the cheeks, and its different light keeps the
                // two folds apart.
                head.Part().Egg(V(0, -0.46f, 0.04f), V(0.68f, 0.24f, 0.42f), GreenSkin).Lit(-0.08f);
                Goblinish(head, GreenSkin);
                // The rings touch the lower edge of the pointed ears, so move them along when
                // Goblinish changes.
                foreach (var side in (int[])[-1, 1])
                    head.Part().Hoop(V(side * 0.72f, -0.1f, 0.06f), 0.11f, 0.035f, Gold, Turn(75));
                // The hair is that of the GoblinQueen model, fitted to this head through At; the
                // gown's colours come from there too.
                GoblinQueen.Hair(head.At(V(0, -0.04f, 0), null, 0.86f));
            },
            Usual with
            {
                White = 0xfff2a0,
                Brows = 0x8a2632,
            }
        );
    }
}
