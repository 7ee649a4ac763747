using static Emberway.Forge.GroundRamps;

namespace Emberway.Forge;

/// <summary>Sand with long ripples that part and meet again.</summary>
public sealed class DuneSand : Ground
{
    const int Ripples = 16;

    protected override int Seed => 83;

    protected override int Thickness => 2;

    protected override float Ragged => 0.9f;

    protected override Ink Floor(int x, int y, float rim, int frame)
    {
        var bend = Noise.At(x, y, 3, 4) * 2.2f + Noise.At(x, y, 9, 12) * 0.5f;
        var along = (y * Ripples / (float)Size + bend) % 1;
        // The sand is smooth where the wind doesn't reach it.
        var calm = Noise.At(x, y, 5, 6) < 0.42f;
        return Sand[
            rim < 0.2f ? 3
            : calm || along is > 0.34f and < 0.8f ? 4
            : along < 0.17f ? 5
            : 3
        ];
    }

    protected override Ink Side(int depth, int x, int y) => Sand[depth == 1 ? 3 : 2];
}
