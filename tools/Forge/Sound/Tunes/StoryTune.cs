using static Emberway.Forge.Orchestra;

namespace Emberway.Forge;

/// <summary>A story by the fire: a harp alone at first, then dark low strings, and a horn that answers them.</summary>
public sealed class StoryTune() : Tune("story", "E4", Scale.Minor, 76)
{
    protected override double HallSeconds => 3;

    protected override IEnumerable<Passage> Play()
    {
        yield return Over("1 6 3 7")
            .Sing(Flute, "1 - 3 - 5 - - - | 6 - - 5 3 - - - | 5 - - 4 3 - 5 - | 4 - - - 2 - - -", 0.7)
            .Figure(Harp, "1, 5, 1 3 5 3 1 5,", 0.8)
            .Hold(Glow);

        yield return Over("1 b2M 4 5M")
            .Sing(Cello, "1 - - - 3 - 1 - | 4 - - - b2 - - - | 4 - - 5 6 - 4 - | 5 - - - #7, - - -")
            .Hold(Choir)
            .Figure(Bass, "1 - - 1")
            .Beat(Taiko, "x.....o.|x...o.oo", 0.45);

        yield return Over("6 7 3 5M")
            .Sing(Horn, "1 - 3 - 6 - - - | 7 - - 6 4 - 2 - | 3 - 5 - 7 - - - | 5 - - - 2 - - -", 0.85)
            .Figure(Harp, "1 5 8 10 8 5 3 5", 0.7)
            .Hold(Strings)
            .Figure(Bass, "1 - 5, -", 0.9)
            .Beat(FrameDrum, "x...o...", 0.7);
    }
}
