/*
 * Recolours the dragon of Whelp by overriding the two ramps its Build reads. Motion comes from
 * base.Plan, which registers no variations, so they are added here.
 */
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>A young dragon that hatched among graves.</summary>
public sealed class RuinWhelp : Whelp
{
    protected override Ramp Scales { get; } = new("slate scales", 0x1c1c40, 0x343c68, 0x5c6c98, 0x98b0c8, 0xe0f4f0);

    protected override Ramp Skin => Arcane;

    public override int Number => 108;

    protected override void Plan()
    {
        Variation((Scales, Black));
        Variation((Scales, Purple));
        Fallen();
        base.Plan();
    }
}
