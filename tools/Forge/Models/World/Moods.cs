using static Emberway.Forge.GroundRamps;

namespace Emberway.Forge;

/// <summary>
/// The seasons and hours in which a place can be shown, a palette row each after the first: 1 autumn, 2 dusk. Everything
/// that belongs to the landscape has them all.
/// </summary>
public static class Moods
{
    private static readonly Ramp GoldenLeaf = new("golden leaf", 0x5a2838, 0x97432f, 0xce722e, 0xefa83e, 0xfddb76);
    private static readonly Ramp RustyLeaf = new("rusty leaf", 0x4a1f38, 0x7e2f34, 0xb44a33, 0xdd7a3c, 0xf6b465);
    private static readonly Ramp DryTurf = new("dry turf", 0x5a5136, 0x6f6239, 0x887743, 0xa18e4c, 0xbfaa5c);
    private static readonly Ramp DryDeepTurf = new("dry deep turf", 0x48463a, 0x5a533a, 0x6f6440, 0x877848, 0xa5925a);

    private static readonly Ramp[] Lights = [Ramps.Fire, Ramps.Ice, Ramps.Shock, Ramps.Arcane, Ramps.Venom];

    public static void AddTo(Palette palette) => palette.Row(Autumn).Row(Dusk);

    private static Ramp Autumn(Ramp ramp) =>
        ramp == Ramps.Leaf ? GoldenLeaf
        : ramp == SceneryRamps.YoungLeaf ? RustyLeaf
        : ramp == Turf ? DryTurf
        : ramp == DeepTurf ? DryDeepTurf
        : ramp;

    /// <summary>Blue and low, but for what shines by itself.</summary>
    private static Ramp Dusk(Ramp ramp) => Lights.Contains(ramp) ? ramp : ramp.In("at dusk", colour =>
    {
        var (red, green, blue) = (colour >> 16 & 255, colour >> 8 & 255, colour & 255);
        var grey = (red * 3 + green * 5 + blue) / 9;
        return Mix(red, grey, 56, 10) << 16 | Mix(green, grey, 60, 14) << 8 | Mix(blue, grey, 82, 36);
    });

    private static uint Mix(uint channel, uint grey, uint percent, uint lift) => Math.Min(255, (channel * 3 + grey) / 4 * percent / 100 + lift);
}
