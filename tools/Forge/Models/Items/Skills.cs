/*
 * Builds the sign of each skill as a small scene of solids and hands it to the atlas under the
 * name skill_icon_ plus its id. Plan runs the group methods, which call Skill once per id with a
 * lambda that places the shapes; Skill wraps that lambda in Wares.Icon and passes it to Sprite.
 * Ids 1 to 12 are in Adventurer, 13 to 24 in Mage, 25 to 36 in Rogue and 37 to 48 in Warrior. The
 * four groups share no fields, so one sign can change without touching another. In the coordinates
 * y points up and a larger z lies nearer the viewer, which is how one shape is put in front of
 * another.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A sign for each skill of the trees, by its id.</summary>
public sealed partial class Skills : Atlas
{
    /// <summary>
    /// The weapon that Arm draws is chosen by these numbers, passed as its second argument. They
    /// are plain ints, so the compiler will not notice if one is swapped with another number.
    /// </summary>
    const int Sword = 0,
        Dagger = 1,
        Axe = 2,
        Spear = 3;

    /// <summary>
    /// A group gets its sprites only by being called from here, so a new group method needs its own
    /// line.
    /// </summary>
    protected override void Plan()
    {
        Adventurer();
        Mage();
        Rogue();
        Warrior();
        Veterans();
    }

    /// <summary>
    /// The id goes straight into the sprite name, so it must be unique across the groups and must
    /// not change once something looks the icon up. The lean tilts the whole drawing, so a build
    /// can stay upright in its own coordinates and be tilted here, as the hammer of skill 44 is
    /// with -40.
    /// </summary>
    void Skill(int id, Action<Solids> build, float lean = 0) => Sprite($"skill_icon_{id}", () => Wares.Icon(build, lean));

    void Adventurer()
    {
        Skill(1, s =>
        {
            Arm(s, Sword, Steel, -45);
            Wares.Star(s.Part().At(V(0.16f, 0.2f, 0.1f)), 0.14f, Yellow, 4, 0.25f);
        });
        Skill(2, s =>
        {
            Wares.Heart(s, 1.1f);
            Breeze(s, 0.1f);
            Breeze(s, -0.06f);
        });
        Skill(3, s =>
        {
            // Two parallel swords are told apart by depth and shade: the dark one stays at z 0,
            // the bright one is moved down and right and lifted to z 0.12.
            Arm(s.At(V(-0.08f, 0.04f, 0)), Sword, DarkSteel, -45);
            Arm(s.Part().At(V(0.08f, -0.06f, 0.12f)), Sword, Steel, -45);
        });
        Skill(4, s => Boot(s, Leather));
        Skill(5, s =>
        {
            Boot(s, Leather);
            // Three streaks trail from the boot to the upper left, each lower and shorter than the
            // one before. They start at y 0.1, 0.04 and -0.02, and their left ends move in from x
            // -0.32 to -0.27 and -0.22.
            for (var i = 0; i < 3; i++)
                s.Part().Blade(V(-0.09f, 0.1f - 0.06f * i, 0.12f), V(-0.32f + 0.05f * i, 0.2f - 0.08f * i, 0.12f), V(0, 0, 1), 0.05f, 0.02f, White);
        });
        Skill(6, s =>
        {
            // The sign of x decides more than the place: left of zero gets brown hair, right of
            // zero black hair, and exactly zero blond hair and the front position. The comparison
            // with 0 is exact because the values are literals; a middle figure moved to 0.01 would
            // drop back to z 0 and turn black-haired.
            foreach (var (x, ramp) in new[] { (-0.17f, Red), (0.17f, Green), (0, Blue) })
            {
                var z = x == 0 ? 0.15f : 0;
                s.Part().Cone(V(x, -0.2f, z), V(x, 0, z), 0.12f, 0.07f, ramp);
                s.Part().Ball(V(x, 0.09f, z), 0.09f, Skin);
                s.Part()
                    .Egg(
                        V(x, 0.15f, z - 0.01f),
                        V(0.095f, 0.06f, 0.09f),
                        x < 0 ? BrownHair
                            : x > 0 ? BlackHair
                            : BlondHair
                    );
            }
        });
        Skill(7, s => Eye(s, Blue));
        Skill(8, s =>
        {
            Arm(s, Sword, Steel, -45);
            Fist(s.Part().At(V(-0.17f, -0.17f, 0.1f), Turn(0, 0, -45), 0.75f));
        });
        Skill(9, s =>
        {
            s.Box(V(0.06f, -0.02f, -0.05f), V(0.16f, 0.23f, 0.015f), Blue, 0.02f, Turn(0, 0, -14));
            s.Part().Box(V(-0.04f, 0, 0.03f), V(0.17f, 0.24f, 0.015f), Bone, 0.02f, Turn(0, 0, 8));
            Wares.Star(s.Part().At(V(-0.04f, 0, 0.07f)), 0.13f, Red, 4, 0.5f);
        });
        Skill(10, s =>
        {
            Head(s);
            s.Part().Hoop(V(0, 0.25f, 0), 0.14f, 0.025f, Yellow, Turn(20)).Glow(5);
        });
        Skill(11, Wares.Pot);
        Skill(12, s =>
        {
            Shield(s, Blue, Gold);
            s.Part().Blade(V(0, -0.16f, 0.12f), V(0, 0.12f, 0.12f), V(0, 0, 1), 0.07f, 0.02f, Bone);
        });
    }

    void Mage()
    {
        Skill(
            13,
            s =>
            {
                Wares.Book(s, Purple, sign => Wares.Star(sign, 0.1f, Gold));
                Wares.Worm(s.Part().At(V(0.1f, 0.2f, 0.15f), null, 0.7f));
            },
            8
        );
        Skill(14, s =>
        {
            s.Drum(V(0, -0.2f, 0), V(0, 0, 0), 0.2f, 0.2f, OldStone);
            s.Part().Egg(V(0, 0, 0.08f), V(0.15f, 0.05f, 0.1f), Blue).Glow(4);
            // The cast gives the bracketed list a type, which foreach needs because a collection
            // expression has none of its own. The two posts stand at equal distances left and
            // right of the middle.
            foreach (var x in (ReadOnlySpan<float>)[-0.17f, 0.17f])
                s.Part().Cone(V(x, 0, 0), V(x, 0.2f, 0), 0.025f, 0.025f, Wood);
            s.Part().Blade(V(0, 0.18f, 0), V(0, 0.32f, 0), V(0, 0, 1), 0.25f, 0.04f, Red);
        });
        Skill(15, s =>
        {
            s.Egg(V(-0.08f, -0.16f, 0), V(0.1f, 0.075f, 0.06f), Gold);
            s.Cone(V(0, -0.15f, 0), V(0, 0.22f, 0), 0.03f, 0.03f, Gold);
            s.Blade(V(0.02f, 0.2f, 0), V(0.18f, 0.04f, 0), V(0, 0, 1), 0.06f, 0.02f, Gold);
        });
        Skill(16, s =>
        {
            Fist(s.At(V(0, -0.12f, 0)));
            Flame(s.Part().At(V(0, 0.06f, 0.08f)), Fire);
        });
        Skill(17, s => Wares.Star(s, 0.28f, Ice, 6, 0.2f));
        Skill(18, s =>
        {
            Wares.Orb(s, 0.18f, Navy);
            Wares.Bolt(s.Part().At(V(0, 0, 0.22f)), 1.1f, Shock);
        });
        Skill(19, s =>
        {
            Page(s, Bone);
            s.Part().Blade(V(0.02f, -0.12f, 0.1f), V(0.2f, 0.24f, 0.1f), V(0, 0, 1), 0.02f, 0.07f, Red);
        });
        Skill(20, s =>
        {
            Gear(s, "light", Purple);
            Wares.Star(s.Part().At(V(0, -0.02f, 0.2f)), 0.09f, Arcane, 6, 0.35f);
        });
        Skill(21, s =>
        {
            Wares.Orb(s, 0.15f, Arcane);
            // Four bolts sit around the orb a quarter turn apart. The position uses radians, with
            // 1.57 for a quarter turn and a start of 0.8, while Turn uses degrees, so both must
            // change together. For i = 0 the bolt lies near (0.14, 0.14) and is turned by -45; for
            // i = 1 it lies near (-0.14, 0.14) and is turned by 45.
            for (var i = 0; i < 4; i++)
                Wares.Bolt(s.Part().At(V(0.2f * MathF.Cos(i * 1.57f + 0.8f), 0.2f * MathF.Sin(i * 1.57f + 0.8f), 0.05f), Turn(0, 0, i * 90 - 45)), 0.5f, Shock);
        });
        Skill(22, s =>
        {
            Shield(s, Purple, Steel);
            s.Part().Drum(V(0, 0, 0.08f), V(0, 0, 0.13f), 0.1f, 0.1f, Bone);
            // Both hands start at the centre of the dial, one 0.07 up and one 0.05 to the right.
            // They lie at z 0.16 because the dial ends at 0.13 and would cover them further back.
            s.Part().Cone(V(0, 0, 0.16f), V(0, 0.07f, 0.16f), 0.014f, 0.014f, Black);
            s.Cone(V(0, 0, 0.16f), V(0.05f, 0, 0.16f), 0.014f, 0.014f, Black);
        });
        Skill(23, s =>
        {
            // Book asks for a callback that draws the sign on it. An empty one leaves the book
            // plain, and the sword is then placed in front at z 0.2.
            Wares.Book(s, Blue, _ => { });
            Arm(s.Part().At(V(0, 0, 0.2f)), Sword, Steel, -45);
        });
        Skill(24, s =>
        {
            Wares.Star(s, 0.3f, Arcane, 12, 0.2f);
            Fist(s.Part().At(V(0, -0.04f, 0.1f), null, 0.8f));
        });
    }

    void Rogue()
    {
        Skill(25, s =>
        {
            Wares.Bag(s.At(V(-0.04f, 0, 0), null, 0.9f), Leather, Gold);
            Wares.Coin(s.Part().At(V(0.16f, -0.12f, 0.15f)), 0, 0.8f);
        });
        Skill(26, s =>
        {
            Boot(s.At(V(-0.08f, 0.03f, -0.1f), null, 0.9f), Navy);
            Boot(s.Part().At(V(0.08f, -0.03f, 0.15f), null, 0.9f), Leather);
        });
        Skill(27, s =>
        {
            s.Box(V(-0.05f, 0, 0), V(0.17f, 0.26f, 0.03f), Wood, 0.02f);
            s.Part().Ball(V(0.06f, 0, 0.06f), 0.03f, Gold);
            Arm(s.Part().At(V(0.08f, -0.02f, 0.2f)), Dagger, Steel, 30);
        });
        Skill(28, s =>
        {
            Arm(s, Dagger, Steel, -45);
            Wares.Drop(s.Part().At(V(0.14f, -0.12f, 0.1f), null, 0.7f), Red);
        });
        Skill(29, s =>
        {
            Wares.Flask(s, Venom, 1);
            Skull(s.Part().At(V(0, -0.06f, 0.2f), null, 0.4f));
        });
        Skill(30, s =>
        {
            // The swords fan out at angles -40, 0 and 40, and only the middle one, i = 0, is gold.
            // The steps of 0.04 in z keep the crossing blades from lying in the same plane.
            for (var i = -1; i <= 1; i++)
                Arm(s.Part().At(V(0.02f * i, 0, 0.04f * i)), Sword, i == 0 ? Gold : Steel, 40 * i);
        });
        Skill(31, s =>
        {
            Arm(s, Dagger, Steel, -45);
            s.Part().Hoop(V(0, 0, 0.05f), 0.25f, 0.022f, Ice, Turn(60, 0, 45)).Glow(4);
        });
        Skill(32, s =>
        {
            // Unlike a fan, these three share one angle and are spaced by 0.16, each a little
            // higher and nearer than the last.
            for (var i = -1; i <= 1; i++)
                Arm(s.Part().At(V(0.16f * i, 0.05f * i, 0.05f * i)), Dagger, Steel, -30);
        });
        Skill(33, s =>
        {
            s.Egg(V(0, -0.1f, 0), V(0.15f, 0.12f, 0.08f), BlackHair);
            // The toes stand at x -0.165, -0.055, 0.055 and 0.165. The outer two, 0 and 3, sit at
            // y 0.05 and the inner two at 0.14, which makes the arc above the pad.
            for (var i = 0; i < 4; i++)
                s.Part().Egg(V(-0.165f + 0.11f * i, i is 0 or 3 ? 0.05f : 0.14f, 0.02f), V(0.055f, 0.07f, 0.05f), BlackHair).Lit(0.1f);
        });
        Skill(34, s =>
        {
            Wares.Coin(s, 0, 1.7f);
            // The leaf centres lie about 0.035 from the middle in both x and y. With a radius of
            // 0.048, neighbours overlap and close into one clover; a larger ring would pull them
            // apart. The added 0.02 in y raises the whole clover on the coin.
            for (var i = 0; i < 4; i++)
                s.Part().Ball(V(0.05f * MathF.Cos(i * 1.57f + 0.8f), 0.05f * MathF.Sin(i * 1.57f + 0.8f) + 0.02f, 0.13f), 0.048f, Green);
        });
        Skill(35, s =>
        {
            Flame(s.At(V(0, -0.02f, -0.1f), null, 1.5f), Fire);
            Wares.Heart(s.Part().At(V(0, -0.08f, 0.1f)), 0.75f);
        });
        Skill(36, s =>
        {
            s.Egg(V(0, 0, 0), V(0.26f, 0.14f, 0.07f), Navy);
            foreach (var x in (ReadOnlySpan<float>)[-0.1f, 0.1f])
                s.Part().Egg(V(x, 0.01f, 0.07f), V(0.06f, 0.035f, 0.02f), Ice).Glow(5);
            s.Part().Blade(V(0.22f, 0, -0.02f), V(0.34f, -0.2f, -0.02f), V(0, 0, 1), 0.04f, 0.02f, Red);
        });
    }

    void Warrior()
    {
        Skill(37, s =>
        {
            s.Cone(V(-0.2f, -0.16f, 0), V(0.08f, -0.16f, 0), 0.1f, 0.11f, Skin);
            s.Egg(V(-0.03f, -0.05f, 0.02f), V(0.13f, 0.1f, 0.1f), Skin).Lit(0.08f);
            s.Cone(V(0.1f, -0.14f, 0), V(0.08f, 0.14f, 0), 0.09f, 0.07f, Skin);
            Fist(s.Part().At(V(0.06f, 0.2f, 0.03f), null, 0.7f));
        });
        Skill(38, s =>
        {
            Wares.Heart(s, 1.1f);
            // Two bars of the same size with their sides swapped, 0.1 by 0.033 and 0.033 by 0.1,
            // share one centre and form the cross.
            s.Part().Box(V(0, 0, 0.2f), V(0.1f, 0.033f, 0.02f), White);
            s.Box(V(0, 0, 0.2f), V(0.033f, 0.1f, 0.02f), White);
        });
        Skill(39, s =>
        {
            Skull(s);
            s.Part().Egg(V(0, 0.13f, 0.02f), V(0.23f, 0.14f, 0.21f), Steel);
            s.Part().Box(V(0, 0.05f, 0.16f), V(0.22f, 0.025f, 0.05f), Gold, 0.01f);
        });
        Skill(40, s => Gear(s, "heavy", Steel));
        Skill(41, s =>
        {
            s.Cone(V(0, -0.14f, 0), V(0, 0.12f, 0), 0.2f, 0.1f, Gold);
            s.Ball(V(0, 0.14f, 0), 0.1f, Gold);
            s.Part().Cone(V(-0.22f, -0.17f, 0.05f), V(0.22f, -0.17f, 0.05f), 0.055f, 0.055f, Gold).Lit(0.1f);
            s.Part().Ball(V(0, -0.26f, 0.02f), 0.07f, DarkSteel);
            s.Part().Hoop(V(0, 0.28f, 0), 0.06f, 0.02f, Gold, Turn(90));
        });
        Skill(42, s =>
        {
            // Bricks are 0.17 apart, and the middle row is shifted by 0.08, about half a brick, so
            // its joints do not line up with the rows above and below. The wall lies at z -0.1,
            // behind the shield at 0.1.
            for (var row = 0; row < 3; row++)
            for (var i = -1; i <= 1; i++)
                s.Part().Box(V(0.17f * i + (row % 2 == 0 ? 0 : 0.08f), -0.16f + 0.14f * row, -0.1f), V(0.08f, 0.065f, 0.05f), Copper, 0.01f);
            Shield(s.Part().At(V(0, -0.04f, 0.1f), null, 0.7f), Red, Steel);
        });
        Skill(43, s =>
        {
            Arm(s, Axe, Steel, -30);
            s.Part().Hoop(V(0, 0, -0.1f), 0.27f, 0.02f, Fire, Turn(90)).Glow(4);
        });
        Skill(44, s => Wares.Hammer(s, Steel, Gold), -40);
        Skill(45, s =>
        {
            Shield(s, Red, Steel);
            Arm(s.Part().At(V(0.08f, 0.06f, 0.15f), null, 0.8f), Spear, Steel, 140);
        });
        Skill(46, Wares.Drumstick, 40);
        Skill(47, s =>
        {
            s.Ball(V(0, -0.06f, 0), 0.21f, GreenSkin);
            // The eyes are 2 by 2 blocks of pixels instead of solids. Their z of 0.25 is beyond
            // the head's radius of 0.21, which keeps them in front of the skin.
            foreach (var x in (ReadOnlySpan<float>)[-0.08f, 0.08f])
                s.Pixels(V(x, -0.02f, 0.25f), Red[5], 2, 2, 0.4f);
            s.Part().Box(V(0, -0.16f, 0.17f), V(0.1f, 0.025f, 0.02f), Black);
            Arm(s.Part().At(V(0, 0.16f, 0.12f), null, 0.9f), Sword, Steel, 180);
        });
        Skill(48, s =>
        {
            s.Egg(V(0, -0.22f, 0), V(0.26f, 0.1f, 0.12f), Leaf);
            s.Part().Cone(V(-0.06f, -0.2f, 0.05f), V(-0.06f, 0.3f, 0.05f), 0.025f, 0.022f, Wood);
            s.Part().Blade(V(-0.04f, 0.18f, 0.05f), V(0.24f, 0.14f, 0.05f), V(0, 0, 1), 0.1f, 0.07f, Red);
        });
    }
}
