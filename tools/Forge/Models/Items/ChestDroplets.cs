/*
 * Makes two animations for each of Wares.ChestLooks: a resting loop under the look's name, and a
 * hop that plays once under that name with "_bounce" added.
 */
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Chests as they land on the road.</summary>
public sealed class ChestDroplets : Prop
{
    protected override int Width => 48;
    protected override int Height => 48;
    protected override int PivotY => 24;
    protected override float Tilt => 12;

    protected override void Plan()
    {
        foreach (var (name, body, bands, jewel) in Wares.ChestLooks)
        {
            Loop(name, 8, 8, (s, t) =>
            {
                Wares.Chest(s, body, bands, jewel);
                // The glint crosses the chest from x -0.2 to 0.2 in the first half, then stays
                // away.
                if (t < 0.5f)
                    s.Pixels(V(-0.2f + t * 0.8f, 0.12f, 0.4f), Ink.White, 1, 2, 1);
            });
            Once(name + "_bounce", 5, 3, (s, t) =>
                Wares.Chest(s.At(V(0, 0.05f * Ease.Hop(t), 0), Turn(0, 0, 8 * MathF.Sin(t * MathF.Tau))), body, bands, jewel, 0.14f * Ease.Hop(t))
            );
        }
    }
}
