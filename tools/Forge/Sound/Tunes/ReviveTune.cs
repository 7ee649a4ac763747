using static Emberway.Forge.Orchestra;

namespace Emberway.Forge;

/// <summary>Between falling and standing up: a heartbeat, a clock, and the first leap of the hero's melody, each time a little higher.</summary>
public sealed class ReviveTune() : Tune("revive", "A4", Scale.Minor, 96)
{
    protected override double HallSeconds => 2.6;

    protected override IEnumerable<Passage> Play()
    {
        yield return Pulse(
                Over("1 1 6 6 3 3 7 7")
                    .Sing(
                        Celesta,
                        "1 - - 5 3 - 2 3 | 5 - - - - - . . | 1 - - 6 3 - 3 4 | 6 - - - - - . . | 3 - - 7 5 - 4 5 | 7 - - - - - . . | 4 - - 2' 7 - 5 7 | 2' - - - - - . ."
                    )
            )
            .Hold(Glow);

        yield return Pulse(
                Over("1 1 6 6 3 3 7 7")
                    .Sing(
                        Flute.Low,
                        "1 - - 5 3 - 2 3 | 5 - - - - - 4 3 | 3 - - 1' 6 - 5 6 | 1' - - - - - 7 6 | 5 - - 3' 7 - 7 1' | 3' - - - - - 2' 1' | 2' - - 7 2' - 3' 4' | 2' - - - - - - -"
                    )
                    .Figure(Celesta, ". . . . 5 8 10 12", 0.5)
            )
            .Hold(Strings)
            .Beat(Tom, "........|......oo", 0.5);

        yield return Pulse(
                Over("6 7 1 3 6 7 4 5M")
                    .Sing(
                        Horn,
                        "3 - - - 1 - - - | 4 - - - 2 - - - | 5 - - - 3 - 1 - | 7 - - - 5 - - - | 1' - - - 6 - - - | 2' - - - 7 - - - | 1' - - 6 4 - 6 - | #7 - - - 5 - - -"
                    )
            )
            .Hold(Strings)
            .Hold(Choir, 0.8)
            .Figure(Harp, "1 5 8 10 12 10 8 5", 0.7);
    }

    static Passage Pulse(Passage passage) =>
        passage.Beat(Kick, "Xx......", 0.9).Beat(Block, "x.......", 0.8).Beat(LowBlock, "....x...", 0.8).Figure(Bass, "1 - . 1", 0.8);
}
