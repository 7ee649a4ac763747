using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

public static partial class Wares
{
    /// <summary>The colours of the chests by rarity, from wood and iron to ember.</summary>
    public static readonly (string Name, Ramp Body, Ramp Bands, Ramp Jewel)[] ChestLooks =
    [
        ("basic", Wood, Steel, Steel),
        ("magic", Navy, Steel, Steel),
        ("rare", Red, Gold, Steel),
        ("mythic", Purple, Gold, Red),
        ("legendary", Black, Fire, Fire),
    ];
}
