/*
 * Builds a barrel from two drums that meet at their widest point, y = 0.3, with a lid on top; the
 * cracked sprite differs by lacking the top hoop.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

public sealed class Barrel : Prop
{
    protected override void Plan()
    {
        Sprite("whole", s => Build(s, 3));
        Sprite("cracked", s => Build(s, 2));
    }

    static void Build(Solids s, int hoops)
    {
        s.Drum(V(0, 0, 0), V(0, 0.3f, 0), 0.2f, 0.25f, Wood);
        s.Drum(V(0, 0.3f, 0), V(0, 0.6f, 0), 0.25f, 0.2f, Wood);
        s.Drum(V(0, 0.6f, 0), V(0, 0.61f, 0), 0.17f, 0.17f, Leather);
        // Hoops sit at 0.1, 0.3 and 0.5, and the middle one is wider to fit round the bulge.
        for (var i = 0; i < hoops; i++)
            s.Hoop(V(0, 0.1f + 0.2f * i, 0), i == 1 ? 0.235f : 0.21f, 0.03f, Steel);
    }
}
