/*
 * Draws the handbook's tab icons, achievement medals and portrait frames, along with the mail
 * icon, a scrollbar background and a map marker. Tab icons are solid models, while medals and
 * frames are flat pictures. Where pictures differ only in colour or one detail, a shared source is
 * used: LevelMedal for the medals, Portrait for the frames and Envelope for both letters.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The handbook's tabs, medals and portrait frames, and the letters that the player hasn't opened yet.</summary>
public sealed partial class UI
{
    /// <summary>
    /// The letters stand for inks given when it is painted: b for the band, and m, l and d for the
    /// metal's middle, light and dark tones. It is 9 by 10, which leaves one pixel all round for
    /// the outline in a picture of 11 by 12.
    /// </summary>
    const string LevelMedal = """
        .bb...bb.
        .bbb.bbb.
        ..bb.bb..
        ...mmm...
        ..mmmmm..
        .mmlllmm.
        .mmlmlmm.
        .mmlllmm.
        ..mmmmm..
        ...ddd...
        """;

    void Handbook()
    {
        Sign("icon_tab_deeds", s => Wares.Medal(s, Gold, Red, sign => Wares.Star(sign, 0.11f, White)));
        Sign("icon_tab_perks", s => Wares.Star(s, 0.2f, Purple, 5, 0.5f));
        Sign("icon_tab_beasts", s => Skills.Skull(s));
        Sign("icon_tab_mail", s => Envelope(s, false));
        Sprite("icon_mail", () => Camera.Fit(22, 0, 0, s => Envelope(s, true)));

        // The medals of an achievement: incomplete, and then one for each level.
        var medals = new[] { ("incomplete", Black, Black), ("-1", Wood, Leather), ("0", Copper, Green), ("1", Steel, Blue), ("2", Gold, Red) };
        foreach (var (name, metal, band) in medals)
        {
            // A raw string keeps the line endings of its source file, so they are turned into
            // plain newlines before the rows are read. The entry "-1" gives achievement_icon_-1,
            // in wood with a leather band.
            Sprite($"achievement_icon_{name}", () =>
                new Picture(11, 12)
                    .Letters(1, 1, LevelMedal.ReplaceLineEndings("\n"), ('b', band[3]), ('m', metal[3]), ('l', metal[5]), ('d', metal[2]))
                    .Outline(Black[0])
            );
        }

        // The empty name gives plain monster_portrait. This rim is a Ramp and hides the Ink field
        // of the same name that outlines the digits.
        foreach (var (name, rim) in new[] { ("", Leather), ("_elite", Purple), ("_boss", Red) })
            Sprite($"monster_portrait{name}", () => Portrait(rim), new Border(8));
        Sprite("frame_gold", () => Row(Gold, Yellow), new Border(5));
        Sprite(
            "scrollbar_bg",
            () => new Picture(12, 12).Plate(0, 0, 12, 12, 1, Leather[1]).Plate(1, 1, 10, 10, 1, Leather[2]).Rect(1, 2, 10, 1, Leather[0]),
            new Border(4)
        );
        Element("mystery", Question);
        Sprite("map_here", () =>
            new Picture(15, 18)
                .Polygon(Red[3], (7.5f, 17), (2, 8), (13, 8))
                .Oval(7.5f, 7, 6, 6, Red[3])
                .Oval(6.5f, 5.5f, 4, 3.5f, Red[4])
                .Oval(7.5f, 7, 2.6f, 2.6f, White[5])
                .Outline(Black[0])
        );
    }

    /// <summary>
    /// The flap lies in front of the body and the seal in front of the flap, each at a higher z.
    /// The parameter ends in an underscore because sealed is a C# keyword.
    /// </summary>
    static void Envelope(Solids s, bool sealed_)
    {
        s.Box(V(0, 0, 0), V(0.26f, 0.18f, 0.03f), Bone, 0.02f);
        s.Part().Blade(V(0, 0.17f, 0.04f), V(0, -0.04f, 0.04f), V(0, 0, 1), 0.24f, 0.01f, White);
        if (sealed_)
            s.Part().Drum(V(0, -0.02f, 0.06f), V(0, -0.02f, 0.09f), 0.065f, 0.06f, Red);
    }

    /// <summary>A dark niche with corners of the rim's colour.</summary>
    static Picture Portrait(Ramp rim) =>
        new Picture(24, 24)
            .Plate(0, 0, 24, 24, 2, rim[0])
            .Plate(1, 1, 22, 22, 1, rim[3])
            .Rect(3, 1, 18, 1, rim[5])
            .Rect(3, 22, 18, 1, rim[1])
            .Rect(3, 3, 18, 18, Black[0])
            .Rect(4, 4, 16, 16, Navy[1])
            .Rect(4, 4, 16, 4, Navy[0])
            .Rect(2, 2, 3, 3, Gold[4])
            .Rect(19, 2, 3, 3, Gold[4])
            .Rect(2, 19, 3, 3, Gold[3])
            .Rect(19, 19, 3, 3, Gold[3]);
}
