using static Emberway.Forge.Orchestra;

namespace Emberway.Forge;

/// <summary>An evening by the embers: a harp, a low fire, and the hero's melody at a slow pace.</summary>
public sealed class MenuTune() : Tune("menu", "F4", Scale.Major, 82)
{
    protected override double HallSeconds => 2.4;

    protected override IEnumerable<Passage> Play()
    {
        const string rolling = "1, 5, 1 3 5 3 1 5,";
        const string fire = "1 | 4 | 2 | 6";
        yield return Over("1 4 1 5s")
            .Figure(Harp, rolling)
            .Hold(Glow)
            .Sing(Embers, fire)
            .Sing(Celesta, ". . . . 5 - 1' - | . . . . . . . . | . . . . 5 - 3' - | 2' - - - - - - -", 0.8);

        yield return Over(HeroTheme.Chords)
            .Sing(Flute.Low, HeroTheme.Call + "|" + HeroTheme.Answer)
            .Figure(Harp, rolling)
            .Hold(Glow)
            .Figure(Bass, "1 - 5, -", 0.8)
            .Sing(Embers, fire);

        yield return Over("6 3 4 1 6 3 4 5")
            .Sing(
                Cello,
                "3 - - 2 1 - 6, - | 7, - - 1 3 - 2 3 | 4 - - 3 1 - 6, - | 5, - - - 1 2 3 - | 6 - - 5 3 - 1 - | 5 - - 4 3 - 7, - | 1 - 2 - 4 - 6 - | 5 - - - - - - -"
            )
            .Sing(
                Celesta,
                ". . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . 5 - 3 - | . . . . . . . . | . . . . . . . . | . . . . 4' - 6' - | 5' - - - 2' - 7 -",
                0.7
            )
            .Figure(Harp, "1, 5, 1 3 8 3 1 5,", 0.9)
            .Hold(Strings, 0.8)
            .Figure(Bass, "1 - 5, -", 0.8)
            .Sing(Embers, fire);

        yield return Over(HeroTheme.Chords)
            .Sing(Flute, HeroTheme.Call + "|" + HeroTheme.Answer, 0.9)
            .Sing(
                Horn,
                "3 - - - 3 - 4 5 | 7, - - - 2 - - - | 1 - - - 5, - - - | 4 - - - 2 - - - | 3 - - - 1 - - - | 2 - - - 4 - - - | 5 - - - 4 - 2 - | 3 - - - - - - -",
                0.6
            )
            .Figure(Harp, "1, 5, 1 3 5 8 5 3")
            .Hold(Strings, 0.9)
            .Hold(Glow, 0.7)
            .Figure(Bass, "1 - 5, 1")
            .Beat(FrameDrum, "x..o..o.", 0.5)
            .Sing(Embers, fire);
    }
}
