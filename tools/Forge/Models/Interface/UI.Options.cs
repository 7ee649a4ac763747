using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>The signs on the options' buttons.</summary>
public sealed partial class UI
{
    const string Speaker = """
        ....ww
        ...www
        wwwwww
        wwwwww
        llllww
        llllll
        ...lll
        ....ll
        """;

    const string Waves = """
        ..w.
        ...w
        w..w
        .w.w
        .w.w
        w..w
        ...w
        ..w.
        """;

    const string Silence = """
        .....
        .....
        w...w
        .w.w.
        ..w..
        .w.w.
        w...w
        """;

    const string Quavers = """
        ...wwwwwww
        ...wwwwwww
        ...w.....w
        ...w.....w
        ...w.....w
        .www...www
        wwww..wwww
        llll..llll
        .ll....ll.
        """;

    const string CloudSign = """
        ....www.....
        ...wwwww....
        .wwwwwwwww..
        wwwwwwwwwwww
        wwwwwwwwwwww
        .llllllllll.
        """;

    const string Letter = """
        lwwwwwwwl
        wlwwwwwlw
        wwlwwwlww
        wwwlrlwww
        wwwwrwwww
        wwwwwwwww
        lllllllll
        """;

    const string Newspaper = """
        wwwwwwww.
        wrrrrrrwl
        wwwwwwwwl
        wbbwlllwl
        wbbwwwwwl
        wwwwlllwl
        wwwwwwwwl
        .llllllll
        """;

    const string Die = """
        .wwwww.
        wbwwwbw
        wwwwwww
        wwwrwww
        wwwwwww
        wbwwwbw
        .lllll.
        """;

    const string Quill = """
        .....www
        ...wwwwl
        ..wwwlwl
        ..wwlwl.
        .wwlll..
        .wlll...
        .r......
        r.......
        """;

    void OptionSigns()
    {
        Sprite("icon_sound", () => Painted(Painted(new Picture(15, 10), 1, Speaker), 9, Waves).Outline(Black[0]));
        Sprite("icon_sound_off", () => Painted(Painted(new Picture(15, 10), 1, Speaker), 9, Silence).Outline(Black[0]));
        Sprite("icon_music", () => Outlined(Quavers));
        Sprite("icon_music_off", () => Outlined(Quavers).Line(0, 0, 10, 10, Black[0]).Line(1, 0, 11, 10, Ink.White).Line(2, 0, 11, 9, Black[0]));
        foreach (var (name, rows) in new[] { ("cloud", CloudSign), ("letter", Letter), ("news", Newspaper), ("games", Die), ("quill", Quill) })
            Sprite($"icon_{name}", () => Outlined(rows));
    }

    static Picture Painted(Picture picture, int x, string rows) =>
        picture.Letters(x, 1, rows.ReplaceLineEndings("\n"), ('w', Ink.White), ('l', Steel[4]), ('r', Red[3]), ('b', Blue[2]));

    static Picture Outlined(string rows)
    {
        var lines = rows.ReplaceLineEndings("\n").Split('\n');
        return Painted(new Picture(lines[0].Length + 2, lines.Length + 2), 1, rows).Outline(Black[0]);
    }
}
