/*
 * Builds the furniture of a goblin fortress: a torch, a weapon rack, a drum and a heap of gold.
 * Pieces registers the builders with Stand, so there is one fixed form of each. Torch also takes a
 * time t, which it passes on to the shared flame. Parts that touch, such as shaft and blade,
 * repeat the same coordinates, so moving one means moving the other.
 */
using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The furniture and supplies of the goblins' fortress.</summary>
public sealed class Strongholds : Scenery
{
    protected override int Height => 160;
    protected override int PivotY => 128;

    protected override void Pieces()
    {
        Stand("torch", 6, 4, Torch);
        Stand("rack", 11, Rack);
        Stand("drum", 10, Drum);
        Stand("loot", 11, Loot);
    }

    static void Torch(Solids s, float t)
    {
        s.Cone(V(0, 0, 0), V(0, 0.85f, 0), 0.05f, 0.04f, Bark);
        s.Part().Drum(V(0, 0.82f, 0), V(0, 0.98f, 0), 0.07f, 0.12f, DarkSteel);
        // The flame is centred at 1.05, a little above the basket's rim at 0.98; it is the part
        // that uses t.
        Lights.Flame(s, V(0, 1.05f, 0), 0.2f, t);
    }

    /// <summary>A rack with the goblins' spears and a shield.</summary>
    static void Rack(Solids s)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            s.Cone(V(side * 0.32f, 0, 0), V(side * 0.32f, 0.6f, 0), 0.045f, 0.04f, Bark);
        s.Part().Cone(V(-0.38f, 0.52f, 0), V(0.38f, 0.52f, 0), 0.035f, 0.035f, Bark);
        for (var i = -1; i <= 1; i++)
        {
            // The shafts lean back from z = 0.14 to -0.05. At the rail's height of 0.52 they are
            // at about z = 0.05, so they rest against its front.
            s.Part().Cone(V(i * 0.2f, 0, 0.14f), V(i * 0.17f, 1.05f, -0.05f), 0.022f, 0.02f, Wood);
            // The blade begins exactly where the shaft ends, and tilts back a little as the shaft
            // does.
            s.Part().Drum(V(i * 0.17f, 1.05f, -0.05f), V(i * 0.17f, 1.28f, -0.09f), 0.05f, 0.005f, Steel).Lit(0.1f);
        }
        s.Part().Drum(V(0.3f, 0.26f, 0.2f), V(0.3f, 0.28f, 0.27f), 0.2f, 0.17f, Tiles);
        s.Part().Ball(V(0.3f, 0.28f, 0.28f), 0.06f, Steel);
    }

    static void Drum(Solids s)
    {
        s.Drum(V(0, 0, 0), V(0, 0.5f, 0), 0.3f, 0.36f, Bark);
        s.Part().Drum(V(0, 0.5f, 0), V(0, 0.53f, 0), 0.36f, 0.35f, Bone);
        // Eight cords, each slanted because its lower end is turned 0.3 radians further. The radii
        // follow the drum's taper: the wall is about 0.358 wide at height 0.48 and 0.307 at 0.06,
        // so 0.36 and 0.31 keep the cords on its surface.
        for (var i = 0; i < 8; i++)
            s.Part()
                .Cone(
                    V(Cos(i * Tau / 8) * 0.36f, 0.48f, Sin(i * Tau / 8) * 0.36f),
                    V(Cos(i * Tau / 8 + 0.3f) * 0.31f, 0.06f, Sin(i * Tau / 8 + 0.3f) * 0.31f),
                    0.02f,
                    0.02f,
                    Tiles
                );
        s.Part().Cone(V(-0.1f, 0.6f, 0.05f), V(0.26f, 0.72f, 0.2f), 0.02f, 0.02f, Wood);
        s.Ball(V(-0.12f, 0.59f, 0.04f), 0.055f, Bone);
    }

    static void Loot(Solids s)
    {
        s.Egg(V(0, 0.06f, 0), V(0.36f, 0.16f, 0.26f), Gold);
        // Stand passes no Chance, so the seed is fixed here and the heap stays the same on each
        // run.
        var chance = new Chance(6);
        for (var i = 0; i < 14; i++)
            s.Drum(
                    V(chance.Between(-0.34f, 0.34f), chance.Between(0.02f, 0.2f), chance.Between(0, 0.3f)),
                    V(chance.Between(-0.34f, 0.34f), chance.Between(0.02f, 0.2f), chance.Between(0, 0.3f)) * 0.02f
                        + V(chance.Between(-0.3f, 0.3f), 0.14f, 0.16f),
                    0.04f,
                    0.04f,
                    Gold
                )
                .Lit(chance.Between(-0.1f, 0.2f));
        s.Part().Egg(V(-0.12f, 0.3f, 0.04f), V(0.09f, 0.11f, 0.09f), Tiles).Lit(0.15f);
    }
}
