using static System.MathF;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>
/// The power that the hero gathers while a touch is held: it becomes denser, brighter and hotter from phase to phase, and bursts at the end.
/// </summary>
public sealed class Charge : Effect
{
    const int Size = 80;
    const int Feet = -16;

    static readonly (Ramp Ramp, float Strength)[] phases = [(Ice, 0.55f), (EffectRamps.Holy, 0.85f), (EffectRamps.Impact, 1.2f)];

    protected override void Plan()
    {
        for (var i = 0; i < phases.Length; i++)
        {
            var (ramp, strength) = phases[i];
            var name = $"phase_{i + 1}";
            Burst($"{name}_intro_back", 4, 2, Size, (s, t) => Flare(s, ramp, strength, t));
            Burst($"{name}_intro_front", 4, 2, Size, (s, t) => Motes(s, ramp, strength, t / 8));
            Endless($"{name}_back", 8, 3, Size, (s, t) => Circle(s, ramp, strength, t));
            Endless($"{name}_front", 8, 3, Size, (s, t) => Motes(s, ramp, strength, t));
        }
        Burst("release", 8, 2, 128, Release);
    }

    /// <summary>A ring that contracts around the hero's feet.</summary>
    static void Flare(Stage s, Ramp ramp, float strength, float t)
    {
        s.Ring(0, Feet, 36 - 18 * Ease.Out(t), 3 + 3 * strength, 0.7f + strength, 0.45f);
        s.Ball(0, 0, (16 + 14 * strength) * (1 - t), strength).Burn(ramp);
    }

    static void Circle(Stage s, Ramp ramp, float strength, float t)
    {
        s.Ring(0, Feet, 18, 2 + 2 * strength, 0.45f + 0.5f * strength, 0.45f);
        for (var i = 0; i < 3; i++)
            s.Sickle(0, Feet, 21 + 3 * strength, 3 + 3 * strength, 120 * (i + t), 120 * (i + t) + 70, 0.7f + strength, 0.45f);
        // Flames rise behind the hero when the charge is nearly full.
        if (strength > 0.7f)
            s.Light(
                (x, y) =>
                    (strength - 0.5f)
                    * Max(0, 1 - Abs(x) / (19 + 3 * Sin(x * 0.7f + 2 * PI * t)))
                    * Max(0, 1 - (y - Feet) / (34 * strength + 6 * Sin(x * 0.9f + 2 * PI * (t + x * 0.05f))))
                    * (y > Feet ? 1 : 0)
            );
        s.Burn(ramp);
    }

    /// <summary>Motes that rise around the hero and are drawn in. Each starts again when the clip does.</summary>
    static void Motes(Stage s, Ramp ramp, float strength, float t)
    {
        var chance = new Chance(5);
        for (var i = 0; i < 5 + (int)(7 * strength); i++)
        {
            var (side, start) = (chance.Between(-1, 1), chance.Between(0, 1));
            var age = (start + t) % 1;
            var x = side * 26 * (1 - 0.75f * age);
            s.Stroke(x, Feet + 42 * age, x * 0.96f, Feet + 42 * age + 2 + 4 * strength, 1, 0.6f, 1.5f * Sin(PI * age));
        }
        s.Burn(ramp);
    }

    static void Release(Stage s, float t)
    {
        s.Ring(0, 0, 12 + 44 * Ease.Out(t), 9 * (1 - t) + 1, 1.5f - 0.7f * t).Tear(1.1f * t, 8, 4);
        s.Star(0, 0, 12, 52 * (1 - 1.6f * t), 18 * (1 - 1.6f * t), 20 * t).Burn(EffectRamps.Impact);
        s.Sparks(EffectRamps.Impact, t, 6, 14, 20, 58, 5, 7, 0, 360);
    }
}
