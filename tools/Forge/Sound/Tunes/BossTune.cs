using static Emberway.Forge.Orchestra;

namespace Emberway.Forge;

/// <summary>A large enemy stands in the way: galloping strings, heavy drums, and the hero's melody against both.</summary>
public sealed class BossTune() : Tune("boss", "E4", Scale.Minor, 152)
{
    const string Gallop = "1 . 1 1 1 . 1 1 1 . 1 1 3 . 5 3";
    const string Threat =
        "1 - - - 5 - - - | b5 - 4 - 3 - 1 - | 6 - - 5 6 - 1' - | 7 - - 6 7 - 2' - | 3' - - - 1' - - - | 2' - 1' - 7 - 5 - | 6 - 5 6 1' - 6 - | #7 - - - 5 - - -";

    protected override double HallSeconds => 1.4;

    protected override IEnumerable<Passage> Play()
    {
        yield return Drive(Over("1 1 6 7")).Beat(Cymbal, "X.......|........|........|........");
        yield return Drive(Over("1 1 6 7 1 5 6 5M").Sing(Brass, Threat));
        yield return Drive(Over("1 1 6 7 1 5 6 5M").Sing(Brass, Threat).Sing(Horn, Threat, 0.8)).Hold(Choir, 0.9).Beat(Snare, "..x...x.|..x...xo");

        yield return Drive(
                Over("1 5 1 4+5M 6 4 1+5M 1")
                    .Sing(
                        Strings,
                        "1' - - 5' 3' - 2' 3' | 5' - - - 4' 3' 2' - | 3' - - 1' 3' - 4' 5' | 6' - - - 5' - - - | 1' - - 7 6 - 5 3 | 4 - - 3 4 - 6 1' | 3' - - 1' 2' - #7 - | 1' - - - - - - -",
                        3
                    )
                    .Sing(Horn, HeroTheme.Call + "| 1' - - 7 6 - 5 3 | 4 - - 3 4 - 6 4 | 3 - - 1 2 - #7, - | 1 - - - - - - -")
            )
            .Beat(Snare, "..x...x.")
            .Beat(Cymbal, "X.......|........|........|........");

        yield return Over("4 4 1 1 b2M b2M 5M 5M")
            .Sing(
                Spiccato,
                "4 6 1' 6 4 6 1' 6 | 4 6 1' 6 4 6 1' 2' | 3 5 1' 5 3 5 1' 5 | 3 5 1' 5 3 5 1' b2' | b2 4 6 4 b2 4 6 4 | b2 4 6 4 b2' 6 4 6 | 2 5 #7 5 2 5 #7 5 | 2' #7 5 #7 2' 4' 2' #7"
            )
            .Figure(Tuba, "1 - - - 1 - 1 -")
            .Hold(Strings)
            .Beat(Taiko, "X.......|X...x.x.")
            .Beat(Tom, "........|......xx|........|....xxxx", 0.9)
            .Beat(Hat, "xoxoxoxo");

        yield return Drive(Over("1 1 6 7 1 5 6 5M").Sing(Brass, Threat).Sing(Strings, Threat, 2.6))
            .Hold(Choir, 0.9)
            .Beat(Snare, "..x...x.|..x...xo")
            .Beat(Cymbal, "X.......|........|........|........");
    }

    static Passage Drive(Passage passage) =>
        passage
            .Figure(Spiccato, Gallop, 0.8)
            .Figure(Bass, "1 . 1 1 1 . 1 1 1 . 1 1 1 . 5, 5,", 0.8)
            .Beat(Taiko, "X..xX..xX.x.X.xx", 0.8)
            .Beat(Kick, "X...x...X...x...", 0.7)
            .Beat(Hat, "x.o.x.o.x.o.x.oo");
}
