/*
 * Animates shallow water in eight frames by bending the lookup into a fixed pattern of cells. The
 * ground has no Side, so it lies flat.
 */
using static System.MathF;
using static Emberway.Forge.GroundRamps;

namespace Emberway.Forge;

/// <summary>Shallow water: a net of light that sways over the bottom, and a few glints.</summary>
public sealed class ClearWater : Ground
{
    protected override int Seed => 37;

    protected override int Frames => 8;

    protected override Ink Floor(int x, int y, float rim, int frame)
    {
        var time = (float)frame / Frames;
        // The factors 8 here and 6 below must stay whole numbers, or the waves would break at the
        // field's seam.
        var sway = 1.5f * Sin((y / (float)Size * 8 + time) * Tau);
        var net = Noise.PlotAt(x + sway, y + Sin((x / (float)Size * 6 + time) * Tau), 7, 14, 0.7f);
        var lit = net.Gap < 1.1f && Noise.At(x, y, 9) > 0.42f;
        return Brook[
            Glint(x, y, time) ? 5
            : lit ? 4
            : 3
        ];
    }

    bool Glint(int x, int y, float time)
    {
        // Each square starts at its own phase. From phase 0 a glint is narrow in frame 0, wide in
        // 1 to 3 and gone from 4 on; both drawings are four letters wide, so it stays in place.
        var life = (time + Noise.Dot(x / 16, y / 16, Size) * 7) % 1;
        return life < 0.5f && Sprinkled(x, y, 16, 0.45f, life is > 0.12f and < 0.38f ? ["wwww"] : [".ww."]) == 'w';
    }
}
