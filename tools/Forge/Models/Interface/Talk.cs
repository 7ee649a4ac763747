using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>Frames for dialogue and for tutorial tips.</summary>
public sealed class Talk : Atlas
{
    protected override void Plan()
    {
        Sprite("glow_frame", GlowFrame, new Border(9));
        Sprite("box", Box, new Border(8));
        Sprite("name", Name_, new Border(6));
        for (var i = 0; i < 6; i++)
        {
            var lift = new[] { 0, 0, 1, 2, 2, 1 }[i];
            Sprite($"next_{i}", () =>
                new Picture(13, 12).Polygon(Gold[4], (1, 5 - lift), (12, 5 - lift), (6.5f, 11 - lift)).Rect(2, 4 - lift, 9, 1, Gold[5]).Outline(Ink.Black)
            );
        }
    }

    /// <summary>A frame with gold corners on a softly glowing line.</summary>
    static Picture GlowFrame()
    {
        var frame = new Picture(24, 24);
        frame.Frame(0, 0, 24, 24, new Ink(0xffc850, 70)).Frame(1, 1, 22, 22, new Ink(0xffe08c, 160)).Frame(2, 2, 20, 20, new Ink(0xffc850, 70));
        foreach (var (x, y) in new[] { (0, 0), (23, 0), (0, 23), (23, 23) })
        {
            var (dx, dy) = (x == 0 ? 0 : -6, y == 0 ? 0 : -6);
            frame.Rect(x + dx, y == 0 ? 0 : 21, 7, 3, Gold[2]).Rect(x == 0 ? 0 : 21, y + dy, 3, 7, Gold[2]);
            frame.Rect(x + dx, y == 0 ? 0 : 21, 7, 2, Gold[5]).Rect(x == 0 ? 0 : 22, y + dy, 2, 7, Gold[4]);
        }
        return frame;
    }

    static Picture Box() =>
        new Picture(24, 24)
            .Plate(0, 0, 24, 24, 2, Ink.Black)
            .Plate(1, 1, 22, 22, 2, Gold[2])
            .Plate(1, 1, 22, 20, 2, Gold[4])
            .Plate(3, 3, 18, 18, 1, 0x2a1c38)
            .Plate(4, 4, 16, 16, 1, 0x3a2850)
            .Rect(5, 4, 14, 1, 0x4c3664);

    static Picture Name_() =>
        new Picture(16, 16).Plate(0, 0, 16, 16, 2, Ink.Black).Plate(1, 1, 14, 14, 1, Red[2]).Plate(1, 1, 14, 12, 1, Red[3]).Rect(2, 1, 12, 1, Red[5]);
}
