/*
 * Draws four still landscapes, one for each raid event. Plan takes the finished picture out of the
 * view that each method builds. The views are chains of calls in drawing order, from the sky down
 * to the nearest row, and an Air tint holds for the rows after it until it is replaced. Stair
 * interrupts its chain to paint pixels by hand, and Oak adds a model of its own, built by Trunk.
 */
using static Emberway.Forge.Landmarks;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The pictures that announce raids; each shows where the raid leads.</summary>
public sealed class Events : Atlas
{
    protected override void Plan()
    {
        Sprite("event_0", () => Stair().Picture);
        Sprite("event_1", () => Oak().Picture);
        Sprite("event_2", () => Festival().Picture);
        Sprite("event_3", () => Market().Picture);
    }

    static Vista Stair()
    {
        // The view is held in a variable because the steps are painted straight into its picture.
        // They must come after the road and pillars, and before the glows that light them.
        var vista = new Vista(0x101434, 0x161c46, 0x1e2a5c, 0x2a3c78, 0x3c5494)
            .Stars()
            .Sun(104, 12, 6, 0xf0ecd8, 0x34467a)
            .Ground([0x2c4c88, 0x24407c, 0x1e366e, 0x182c60, 0x142450])
            .Ripples(0.2f)
            .Road([0x32406c, 0x5a6ca0, 0x7484b8], 0)
            .Air(0x1c3058, 0.35f)
            .Row(39, 0.3f, (s, _) => Ruins.Pillar(s, 1.55f, true), 62, 74);
        // The stairs continue above the end of the road.
        for (var step = 0; step < 9; step++)
            vista.Picture.Rect(68 - 5 + step / 2, 35 - 3 * step, 10 - step, 2, 0x8c9ccc).Rect(68 - 5 + step / 2, 37 - 3 * step, 10 - step, 1, 0x3c4c80);
        // Air(0, 0) ends the blue tint of the pillars, so that the lanterns keep their own
        // colours. Each pair of glows is drawn before its lanterns and lies behind them.
        return vista
            .Glow(50, 36, 11)
            .Glow(87, 36, 11)
            .Air(0, 0)
            .Row(48, 0.45f, (s, _) => Lantern(s), 48, 88)
            .Glow(24, 36, 17)
            .Glow(112, 36, 17)
            .Row(62, 0.75f, (s, _) => Lantern(s), 22, 114);
    }

    /// <summary>
    /// The road follows the trunk here, whereas the other views lay it before any model stands. It
    /// is thus drawn over what is already there and leads up to the door.
    /// </summary>
    static Vista Oak() =>
        new Vista(0x7c8cc0, 0x9ca4c4, 0xc4b8b4, 0xe4c89c, 0xf8dc98)
            .Hills(33, 6, 2, 0xb08c74)
            .Ground([0xa89450, 0x8c8448, 0x707444, 0x586440, 0x44543c])
            .Flowers(0xe08838, 0xc85838, 0xf0c860)
            .Row(40, 0.28f, (s, i) => Oaks.Tree(s, i, 1, Orange), 14, 30, 106, 122)
            .Stand(68, 52, 1.45f, Trunk)
            .Road([0x7c5638, 0xa97c4c, 0xc39a62], 0)
            .Row(62, 0.6f, (s, i) => Bushes.Bush(s, i, 1.4f, Orange, Red), 18, 120)
            .Row(56, 0.5f, (s, _) => Lantern(s), 44, 92);

    /// <summary>A tree trunk as wide as a house, with a door in it.</summary>
    static void Trunk(Solids s)
    {
        // The trunk narrows from 0.52 to 0.4, so its front lies near z = 0.49 at the middle of the
        // door.
        s.Cone(V(0, 0, 0), V(0, 0.95f, 0), 0.52f, 0.4f, Wood);
        foreach (var side in (int[])[-1, 1])
        {
            s.Cone(V(side * 0.35f, 0.15f, 0.1f), V(side * 0.72f, 0, 0.2f), 0.14f, 0.05f, Wood).Melt(0.06f);
            s.Part().Ball(V(side * 0.48f, 1.12f, 0), 0.42f, Orange);
            s.Part().Ball(V(side * 0.22f, 1.3f, 0.15f), 0.4f, Orange).Lit(0.1f);
        }
        // The black box reaches z = 0.52 and the gold one 0.53, so both stand clear of the bark
        // and the gold lies in front. The gold is smaller and shifted to the right, which leaves a
        // black frame, wider on the left, like a door ajar.
        s.Part().Box(V(0, 0.24f, 0.48f), V(0.13f, 0.24f, 0.04f), Black);
        s.Part().Box(V(0.02f, 0.2f, 0.5f), V(0.07f, 0.2f, 0.03f), Gold).Lit(0.2f);
    }

    /// <summary>
    /// The gifts and seeds in these views are raised by 0.2, because a ware is not modelled
    /// standing on the ground as a tree is.
    /// </summary>
    static Vista Festival() =>
        new Vista(0x4f92d8, 0x6eacdf, 0x9cc8dc, 0xd2dcc0, 0xf8e4a8)
            .Sun(34, 14, 7, 0xfff4c0, 0xf0e4b0)
            .Cloud(104, 10, 13, 0xfff8ec, 0xd8dce4)
            .Hills(34, 5, 1, 0x9cb864)
            .Ground([0x9cbc58, 0x84ac50, 0x6c9848, 0x588444, 0x486c40])
            .Road([0x7c5638, 0xa97c4c, 0xc39a62], 6)
            .Flowers(0xffe08a, 0xf092ac, 0xf6f0e0)
            .Row(41, 0.3f, (s, i) => Oaks.Tree(s, i, 1, YoungLeaf), 22, 112)
            .Row(52, 1.4f, (s, _) => Wares.Seed(s.At(V(0, 0.2f, 0))), 46, 92)
            .Row(64, 2.2f, (s, _) => Wares.Seed(s.At(V(0, 0.2f, 0))), 20, 116);

    /// <summary>
    /// Only the pines are tinted. Air(0, 0) has to come before the lanterns and gifts, or they
    /// would fade into the snow's haze too.
    /// </summary>
    static Vista Market() =>
        new Vista(0x1c2450, 0x283468, 0x3c4c84, 0x5c70a0, 0x94a4c0)
            .Stars()
            .Hills(34, 5, 3, 0x6c80a8)
            .Ground([0xa4b8d4, 0xb4c8e0, 0xc8d8ec, 0xdce8f4, 0xecf4fc])
            .Road([0x7484b8, 0x94a4cc, 0xacbcdc], -6)
            .Air(0x8ca0c4, 0.3f)
            .Row(41, 0.34f, (s, i) => Pines.Tree(s, i, 1), 16, 32, 104, 120)
            .Air(0, 0)
            .Glow(44, 34, 12)
            .Glow(94, 34, 12)
            .Row(49, 0.5f, (s, _) => Lantern(s), 42, 96)
            .Row(53, 1, (s, _) => Wares.Gift(s.At(V(0, 0.2f, 0))), 56, 82)
            .Row(63, 1.7f, (s, _) => Wares.Gift(s.At(V(0, 0.2f, 0))), 26, 110);
}
