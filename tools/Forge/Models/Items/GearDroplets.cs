using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Gear on its way to the hero: one look for each kind, and a palette row for each rarity.</summary>
public sealed class GearDroplets : Prop
{
    private static readonly Ramp Rarity = Steel.As("rarity");

    protected override int Width => 48;
    protected override int Height => 48;
    protected override int PivotY => 24;
    protected override float Tilt => 12;

    protected override void Plan()
    {
        foreach (var ramp in new[] { Blue, Gold, Purple, Orange })
            Variation((Rarity, ramp));
        foreach (var shape in GearShapes.All)
        {
            Loop("loot_" + shape.Name, 6, 7, (s, t) =>
            {
                shape.Build(s, Rarity);
                if (t < 0.5f)
                    s.Pixels(V(-0.14f + t * 0.5f, 0.1f, 0.5f), Ink.White, 1, 2, 1);
            });
        }
    }
}
