using static Emberway.Forge.Orchestra;

namespace Emberway.Forge;

/// <summary>Wheels on rails: a constant gallop, and a hurried tune above it.</summary>
public sealed class MineTune() : Tune("mine", "A4", Scale.Minor, 166)
{
    const string Chords = "1 1 6 7 1 4 5M 1";
    const string Reckless =
        "1 . 5 . 1' . 7 5 | 1' . 7 . 5 - 3 5 | 6 . 1' . 6 . 4 6 | 7 . 2' . 7 - . 7 | 3' 2' 1' . 5 . 1' . | 4 . 6 . 1' 7 6 4 | #7 . 5 . #7 . 2' . | 1' . 5 . 1 . . .";

    protected override double HallSeconds => 1.1;

    protected override IEnumerable<Passage> Play()
    {
        yield return Roll(Over("1 1 6 7"));
        yield return Roll(Over(Chords).Sing(Whistle, Reckless, 0.9).Sing(Pizzicato, Reckless));
        yield return Roll(
                Over("4 4 1 1 6 7 5M 5M")
                    .Sing(
                        Brass,
                        "4 - - 6 1' - 6 - | 4 - . 4 6 - 1' - | 3 - - 5 1' - 5 - | 3 - . 3 5 - 1' - | 6 - - 1' 3' - 1' - | 7 - - 2' 4' - 2' - | #7 - 2' - 5' - 2' - | #7 - - - . . . .",
                        0.8
                    )
            )
            .Beat(Tom, "........|......xx|........|....xxxx", 0.9);
        yield return Roll(Over(Chords).Sing(Whistle, Reckless, 0.8).Sing(Spiccato, Reckless, 1.2)).Hold(Strings, 0.7).Beat(Clap, "..x...x.", 0.6);
    }

    static Passage Roll(Passage passage) =>
        passage
            .Figure(Spiccato, "1 . 1 1 5 . 1 1 1 . 1 1 8 . 5 5", 0.7)
            .Figure(Bass, "1 . 1 1 1 . 1 1 5, . 5, 5, 1 . 1 1", 0.8)
            .Beat(Kick, "X...x...X...x...", 0.8)
            .Beat(Block, "x.xxx.xxx.xxx.xx", 0.7)
            .Beat(Hat, "x.o.x.o.x.o.x.oo", 0.8);
}
