using static Emberway.Forge.Orchestra;

namespace Emberway.Forge;

/// <summary>A rest rather than a defeat: the hero's melody comes down step by step to a warm end.</summary>
public sealed class GameOverTune() : Tune("game_over", "C4", Scale.Major, 70)
{
    protected override double HallSeconds => 2.8;

    protected override IEnumerable<Passage> Play()
    {
        yield return Over("6 3 4 1 2 6 4+5 1")
            .Sing(
                Celesta,
                "1' - - 5 6 - 5 3 | 5 - - - 3 2 7, - | 4 - - 1 4 - 3 1 | 3 - - - - - . . | 2 - - 6, 2 - 3 4 | 3 - - - 1 - 6, - | 1 - - 4 2 - 7, - | 1 - - - - - . .",
                1.2
            )
            .Figure(Harp, "1, 5, 1 3 5 3 1 5,", 0.8)
            .Hold(Glow)
            .Figure(Bass, "1 - 1 . | 1 - - .", 0.7);

        yield return Over("4 4m 1 1")
            .Sing(Flute, "6 - - - 5 - 4 - | b6 - - - 4 - - - | 5 - - 3 1 - 2 3 | 1 - - - - - . .", 0.8)
            .Figure(Harp, "1, 5, 1 3 8 3 1 5,", 0.7)
            .Hold(Strings, 0.8)
            .Figure(Bass, "1 - - .", 0.7);
    }
}
