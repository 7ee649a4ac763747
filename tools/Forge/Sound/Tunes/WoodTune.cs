using static Emberway.Forge.Orchestra;

namespace Emberway.Forge;

/// <summary>Lights between the trunks: a light waltz, in a minor key with a bright sixth step.</summary>
public sealed class WoodTune() : Tune("wood", "A3", Scale.Dorian, 138, 3)
{
    const string Chords = "1 4 1 5 3 7 4 1";
    const string Lanterns = "1 - 3 - 5 - | 6 - - 5 4 - | 5 - - 4 3 1 | 2 - - - 5, - | 3 - 5 - 7 - | 7 - - 6 4 - | 6 - 4 - 2 - | 1 - - - - -";

    protected override double HallSeconds => 2.6;

    protected override IEnumerable<Passage> Play()
    {
        yield return Tiptoe(Over(Chords).Sing(Celesta, Lanterns)).Hold(Glow);
        yield return Tiptoe(Over(Chords).Sing(Flute.Low, Lanterns, 0.9).Sing(Cello, "5 | 6 | 5 | 7 | 5 | 4 | 6 | 5", 0.55))
            .Hold(Glow)
            .Beat(Shaker, "..x.xo", 0.7);

        yield return Over("3 7 4 1 3 7 5 5M")
            .Sing(Flute.Low, "5 - - - 7 - | 2' - - 1' 7 - | 1' - - - 6 - | 5 - - - 3 4 | 5 - - - 3' - | 2' - - 1' 7 - | 5 - 7 - 2' - | #7 - - - 5 -", 0.85)
            .Figure(Harp, "1 5 8 10 8 5", 0.7)
            .Hold(Choir)
            .Figure(Bass, "1 - 5,", 0.9)
            .Beat(FrameDrum, "x...o.|x...oo", 0.8);

        yield return Tiptoe(Over(Chords).Sing(Marimba, Lanterns).Sing(Bells, "5 | 4 | 3 | 2 | 3 | 2 | 4 | 1", 0.6))
            .Hold(Strings, 0.8)
            .Beat(Shaker, "..x.xo", 0.7);
        yield return Tiptoe(Over(Chords).Sing(Flute.Low, Lanterns, 0.9).Figure(Celesta, ". . 5 8 10 8", 0.45)).Hold(Strings).Beat(Tambourine, "..o.o.");
    }

    static Passage Tiptoe(Passage passage) =>
        passage
            .Figure(Pizzicato, ". 5 8", 0.7)
            .Figure(Pizzicato, ". 3 5", 0.5)
            .Figure(Bass, "1 - .")
            .Beat(FrameDrum, "x.....", 0.7)
            .Beat(LowBlock, "......|....o.", 0.7);
}
