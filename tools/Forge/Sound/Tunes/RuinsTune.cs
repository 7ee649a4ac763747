using static Emberway.Forge.Orchestra;

namespace Emberway.Forge;

/// <summary>Old stones: one figure that never stops, and long notes that don't quite resolve.</summary>
public sealed class RuinsTune() : Tune("ruins", "D4", Scale.Minor, 86)
{
    const string Drops = "1 5 8 10 8 5 3 5";

    protected override double HallSeconds => 3.2;

    protected override IEnumerable<Passage> Play()
    {
        yield return Over("1 1 6 6 4 4 5M 5M")
            .Sing(
                Flute,
                "5 - - - 6 - 5 - | 3 - - - - - 2 1 | 1 - - - 3 - 2 - | 6, - - - - - . . | 4 - - - 6 - 5 4 | 1 - - - 4 - 3 2 | 2 - - - #7, - 1 2 | 5, - - - - - . .",
                0.85
            )
            .Figure(Celesta, Drops, 0.6)
            .Hold(Glow)
            .Figure(Bass, "1 - - .", 0.9)
            .Beat(FrameDrum, "x.......|......o.", 0.8);

        yield return Over("1 5 1 4 6 b2M 5M 1")
            .Sing(
                Bells,
                "1 - - 5 3 - 2 3 | 5 - - - 4 3 2 - | 3 - - 1 3 - 4 5 | 6 - - - 4 - - - | 1' - - 7 6 - 3 - | 4 - - b2 4 - 6 - | 5 - - 4 2 - #7, - | 1 - - - - - - -"
            )
            .Figure(Harp, "1, 5, 1 5, 3 1 5, 1", 0.8)
            .Hold(Choir)
            .Figure(Bass, "1 - - 5,", 0.9)
            .Beat(Taiko, "x.....o.", 0.35)
            .Beat(Block, "......o.|...o....", 0.7);

        yield return Over("1 1 6 6 4 4 5M 1")
            .Sing(
                Cello,
                "5 - - - 6 - 5 - | 3 - - - - - 2 1 | 1 - - - 3 - 2 - | 6, - - - - - 1 2 | 4 - - - 6 - 5 4 | 1' - - - 6 - 4 - | 5 - - 4 2 - #7, - | 1 - - - - - - -"
            )
            .Sing(
                Flute,
                ". . . . . . . . | . . . . 1' - 7 5 | . . . . . . . . | . . . . 6 - 5 3 | . . . . . . . . | . . . . . . . . | 2' - - 1' #7 - - - | 5 - - - - - - -",
                0.7
            )
            .Figure(Celesta, Drops, 0.5)
            .Hold(Strings)
            .Figure(Bass, "1 - 5, -", 0.9)
            .Beat(FrameDrum, "x..o..o.|x.....oo")
            .Beat(Shaker, "..o...o.", 0.7);
    }
}
