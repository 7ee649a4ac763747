using static Emberway.Forge.GroundRamps;

namespace Emberway.Forge;

/// <summary>The middle of the road, light and dusty from many feet.</summary>
public sealed class WornEarth : Ground
{
    static readonly string[] Prints = ["dd...", ".....", "...dd"];

    protected override int Seed => 29;

    protected override float Ragged => 0.8f;

    protected override float Fringe => 0.4f;

    protected override Ink Floor(int x, int y, float rim, int frame) =>
        Earth[
            Sprinkled(x, y, 8, 0.2f, Prints) == 'd' ? 3
            : Noise.At(x, y, 30, 10) > 0.84f ? 5
            : 4
        ];
}
