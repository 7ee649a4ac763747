using static Emberway.Forge.Orchestra;

namespace Emberway.Forge;

/// <summary>After the cheering: the fanfare's key and speed, but calmer.</summary>
public sealed class VictoryTune() : Tune("victory", "C4", Scale.Major, 108)
{
    protected override IEnumerable<Passage> Play()
    {
        const string chords = "1 6 4 5 1 6 4+5 1";
        const string song =
            "3 - 5 - 1' - - 5 | 6 - 5 3 1 - - - | 4 - 6 - 1' - - 6 | 5 - - - 2 3 4 - | 3 - 5 - 1' - - 5 | 6 - 1' 2' 3' - 1' - | 6 - 4 6 5 - 7 - | 1' - - - - - . .";
        yield return Sit(Over(chords).Sing(Marimba, song, 0.9));
        yield return Sit(Over(HeroTheme.Chords).Sing(Horn, HeroTheme.Call + "|" + HeroTheme.Answer)).Hold(Strings, 0.9);
        yield return Sit(Over(chords).Sing(Flute.Low, song, 0.9).Sing(Marimba, song, 0.5)).Hold(Strings, 0.8).Beat(Tambourine, "..o...o.");
    }

    static Passage Sit(Passage passage) =>
        passage
            .Figure(Harp, "1 5 8 5 10 5 8 5", 0.7)
            .Figure(Bass, "1 - 5, -", 0.8)
            .Hold(Glow, 0.7)
            .Beat(FrameDrum, "x..o..o.", 0.6)
            .Beat(Shaker, "o.x.o.x.", 0.7);
}
