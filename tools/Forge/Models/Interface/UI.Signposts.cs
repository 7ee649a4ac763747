using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The signposts where the player chooses the way.</summary>
public sealed partial class UI
{
    void Signposts()
    {
        Sprite("sign_bg", () => Board((0, 21), (13, 1), (81, 1), (81, 41), (13, 41)));
        Sprite("sign_bg_up", () => Board((41, 0), (81, 9), (81, 41), (1, 41), (1, 9)));
        Sprite("sign_post", () =>
            new Picture(12, 90).Rect(0, 0, 12, 90, Black[0]).Rect(1, 1, 10, 88, Wood[3]).Rect(2, 1, 3, 88, Wood[4]).Rect(8, 1, 2, 88, Wood[2])
        );
        Sprite(
            "sign_top",
            () =>
                new Picture(40, 24)
                    .Rect(7, 0, 2, 5, Leather[2])
                    .Rect(31, 0, 2, 5, Leather[2])
                    .Plate(0, 4, 40, 20, 2, Black[0])
                    .Plate(1, 5, 38, 18, 1, Wood[2])
                    .Rect(2, 6, 36, 14, Wood[3])
                    .Rect(2, 6, 36, 1, Wood[5])
                    .Rect(2, 12, 36, 1, Wood[2])
                    .Rect(6, 8, 2, 2, Gold[4])
                    .Rect(32, 8, 2, 2, Gold[4]),
            new Border(12, 4, 12, 8)
        );
        Sprite("icon_skull", () =>
            Sign(".#######.\n#wwwwwwb#\n#w##w##b#\n#w##w##b#\n#wwwwwwb#\n.#w#w#b#.\n.#w#w#b#.\n..#####..", ('w', Bone[5]), ('b', Bone[3]))
        );
        foreach (
            var (name, build) in new (string, Action<Solids>)[]
            {
                ("fishing", s => Wares.Fish(s, Steel, Blue, 0.3f, 0.15f)),
                ("archery", s => Wares.Bow(s, Wood, Steel)),
                ("choosechest", s => Wares.Chest(s, Wood, Gold, Red)),
                ("minecartmadness", s =>
                {
                    s.Box(V(0, 0.03f, 0), V(0.2f, 0.11f, 0.12f), Steel, 0.03f);
                    s.Part().Ball(V(-0.12f, -0.13f, 0.1f), 0.07f, DarkSteel);
                    s.Part().Ball(V(0.12f, -0.13f, 0.1f), 0.07f, DarkSteel);
                    Wares.Gem(s.Part().At(V(0, 0.19f, 0)), 0.8f, Ice);
                }),
            }
        )
        {
            Sprite($"icon_sign_{name}", () => Wares.Icon(build, 0, 0, 12));
        }
    }

    /// <summary>A weathered board with the given outline: lit from above, with a wood grain and a nail.</summary>
    static Picture Board(params (float X, float Y)[] corners)
    {
        var board = new Picture(82, 42).Polygon(Wood[4], corners);
        for (var y = 0; y < 42; y++)
        {
            for (var x = 0; x < 82; x++)
            {
                if (board[x, y].IsNone)
                    continue;
                var grain = (x * 7 + y / 5 * 31) % 23 < 6 && y % 5 == 3;
                board[x, y] =
                    board[x, y - 1].IsNone || board[x, y - 2].IsNone ? Wood[5]
                    : board[x, y + 1].IsNone || board[x, y + 3].IsNone ? Wood[2]
                    : grain ? Wood[3]
                    : y % 14 == 13 ? Wood[3]
                    : Wood[5 - (y > 27 ? 1 : 0)];
            }
        }
        return board.Outline(Black[0]);
    }
}
