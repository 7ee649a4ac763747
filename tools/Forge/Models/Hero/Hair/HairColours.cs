using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>The hair colours, in the order in which the player can choose them. Ribbons keep their own colours.</summary>
public sealed class HairColours : Work
{
    public static Palette Palette() =>
        new Palette("hair_palette", BrownHair, Red, Gold)
            .Row((BrownHair, BlondHair))
            .Row((BrownHair, BlackHair))
            .Row((BrownHair, RedHair))
            .Row((BrownHair, WhiteHair))
            .Row((BrownHair, BlueHair))
            .Row((BrownHair, PinkHair))
            .Row((BrownHair, GreenHair));

    public override void Make(Outputs outputs) => Palette().Write(outputs);
}
