using static Emberway.Forge.Orchestra;

namespace Emberway.Forge;

/// <summary>Played once, in the key and at the speed of the victory tune, which follows on the next beat.</summary>
public sealed class VictoryFanfare : SoundFamily
{
    protected override IEnumerable<(string, Sound)> Compose()
    {
        var call = new Passage(Scale.Major, 60, 4, "1+5 1 1")
            .Sing(Brass, "1 - 2 3 5 - 6 7 | 1' - - - - - . . | . . . .", 1.3)
            .Sing(Horn, "3 - 4 5 7 - 1' 2' | 3' - - - - - . . | . . . .")
            .Sing(Celesta, ". . . . . . . . | 1 3 5 1' 3' 5' 1'' . | . . . .")
            .Figure(Tuba, "1 - - - 1 - - - | 1 - - - . . . . | . . . .")
            .Beat(Snare, "x..xxxxx|........|........")
            .Beat(Taiko, "X...x.x.|X.......|........")
            .Beat(Cymbal, "........|X.......|........", 0.7);
        yield return ("victory_fanfare", new Recording([call], 108, 0, 1.4).Once().For(2 * 4 * 60 / 108.0));
    }
}
