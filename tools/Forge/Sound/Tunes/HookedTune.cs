using static Emberway.Forge.Orchestra;

namespace Emberway.Forge;

/// <summary>A fish pulls at the line: the pond's tune, fast and excited.</summary>
public sealed class HookedTune() : Tune("hooked", "D4", Scale.Major, 152)
{
    protected override double HallSeconds => 1;

    protected override IEnumerable<Passage> Play()
    {
        yield return Pull(
            Over("1 6 4 5 1 6 2+5 1").Sing(Spiccato, PondTune.Float + "|" + PondTune.Sink, 1.1).Sing(Whistle, PondTune.Float + "|" + PondTune.Sink, 0.7)
        );
        yield return Pull(
                Over("6 6 4 4 2 2 5 5")
                    .Sing(
                        Brass,
                        "6 - . 6 1' - 6 - | 3' - 2' - 1' - 6 - | 4 - . 4 6 - 1' - | 6 - 4 - 1 - . . | 2 - . 2 4 - 6 - | 1' - 6 - 4 - 2 - | 5 - . 5 7 - 2' - | 5' - - - 2' - 7 -",
                        0.7
                    )
            )
            .Beat(Tom, "x...x...|x...x.xx", 0.8);
        yield return Pull(Over("1 6 4 5 1 6 2+5 1").Sing(Whistle, PondTune.Float + "|" + PondTune.Sink).Sing(Pizzicato, PondTune.Float + "|" + PondTune.Sink))
            .Beat(Clap, "..x...x.", 0.6);
    }

    static Passage Pull(Passage passage) =>
        passage
            .Figure(Lute, "1 5 8 5 3 5 8 5", 0.9)
            .Figure(Bass, "1 . 5, . 1 . 5, 5,", 0.9)
            .Beat(FrameDrum, "X..xX.x.")
            .Beat(Tambourine, "x.xxx.xx", 0.6)
            .Beat(Block, "..x...x.", 0.5);
}
