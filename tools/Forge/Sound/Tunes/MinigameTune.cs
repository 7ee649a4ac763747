using static Emberway.Forge.Orchestra;

namespace Emberway.Forge;

/// <summary>A fair with crooked stalls: a swinging, limping tune with half tones that sound wrong on purpose.</summary>
public sealed class MinigameTune() : Tune("minigame", "F4", Scale.Major, 138)
{
    const string Chords = "1 1 4 4 2 5 1 1";
    const string Slip =
        "5 . 5 #4 5 . 3 . | 1' . 6 . 5 - . . | 4 . 4 3 4 . 1 . | 6 . 5 . 4 - . . | 2 . 2 #1 2 . 4 . | 7 . 6 . 5 . 4 . | 3 . 5 . #4 4 3 2 | 1 . 5, . 1 - . .";

    protected override double Swing => 0.14;

    protected override double HallSeconds => 0.9;

    protected override IEnumerable<Passage> Play()
    {
        yield return Limp(Over(Chords).Sing(Marimba, Slip));
        yield return Limp(Over(Chords).Sing(Marimba, Slip).Sing(Whistle, Slip, 0.7)).Beat(Clap, "..x...x.", 0.7);

        yield return Limp(
            Over("6 6 2 2 5 5 1 5")
                .Sing(
                    Pizzicato,
                    "6 . 1' . 6 . 3 . | 5 #5 6 . . . . . | 4 . 6 . 4 . 2 . | #3 4 . . 6 . . . | 7 . 2' . 7 . 5 . | #4 5 . . 7 . . . | 1' 7 6 5 4 3 2 1 | 2 . 5 . 7 . . .",
                    1.3
                )
                .Sing(
                    Celesta,
                    ". . . . . . . . | . . . . 3' . 1' . | . . . . . . . . | . . . . 2' . 6 . | . . . . . . . . | . . . . 4' . 2' . | . . . . . . . . | . . 5 . 2' . . ."
                )
        );

        yield return Limp(
                Over(Chords)
                    .Sing(Marimba, Slip)
                    .Sing(
                        Flute.Low,
                        "3 - - - 1 - - - | 3 - - - 5 - . . | 6 - - - 4 - - - | 1' - - - 6 - . . | 4 - - - 6 - - - | 2' - - - 7 - . . | 1' - 7 - 5 - 4 - | 3 - - - 5 - . .",
                        0.65
                    )
            )
            .Beat(Clap, "..x...x.|..x..xx.", 0.7)
            .Beat(Tambourine, "..x...x.");
    }

    static Passage Limp(Passage passage) =>
        passage
            .Figure(Tuba, "1 . . . 5, . . .", 0.9)
            .Figure(Pizzicato, ". . 8 . . . 8 .", 0.7)
            .Figure(Lute, ". . 5 . . . 5 .", 0.8)
            .Beat(Kick, "x...x...", 0.6)
            .Beat(Hat, "..x...x.|..x..oxo")
            .Beat(Block, "x..x..x.|x..x..xx", 0.8);
}
