namespace Emberway.Forge;

/// <summary>The wall behind the shop's shelves.</summary>
public sealed class ShopScene : Atlas
{
    const int Board = 16;
    const int High = 64;

    protected override void Plan() => Sprite("wall", Wall);

    /// <summary>Boards side by side, in dark tones that don't distract. The picture can be tiled in all directions.</summary>
    static Picture Wall()
    {
        var wall = new Picture(3 * Board, High);
        var chance = new Chance(8);
        for (var i = 0; i < 3; i++)
        {
            var (x, joint) = (i * Board, 11 + i * 23);
            wall.Rect(x, 0, Board, High, 0x2c2030).Rect(x, 0, 1, High, 0x1a1222).Rect(x + 1, 0, 1, High, 0x3a2a3a);
            for (var grain = 0; grain < 7; grain++)
                wall.Rect(
                    x + 3 + (int)(chance.Throw() * 11),
                    (int)(chance.Throw() * (High - 14)),
                    1,
                    6 + (int)(chance.Throw() * 8),
                    grain % 2 == 0 ? 0x251a2au : 0x342636u
                );
            wall.Rect(x, joint % High, Board, 1, 0x1a1222)
                .Rect(x + 3, (joint + 3) % High, 1, 1, 0x6a5a58)
                .Rect(x + Board - 4, (joint + 3) % High, 1, 1, 0x6a5a58);
        }
        return wall;
    }
}
