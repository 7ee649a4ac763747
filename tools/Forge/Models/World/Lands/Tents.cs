/*
 * Builds the pieces of a goblin camp: tents, a totem and sharpened stakes. Both tents come from
 * one builder and differ only in the ramp of their hide, so a change of shape reaches both. Stakes
 * is the one builder that receives a Chance and varies.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The goblins' tents.</summary>
public sealed class Tents : Scenery
{
    protected override void Pieces()
    {
        Stand("tent_0", 19, s => Tent(s, Leather));
        Stand("tent_1", 19, s => Tent(s, Tiles));
        Stand("totem", 7, Totem);
        Several("stakes", 2, 9, Stakes);
    }

    static void Tent(Solids s, Ramp hide)
    {
        s.Drum(V(0, 0, 0), V(0, 1.1f, 0), 0.56f, 0.06f, hide).Lit(0.05f);
        // The hide narrows from 0.56 to 0.06 over a height of 1.1, which leaves about 0.278 at
        // 0.62. The ring's 0.275 therefore lies on the surface and must follow if the tent's shape
        // changes.
        s.Hoop(V(0, 0.62f, 0), 0.275f, 0.028f, Bone).NoShadow();
        for (var i = -1; i <= 1; i++)
            s.Part().Cone(V(0, 1.02f, 0), V(i * 0.17f, 1.42f, 0), 0.025f, 0.02f, Bark);
        // The dark opening follows the slope just in front of the hide, which is about 0.55 deep
        // at the foot and 0.33 at half a unit up. Two sparks in the dark look like eyes.
        s.Part().Blade(V(0, 0.02f, 0.57f), V(0, 0.5f, 0.35f), V(0, 0.45f, 1), 0.18f, 0.02f, Black).Glow(1);
        s.Pixels(V(-0.05f, 0.16f, 0.55f), Fire[4], 1, 1, 0.3f);
        s.Pixels(V(0.05f, 0.16f, 0.55f), Fire[4], 1, 1, 0.3f);
    }

    static void Totem(Solids s)
    {
        s.Cone(V(0, 0, 0), V(0, 1, 0), 0.06f, 0.05f, Bark);
        s.Part().Cone(V(-0.24f, 0.7f, 0.04f), V(0.24f, 0.74f, 0.04f), 0.03f, 0.03f, Bark);
        s.Part().Egg(V(0, 1.04f, 0.05f), V(0.15f, 0.15f, 0.13f), Bone).Lit(0.1f);
        s.Box(V(0, 0.9f, 0.1f), V(0.08f, 0.06f, 0.06f), Bone, 0.02f).Lit(0.1f);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            s.Cone(V(side * 0.12f, 1.1f, 0), V(side * 0.3f, 1.32f, 0), 0.05f, 0.012f, Bone);
            s.Pixels(V(side * 0.06f, 1.05f, 0.18f), Ink.Black, 2, 2, 0.2f);
            s.Part().Cone(V(side * 0.21f, 0.66f, 0.06f), V(side * 0.23f, 0.4f, 0.06f), 0.045f, 0.015f, Tiles).Lit(0.1f);
        }
    }

    static void Stakes(Solids s, Chance chance)
    {
        for (var i = -1; i <= 1; i++)
        {
            // The f matters, since whole-number division would put all three stakes at 0. They
            // stand 0.167 apart and are 0.15 thick, which leaves a narrow gap.
            var top = V(i / 6f + chance.Between(-0.03f, 0.03f), chance.Between(0.42f, 0.62f), 0);
            s.Part().Drum(V(i / 6f, 0, 0), top, 0.075f, 0.075f, Bark).Lit(0.08f);
            s.Drum(top, top + V(0, 0.2f, 0), 0.075f, 0.01f, Wood).Lit(0.2f);
        }
    }
}
