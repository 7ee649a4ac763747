using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;

namespace Emberway.Forge;

/// <summary>Posters that advertise other games.</summary>
public sealed partial class UI
{
    const int PosterWide = 118;
    const int PosterHigh = 106;

    void News()
    {
        Sprite("Promo_Vertical1", () => Lighthouse(Poster(Navy, 11)));
        Sprite("Promo_Vertical2", () => Balloon(Poster(Ice, 5)));
        Sprite("Promo_Vertical3", () => Campfire(Poster(Purple, 23)));
    }

    /// <summary>A poster's sky, brighter towards the ground, with stars or flakes.</summary>
    static Picture Poster(Ramp sky, int seed)
    {
        var poster = new Picture(PosterWide, PosterHigh).Steps(0, 0, PosterWide, PosterHigh, sky[1], sky[1], sky[2], sky[3], sky[4]);
        var chance = new Chance(seed);
        for (var i = 0; i < 34; i++)
            poster.Rect((int)chance.Between(3, PosterWide - 3), (int)chance.Between(3, 60), 1, 1, White[5]);
        return poster;
    }

    static Picture Framed(Picture poster) => poster.Frame(0, 0, PosterWide, PosterHigh, Gold[3]).Frame(1, 1, PosterWide - 2, PosterHigh - 2, Black[0]);

    static Picture Lighthouse(Picture sea)
    {
        sea.Polygon(Yellow[5], (66, 30), (4, 12), (4, 40)).Rect(0, 78, PosterWide, 28, Blue[2]);
        for (var i = 0; i < 12; i++)
            sea.Rect(i * 29 % 100 + 4, 81 + i * 7 % 22, 12, 1, Blue[4]);
        sea.Polygon(DarkSteel[2], (44, 92), (56, 74), (88, 72), (104, 92));
        sea.Polygon(White[5], (62, 76), (66, 36), (78, 36), (82, 76)).Polygon(White[3], (74, 76), (74, 36), (78, 36), (82, 76));
        return Framed(
            sea.Rect(64, 46, 16, 8, Red[4])
                .Rect(63, 62, 18, 8, Red[4])
                .Rect(66, 26, 12, 10, Yellow[5])
                .Rect(64, 35, 16, 2, DarkSteel[1])
                .Polygon(Red[3], (62, 26), (72, 17), (82, 26))
        );
    }

    static Picture Balloon(Picture sky)
    {
        sky.Polygon(White[4], (0, 106), (0, 84), (24, 66), (46, 88), (76, 60), (118, 92), (118, 106)).Polygon(White[5], (76, 60), (64, 72), (76, 76), (88, 70));
        sky.Oval(58, 38, 26, 28, Red[4]).Oval(58, 38, 15, 28, Gold[4]).Oval(58, 38, 6, 28, Red[4]).Oval(48, 26, 5, 7, Red[5]);
        return Framed(sky.Rect(50, 64, 1, 12, Wood[1]).Rect(66, 64, 1, 12, Wood[1]).Rect(49, 75, 19, 11, Wood[3]).Rect(49, 75, 19, 2, Wood[5]));
    }

    static Picture Campfire(Picture night)
    {
        night.Oval(92, 22, 10, 10, Yellow[5]).Oval(96, 19, 9, 9, Purple[1]);
        for (var i = 0; i < 7; i++)
            night.Polygon(Ivy[i % 2 + 1], (i * 20 - 12, 86), (i * 20, 44 + i * 13 % 18), (i * 20 + 12, 86));
        night.Rect(0, 84, PosterWide, 22, Ivy[1]).Oval(59, 92, 34, 9, Ivy[3]);
        night.Polygon(Fire[3], (46, 92), (52, 66), (58, 76), (62, 58), (72, 92)).Polygon(Fire[5], (52, 92), (58, 76), (62, 80), (67, 92));
        return Framed(night.Rect(44, 91, 30, 4, Bark[3]).Rect(48, 88, 5, 6, Bark[2]).Rect(66, 88, 5, 6, Bark[2]));
    }
}
