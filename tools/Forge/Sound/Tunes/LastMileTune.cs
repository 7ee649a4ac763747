using static Emberway.Forge.Orchestra;

namespace Emberway.Forge;

/// <summary>The road of the kings' funerals: a slow march of horns and muffled drums, under a bell.</summary>
public sealed class LastMileTune() : Tune("last_mile", "C4", Scale.Minor, 104)
{
    const string Chords = "1 1 6 7 1 4 6+5M 1";
    const string March =
        "1 - - 1 1 - 5, - | 3 - - 2 1 - - - | 3 - - 3 3 - 1 - | 4 - - 3 2 - - - | 5 - - 5 5 - 3 - | 6 - - 5 4 - 1 - | 3 - 1 - 2 - #7, - | 1 - - - - - . .";

    protected override double HallSeconds => 2.8;

    protected override IEnumerable<Passage> Play()
    {
        yield return Tread(Over(Chords).Sing(Horn, March)).Hold(Glow);

        yield return Over("6 3 4 1 6 3 4 5M")
            .Sing(
                Flute,
                "1' - - - 6 - 1' - | 7 - - - 5 - - - | 6 - - 5 4 - 6 - | 5 - - - 3 - - - | 1' - - - 6 - 1' - | 3' - - 2' 7 - - - | 1' - 6 - 4 - 6 - | 5 - - - #7 - - -",
                0.8
            )
            .Figure(Harp, "1, 5, 1 3 5 3 1 5,", 0.7)
            .Hold(Choir)
            .Figure(Bass, "1 - - 5,", 0.9)
            .Beat(Taiko, "x.......|x.....o.", 0.4);

        yield return Tread(
                Over(Chords).Sing(Brass, March, 0.9).Sing(Cello, "5 - 3 - | 5 - - - | 6 - - - | 7 - - - | 1' - 5 - | 4 - 6 - | 6 - 5 - | 5 - 3 -", 0.6)
            )
            .Hold(Strings)
            .Beat(Snare, "x..ox.o.|x..ox.oo", 0.45);
    }

    static Passage Tread(Passage passage) =>
        passage
            .Figure(Spiccato, "1 . 1 1 5 . 1 .", 0.5)
            .Figure(Bass, "1 - 5, -")
            .Figure(Bells, "1 | . | 1 | . | 1 | . | . | 1", 0.6)
            .Beat(Taiko, "X...x...|X...x.o.", 0.45);
}
