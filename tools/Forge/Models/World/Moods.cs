/*
 * Recolours ramps to give each land its light and season. A mood is a function from ramp to ramp,
 * and AddTo passes nine of them to the palette. Swap builds moods that replace listed ramps and
 * return others untouched, Night computes its colours, and Winter tries Snow first and falls back
 * on Night. The lists share one form: a ramp, then five colours.
 */
using static Emberway.Forge.GroundRamps;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;

namespace Emberway.Forge;

/// <summary>
/// The light and the season of each land. The first is spring; each of the others is a palette row. All scenery has all of these rows, so that any
/// tree can stand in any land.
/// </summary>
public static class Moods
{
    /// <summary>
    /// Ramps that shine by themselves. Night returns them unchanged, and since Snow does not list
    /// them, they keep their colours in Winter as well.
    /// </summary>
    static readonly Ramp[] Lights = [Fire, Ice, Shock, Arcane, Venom];

    static readonly Func<Ramp, Ramp> Summer = Swap(
        (Turf, [0x4a6a36, 0x6f9038, 0x84a43c, 0x9ab844, 0xc4d460]),
        (DeepTurf, [0x385a36, 0x4f7436, 0x608638, 0x76983c, 0x98b448]),
        (Earth, [0x94683e, 0xbc9458, 0xd0ac6c, 0xdcbe80, 0xf0dca4]),
        (Leaf, [0x24443a, 0x3a6638, 0x5a8c3a, 0x8cb440, 0xcedc62])
    );

    /// <summary>
    /// YoungLeaf turns yellow here, which colours the crowns of the birches in Moors.
    /// </summary>
    static readonly Func<Ramp, Ramp> Heath = Swap(
        (Turf, [0x45503e, 0x66704a, 0x788250, 0x8c9458, 0xb0b46e]),
        (DeepTurf, [0x30403c, 0x435440, 0x526446, 0x64764c, 0x84925a]),
        (Earth, [0x665864, 0x8e8084, 0xa29490, 0xb2a69e, 0xd2c8b8]),
        (Brook, [0x1c2444, 0x28385c, 0x3a5478, 0x5c7c9c, 0xb4c8dc]),
        (Leaf, [0x22383c, 0x34523e, 0x4e7044, 0x78944e, 0xb0bc68]),
        (YoungLeaf, [0x4e4a34, 0x7c7636, 0xaca23c, 0xd4c84e, 0xf4ec88])
    );

    static readonly Func<Ramp, Ramp> Highland = Swap(
        (Turf, [0x244a46, 0x34684e, 0x407854, 0x50885a, 0x74a46c]),
        (DeepTurf, [0x183438, 0x204440, 0x285044, 0x34604a, 0x4c7c58]),
        (Earth, [0x40323a, 0x584644, 0x6a564c, 0x7a6656, 0x9a8468]),
        (Brook, [0x24385c, 0x38587c, 0x507494, 0x7ca0b4, 0xcce0e8]),
        (Leaf, [0x16343c, 0x22504a, 0x367452, 0x5c9c5e, 0x9cc87c])
    );

    /// <summary>
    /// The lists need not climb from dark to light: Joint's third colour is darker than its second,
    /// and Soil begins with two blue-greens before its sand.
    /// </summary>
    static readonly Func<Ramp, Ramp> Sunlit = Swap(
        (OldStone, [0x54486c, 0x948498, 0xccbcb8, 0xf0e4d4, 0xfffcf0]),
        (Slab, [0x8a604e, 0xbc9268, 0xd2ac7a, 0xe0be8a, 0xf4dcaa]),
        (Joint, [0x543848, 0x9a7058, 0x8c6454, 0xac8060, 0xc49c70]),
        (Gravel, [0x8a604e, 0xac8060, 0xc49c70, 0xe0be8a, 0xf4dcaa]),
        (Earth, [0xa88458, 0xd0b47c, 0xe2ca90, 0xecd8a2, 0xfaeec4]),
        (Soil, [0x2a7c8c, 0x8cd8c8, 0xc0a070, 0xd0b47c, 0xe2ca90]),
        (Brook, [0x14587c, 0x1c88a4, 0x2cb0b8, 0x74dcd0, 0xe0fff4]),
        (Turf, [0x48703e, 0x6c9442, 0x80a648, 0x98b850, 0xc0d46c])
    );

    static readonly Func<Ramp, Ramp> Autumn = Swap(
        (Leaf, [0x5a2838, 0x97432f, 0xce722e, 0xefa83e, 0xfddb76]),
        (YoungLeaf, [0x4a1838, 0x842438, 0xbc3838, 0xe4643c, 0xfca460]),
        (OldStone, [0x4c4060, 0x7c7084, 0xaca0a4, 0xd4ccc4, 0xf8f4e4]),
        (Turf, [0x344e3a, 0x4c6a3c, 0x5a7a3e, 0x6c8a42, 0x94a850])
    );

    static readonly Func<Ramp, Ramp> Mire = Swap(
        (Brook, [0x14302e, 0x1e463e, 0x2c5c4a, 0x47795a, 0x9cc098]),
        (Turf, [0x2c442e, 0x4a6630, 0x5e7c34, 0x78943a, 0xa4b84c]),
        (DeepTurf, [0x20362c, 0x30482e, 0x3c5830, 0x4c6a34, 0x6c883c]),
        (Earth, [0x2a2828, 0x483c30, 0x584836, 0x68563e, 0x887450]),
        (Bark, [0x2e2428, 0x54443c, 0x76624a, 0x8c7856, 0xb4a078]),
        (Leaf, [0x1c3430, 0x2e5034, 0x4c7038, 0x7c9844, 0xb8c464]),
        (YoungLeaf, [0x28443a, 0x426844, 0x68904e, 0x9cb864, 0xd4e090])
    );

    static readonly Func<Ramp, Ramp> Ashen = Swap(
        (Turf, [0x2a2234, 0x4c4252, 0x5a505e, 0x6a606a, 0x8a8084]),
        (DeepTurf, [0x1e182a, 0x30283a, 0x3a3244, 0x484050, 0x5e5462]),
        (Earth, [0x241a2a, 0x3a2c3a, 0x463644, 0x52424c, 0x6c5860]),
        (OldStone, [0x241c38, 0x40365a, 0x625878, 0x8c809c, 0xc4b0b4]),
        (Ivy, [0x3c1430, 0x621c38, 0x8e2c3c, 0xc04a3c, 0xec8448]),
        (Bark, [0x18121e, 0x2a2030, 0x403242, 0x5c4850, 0x8c6c64])
    );

    /// <summary>
    /// What is listed here stays bright in Winter. A ramp that is missing, such as Bark or Brook,
    /// gets the night colours instead, so adding one changes how it looks in that scene.
    /// </summary>
    static readonly Func<Ramp, Ramp> Snow = Swap(
        (Slab, [0x6478a0, 0x9cb0cc, 0xbccce0, 0xd2deea, 0xf4f8fc]),
        (Joint, [0x54688e, 0x7e92b4, 0x94a8c6, 0xa8bad2, 0xc4d2e2]),
        (Gravel, [0x6478a0, 0x9cb0cc, 0xbccce0, 0xd2deea, 0xf4f8fc]),
        (OldStone, [0x3c4c78, 0x6880a8, 0x98b0cc, 0xd4e0ec, 0xfcfeff]),
        (Turf, [0x6c84ac, 0xa4b8d2, 0xbccce0, 0xd6e2ee, 0xf8fcff]),
        (DeepTurf, [0x5c749c, 0x90a6c4, 0xaabcd6, 0xc4d4e6, 0xe8f0f8]),
        (Leaf, [0x244458, 0x406c78, 0x7ca0a8, 0xc4d8e0, 0xfcfeff])
    );

    /// <summary>
    /// The order of the calls is the order of the rows, and it differs from the order of the fields
    /// above: Night stands between Autumn and Mire. Putting a new mood anywhere but last shifts the
    /// ones after it.
    /// </summary>
    public static void AddTo(Palette palette) =>
        palette.Row(Summer).Row(Heath).Row(Highland).Row(Sunlit).Row(Autumn).Row(Night).Row(Mire).Row(Ashen).Row(Winter);

    /// <summary>Winter is a night scene, in which snow stays bright.</summary>
    static Ramp Winter(Ramp ramp) => Snow(ramp) is var snowed && snowed != ramp ? snowed : Night(ramp);

    /// <summary>
    /// Find returns an empty pair when no entry matches; its To is then null and the ramp passes
    /// through. A match keeps the ramp's name and takes five colours, so a shorter list fails when
    /// the mood is applied, not when it is built.
    /// </summary>
    static Func<Ramp, Ramp> Swap(params (Ramp From, uint[] To)[] changes) =>
        ramp => Array.Find(changes, change => change.From == ramp).To is { } to ? new Ramp(ramp.Name, to[0], to[1], to[2], to[3], to[4]) : ramp;

    /// <summary>Moonlight on everything that doesn't glow by itself.</summary>
    static Ramp Night(Ramp ramp) => Lights.Contains(ramp) ? ramp : ramp.In("at night", colour =>
            {
                var (red, green, blue) = (colour >> 16 & 255, colour >> 8 & 255, colour & 255);
                // Whole-number arithmetic on each channel: red is dimmed most, and blue takes a
                // share of green and the largest lift. 0x808080 becomes 55, 74 and 137, or
                // 0x374a89, and black becomes 0x04081e. White gives 106, 140 and 244, so each
                // result fits its eight bits; larger factors would depend on the cap.
                return Math.Min(255, red * 40 / 100 + 4) << 16 | Math.Min(255, green * 52 / 100 + 8) << 8 | Math.Min(255, (blue * 50 + green * 34) / 100 + 30);
            });
}
