using static Emberway.Forge.Orchestra;

namespace Emberway.Forge;

/// <summary>Running out into the morning: a whistle plays a short, light tune over a strummed lute.</summary>
public sealed class MeadowTune() : Tune("meadow", "G4", Scale.Major, 126)
{
    const string Chords = "1 4 1 5 1 6 4+5 1";
    const string Hop =
        "5 - 5 6 5 3 1 2 | 4 - 4 5 4 2 1 - | 3 - 1 3 5 - 3 5 | 2 - - - - - 5, 7, | 5 - 5 6 5 3 1 2 | 3 - 3 4 3 1 6, - | 4 - 6 4 5 - 4 2 | 1 - - 3 1 - - .";
    const string Below =
        "3 - 3 4 3 1 5, 7, | 1 - 1 3 1 6, 6, - | 1 - 5, 1 3 - 1 3 | 7, - - - - - 5, 5, | 3 - 3 4 3 1 5, 7, | 1 - 1 2 1 6, 3, - | 6, - 1 6, 7, - 2 7, | 5, - - 1 5, - - .";

    protected override double HallSeconds => 1.3;

    protected override IEnumerable<Passage> Play()
    {
        yield return Walk(Over(Chords).Sing(Whistle, Hop));
        yield return Walk(Over(Chords).Sing(Whistle, Hop).Sing(Flute, Below, 0.6)).Beat(Tambourine, "..x...x.", 0.8);

        yield return Walk(
                Over("6 4 1 5 6 4 5 5")
                    .Sing(
                        Flute.Low,
                        "3' - - - 1' - 6 - | 4' - - 3' 1' - - - | 5 - - 1' 3' - 2' 1' | 2' - - - 7 - 5 - | 3' - - - 1' - 6 - | 4' - - 5' 4' - 1' - | 2' - 3' 2' 7 - 5 - | 2' - - - 5 - 6 7"
                    )
            )
            .Hold(Strings);

        yield return Over(HeroTheme.Chords)
            .Sing(Lute, HeroTheme.Call + "|" + HeroTheme.Answer, 1.5)
            .Figure(Marimba, "1 5 8 5 10 5 8 5", 0.55)
            .Figure(Bass, "1 - 5, -")
            .Hold(Glow, 0.8)
            .Beat(Shaker, "o.x.o.x.")
            .Beat(FrameDrum, "x.....o.|x...o.oo", 0.7);

        yield return Walk(Over(Chords).Sing(Whistle, Hop).Sing(Flute, Below, 0.6)).Hold(Strings, 0.8).Beat(Tambourine, "..x...x.");
    }

    static Passage Walk(Passage passage) =>
        passage.Figure(Lute, "1 8 5 8 3 8 5 8", 0.75).Figure(Bass, "1 - 1 5, 1 - 5, -").Beat(FrameDrum, "X..xx.x.|X..xx.xo").Beat(Shaker, "x.oxx.ox");
}
