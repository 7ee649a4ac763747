using static Emberway.Forge.EffectRamps;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>Splatters that stick to the screen and run down it.</summary>
public sealed class Splatters : Effect
{
    protected override void Plan()
    {
        foreach (var ramp in (ReadOnlySpan<Ramp>)[Blood, Blue, Purple, Earth, Black, Ice])
            Variation((Venom, ramp));
        for (var i = 1; i < 4; i++)
        {
            var number = i;
            Endless($"splat_{i}", 1, 10, 64, 72, 44, (s, _) => Splat(s, number));
        }
    }

    static void Splat(Stage s, int number)
    {
        foreach (var bit in Stage.Bits(number * 3, 9))
        {
            var far = 12 + 11 * bit.Far;
            s.Stroke(0, 0, bit.X * far, bit.Y * far, 6, 1.6f, 1).Ball(bit.X * far, bit.Y * far, 4.5f * bit.Size, 1.1f);
            if (bit.Size > 0.85f)
                s.Ball(bit.X * (far + 9), bit.Y * (far + 9), 2.6f, 1.3f);
        }
        for (var i = 0; i < 2; i++)
            s.Stroke((i * 2 - 1) * (3 + number * 2), 0, (i * 2 - 1) * (3 + number * 2), -20 - 7 * ((number + i) % 3), 2.2f, 2.8f, 1.1f);
        s.Ball(0, 0, 15, 1).Burn(Venom, 1, 3).Dot(-5, 5, Venom[5], 3).Dot(-1, 7, Venom[5], 2);
    }
}
