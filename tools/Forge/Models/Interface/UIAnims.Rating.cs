using static System.MathF;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>What moves in the window that asks for a rating: a row of stars, and a thumb on each answer.</summary>
public sealed partial class UIAnims
{
    const string Thumb = """
        ......###......
        .....#ww#......
        .....#ww#......
        ....#www#......
        ....#ww#.......
        ...#www######..
        ####wwwwwwwwb#.
        #y#wwwwww####..
        #y#wwwwwwwwwb#.
        #y#wwwwww####..
        #y#wwwwwwwwb#..
        #o#wwwwww###...
        #o#bwwwwwwb#...
        ####bbbbbb#....
        ...######......
        """;

    void Rating()
    {
        const int stars = 5,
            apart = 16,
            frames = 12;
        var star = new Lazy<Picture>(() => Camera.Fit(14, 0, 0, s => Wares.Star(s, 0.3f, Gold)));
        Loop("rate_stars", frames, stars * apart, 18, (s, t) =>
        {
            for (var i = 0; i < stars; i++)
            {
                // One star after another hops and gleams. In the first frame all of them rest.
                var hop = Math.Clamp(1 - Abs(t * frames - 2 * (i + 1)) / 2, 0, 1);
                s.Picture.Stamp(star.Value, i * apart + 1, 3 - (int)Round(3 * hop));
                if (hop > 0.5f)
                    s.Glint((i - (stars - 1) / 2f) * apart + 3, 3, 4 * hop, Gold);
            }
        });
        Hand("thumb_up", Thumb, -1);
        Hand("thumb_down", string.Join('\n', Thumb.ReplaceLineEndings("\n").Split('\n').Reverse()), 1);
    }

    /// <summary>The hand nods in the direction of its thumb.</summary>
    void Hand(string name, string rows, int way) =>
        Loop(name, 4, 15, 18, (s, t) =>
            s.Picture.Letters(
                0,
                (way < 0 ? 2 : 1) + way * (int)Round(2 * Sin(t * PI)),
                rows.ReplaceLineEndings("\n"),
                ('#', Black[0]),
                ('w', White[5]),
                ('b', White[3]),
                ('y', Gold[5]),
                ('o', Gold[3])
            )
        );
}
