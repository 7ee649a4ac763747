using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Dropped gear that flies to the hero: one look for each kind, and a palette row for each rarity.</summary>
public sealed class GearDroplets : Prop
{
    static readonly Ramp Rarity = Steel.As("rarity");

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
                Halo(s, t);
                shape.Build(s.Part(), Rarity);
                if (t < 0.5f)
                    s.Pixels(V(-0.14f + t * 0.5f, 0.1f, 0.5f), Ink.White, 1, 2, 1);
            });
        }
    }

    /// <summary>Sparks that circle the gear, so that it stands out among coins and crystals. Their colour shows the rarity.</summary>
    static void Halo(Solids s, float t)
    {
        const int sparks = 8;
        for (var i = 0; i < sparks; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 2 * t) * MathF.Tau / sparks);
            s.Ball(V(0.42f * sin, 0.42f * cos, -0.3f), i % 2 == 0 ? 0.045f : 0.03f, Rarity).Glow(i % 2 == 0 ? 4 : 5).NoShadow();
        }
    }
}
