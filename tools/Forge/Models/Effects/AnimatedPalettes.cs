using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>
/// Animated colours that cover a sprite for a while: hits, poison, frost, an elite's glow. Each row recolours all materials in the same way.
/// </summary>
public sealed class AnimatedPalettes : Work
{
    const int Materials = 10;

    static readonly (string Name, Ramp[] Rows)[] all =
    [
        ("red", [Lit(Red, 3), Lit(Red, 2), Lit(Red, 1), Red, Lit(Red, 1), Lit(Red, 2)]),
        ("blue", [Lit(Blue, 3), Lit(Blue, 2), Lit(Blue, 1), Blue, Lit(Blue, 1), Lit(Blue, 2)]),
        ("ice", [Lit(Ice, 2), Lit(Ice, 1), Ice, Ice, Lit(Ice, -1), Ice, Ice, Lit(Ice, 1)]),
        ("green", [Lit(Venom, 2), Lit(Venom, 1), Venom, Lit(Venom, -1), Venom, Lit(Venom, 1)]),
        ("purple", [Lit(Arcane, 2), Lit(Arcane, 1), Arcane, Lit(Arcane, -1), Arcane, Lit(Arcane, 1)]),
        ("yellow", [Lit(Yellow, 3), Lit(Yellow, 2), Lit(Yellow, 1), Yellow, Lit(Yellow, 1), Lit(Yellow, 2)]),
        ("rainbow", [Lit(Red, 1), Lit(Orange, 1), Lit(Yellow, 1), Lit(Green, 1), Lit(Blue, 1), Lit(Purple, 1), Lit(Pink, 1)]),
        ("matrix", [Venom, Turned(Venom), Lit(Green, -1), Lit(Venom, 2), Turned(Green), Lit(Green, -1)]),
        ("shock", [Lit(Shock, 3), Turned(Navy), Lit(Shock, 1), Turned(Navy)]),
        ("red_yellow", [Lit(Fire, -1), Fire, Lit(Fire, 1), Lit(Yellow, 2), Lit(Fire, 1), Fire]),
        ("yellow2", [Gold, Lit(Gold, 1), Lit(Gold, 3), Lit(Gold, 1)]),
    ];

    // An elite glows all the time, so its materials must stay distinguishable. Any of these ramps may cover the whole body, so none is as pale as a
    // hit or as flat as a shadow.
    static readonly Ramp[] elite =
    [
        new("violet", 0x24104c, 0x4c2490, 0x7c40c8, 0xa86ce8, 0xd4a4fc),
        new("indigo", 0x14103c, 0x282068, 0x40389c, 0x6460cc, 0x9898ec),
        new("magenta", 0x340c48, 0x681c7c, 0xa034ac, 0xcc5cd0, 0xec98ec),
        new("lilac", 0x281c54, 0x503c90, 0x7c64bc, 0xa48cdc, 0xccbcf4),
    ];

    /// <summary>The same colours some tones lighter, including the outline.</summary>
    static Ramp Lit(Ramp ramp, int tones) => Made(ramp, tone => Math.Clamp(tone + tones, 1, Ramp.Tones - 1));

    static uint Brighter(uint colour, uint percent)
    {
        return Part(16) | Part(8) | Part(0);

        uint Part(int shift) => Math.Min(255, (colour >> shift & 255) * (100 + percent) / 100) << shift;
    }

    /// <summary>Swaps light and shadow, like an X-ray flash.</summary>
    static Ramp Turned(Ramp ramp) => Made(ramp, tone => Ramp.Tones - tone);

    static Ramp Made(Ramp ramp, Func<int, int> tone) =>
        new(ramp.Name, ramp.Colour(tone(1)), ramp.Colour(tone(2)), ramp.Colour(tone(3)), ramp.Colour(tone(4)), ramp.Colour(tone(5)));

    public override void Make(Outputs outputs)
    {
        foreach (var (name, rows) in all)
        {
            var palette = new Palette("anim_" + name, [.. Enumerable.Repeat(rows[0], Materials)]);
            foreach (var row in rows[1..])
                palette.Row((rows[0], row));
            palette.Write(outputs);
            outputs.Strips.Add(new Strip(name, [.. rows.Select(Sample)]));
        }
        var glow = new Palette("anim_light_purple", [.. Enumerable.Range(0, Materials).Select(material => elite[material % elite.Length])]);
        foreach (var percent in (uint[])[0, 10, 22, 22, 10])
            glow.Row(ramp => ramp.In("glowing", colour => Brighter(colour, percent)));
        glow.Write(outputs);
    }

    static Picture Sample(Ramp ramp)
    {
        var solids = new Solids(0, 38);
        solids.Egg(V(0, 0.3f, 0), V(0.25f, 0.3f, 0.2f), ramp);
        return Camera.Draw(solids, 24, 32, 12, 28);
    }
}
