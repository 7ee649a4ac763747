/*
 * Registers the striped bonus bar, the quest tick and the flash of the experience bar as numbered
 * sprites. TopBar works with whole frame numbers instead of the t of Loop, since its stripes and
 * light move by fixed pixel steps.
 */
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>Animations of the hub's top bar.</summary>
public sealed partial class UIAnims
{
    const int XpWidth = 64;
    const int XpHeight = 6;

    void TopBar()
    {
        for (var i = 0; i < 6; i++)
        {
            // The lambdas need their own copy, as a for loop has a single i for all of them.
            // Stripes move 2 pixels a frame, so six frames cover their period of 12, and adding 24
            // keeps the remainder from going negative.
            var frame = i;
            // Stripes run along the bar while an experience bonus is active.
            Sprite($"xp_bonus_{i}", () =>
                new Picture(XpWidth, XpHeight)
                    .Steps(0, 0, XpWidth, XpHeight, Yellow[5], Yellow[4], Yellow[4], Orange[4], Orange[3], Orange[3])
                    .Where((x, y) => ((int)x + (int)y + 24 - 2 * frame) % 12 < 4, Yellow[5])
            );
            Sprite($"quest_check_{i}", () => Check(frame));
        }
        for (var i = 0; i < 7; i++)
        {
            // Half the width grows from 6 to 34, which leaves one pixel free on each side of the
            // 70 pixel picture. The height runs 3, 5, 7, 5, 3, 1, 1.
            var (half, height) = (XpWidth * (i + 1) / 14 + 2, Math.Max(1, 7 - 2 * Math.Abs(i - 2)));
            Sprite($"xp_flash_{i}", () =>
                new Picture(XpWidth + 6, 12)
                    .Rect(XpWidth / 2 + 3 - half, 6 - height / 2, 2 * half, height, Yellow[5])
                    .Rect(XpWidth / 2 + 3 - half, 6 - height / 4, 2 * half, Math.Max(1, height / 2), White[5])
            );
        }
    }

    /// <summary>A seal with a tick, over which light passes.</summary>
    static Picture Check(int frame)
    {
        var seal = new Picture(15, 15).Oval(7.5f, 7.5f, 7.5f, 7.5f, Black[0]).Oval(7.5f, 7.5f, 6.5f, 6.5f, Green[3]).Oval(7, 7, 5.5f, 5.5f, Green[4]);
        // The light is a diagonal band that moves 5 pixels a frame. It skips empty and black
        // pixels to stay inside the rim, and the tick is drawn afterwards so that it stays white.
        seal.Where((x, y) => !seal[(int)x, (int)y].IsNone && seal[(int)x, (int)y] != Black[0] && Math.Abs(x + y - 5 * frame) < 2, Green[5]);
        return seal.Letters(3, 4, "........#\n.......##\n#.....##.\n##...##..\n.##.##...\n..###....\n...#.....", ('#', Ink.White));
    }
}
