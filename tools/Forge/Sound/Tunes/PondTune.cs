using static Emberway.Forge.Orchestra;

namespace Emberway.Forge;

/// <summary>A rest by the water: a slow lute, a flute that plays parts of the tune now and then, and drops from the reeds.</summary>
public sealed class PondTune() : Tune("pond", "D4", Scale.Major, 74)
{
    /// <summary>The tune of the fight with a fish repeats this melody at a higher speed.</summary>
    internal const string Float = "5 - - 6 5 - 3 - | 2 - 3 - 1 - - - | 6, - - 1 2 - 3 - | 5, - - - - - - .";

    internal const string Sink = "5 - - 6 1' - 6 - | 5 - 3 - 2 - - - | 4 - - 3 2 - 6, - | 1 - - - - - - .";

    const string Drops = ". . . . . . 5' - | . . . . . . . . | . . 3' - . . . . | . . . . . 1' 2' - ";

    protected override double HallSeconds => 2.2;

    protected override IEnumerable<Passage> Play()
    {
        yield return Rock(Over("1 6 4 5")).Sing(Celesta, Drops, 0.6);
        yield return Rock(Over("1 6 4 5 1 6 2+5 1").Sing(Flute.Low, Float + "|" + Sink, 0.9)).Sing(Celesta, Drops + "|" + Drops, 0.5);
        yield return Rock(
                Over("4 1 4 5 6 3 4 5")
                    .Sing(
                        Cello,
                        "6 - - 5 4 - 1 - | 3 - - - 5 - - - | 6 - 1' - 6 - 4 - | 5 - - - - - . . | 3' - - 2' 1' - 6 - | 7 - - - 5 - - - | 6 - - 4 2 - 4 - | 5 - - - - - . .",
                        0.7
                    )
            )
            .Hold(Strings, 0.5);
        yield return Rock(Over("1 6 4 5 1 6 2+5 1").Sing(Flute, Float + "|" + Sink, 0.7)).Sing(Marimba, Float + "|" + Sink, 0.5).Hold(Glow, 0.6);
    }

    static Passage Rock(Passage passage) =>
        passage.Figure(Lute, "1 . 5 3 . 5 8 .", 0.7).Figure(Bass, "1 - - - 5, - - -", 0.6).Hold(Glow, 0.5).Beat(Shaker, "....o...|......o.", 0.4);
}
