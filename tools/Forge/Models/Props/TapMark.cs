using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>A bobbing arrow over something that can be tapped. It looks like the one on the map.</summary>
public sealed class TapMark : Prop
{
    const string Arrow = "###########\n#lyyyyyyyd#\n.#lyyyyyd#.\n..#lyyyd#..\n...#lyd#...\n....#d#....\n.....#.....";

    protected override void Plan() =>
        Loop("bob", 6, 6, t =>
            new Picture(11, 12) { PivotX = 5, PivotY = 11 }.Letters(
                0,
                (int)MathF.Round(4 * Ease.Hop(t)),
                Arrow,
                ('#', Black[0]),
                ('l', Gold[5]),
                ('y', Gold[4]),
                ('d', Gold[3])
            )
        );
}
