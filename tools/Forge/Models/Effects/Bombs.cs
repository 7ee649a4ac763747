using System.Numerics;
using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The bombs that the hero throws. They are drawn around their middle, because the game rotates them.</summary>
public sealed class Bombs : Effect
{
    protected override void Plan()
    {
        Thrown("bomb", 0.2f, Fire, s => Shell(s, 0.2f, Black, Gold));
        Thrown("magic_bomb", 0.22f, Arcane, s =>
        {
            Shell(s, 0.22f, Purple, Gold);
            s.Part().Hoop(V(0, -0.02f, 0), 0.2f, 0.035f, Gold);
            s.Pixels(V(-0.07f, 0.12f, 0.26f), Arcane[5], 2, 2);
        });
        Thrown("mega_bomb", 0.32f, Fire, s =>
        {
            Shell(s, 0.32f, Red, Gold);
            foreach (var x in (ReadOnlySpan<float>)[-0.11f, 0.11f])
                s.Part().Ball(V(x, 0.1f, 0.29f), 0.06f, Black);
            s.Part().Ball(V(0, -0.03f, 0.31f), 0.035f, Black);
        });
        Thrown("poison_bomb", 0.2f, Venom, s =>
        {
            s.Egg(V(0, -0.04f, 0), V(0.19f, 0.18f, 0.19f), Venom);
            s.Cone(V(0, 0.1f, 0), V(0, 0.2f, 0), 0.07f, 0.06f, Venom);
            s.Part().Drum(V(0, 0.19f, 0), V(0, 0.26f, 0), 0.075f, 0.065f, Wood);
            s.Pixels(V(-0.08f, 0.02f, 0.2f), Venom[5], 2, 2, 0.3f);
        });
        Thrown("bombold_bomb", 0.24f, Fire, s =>
        {
            Shell(s, 0.24f, Orange, Gold);
            foreach (var x in (ReadOnlySpan<float>)[-1, 1])
            {
                s.Part().Blade(V(x * 0.19f, 0.04f, 0), V(x * 0.42f, 0.17f, 0), V(0, 0, 1), 0.12f, 0.01f, Orange);
                s.Pixels(V(x * 0.08f, 0.13f, 0.28f), Black[0], 2, 3);
            }
            s.Pixels(V(0, 0, 0.28f), Black[0], 6, 1);
            s.Pixels(V(0, -0.03f, 0.28f), Fire[5], 4, 1);
        });
    }

    static void Shell(Solids s, float radius, Ramp body, Ramp cap)
    {
        s.Ball(V(0, 0, 0), radius, body);
        s.Part().Drum(V(0, radius * 0.85f, 0), V(0, radius * 1.2f, 0), radius * 0.38f, radius * 0.38f, cap);
        s.Part().Cone(V(0, radius * 1.2f, 0), V(radius * 0.3f, radius * 1.6f, 0), 0.022f, 0.018f, Wood);
    }

    /// <summary>A thrown bomb with a burning fuse.</summary>
    void Thrown(string name, float radius, Ramp spark, Action<Solids> build) => Endless(name, 4, 3, 48, 48, 24, (s, t) =>
        {
            s.Model(build);
            var tip = new Vector2(radius * 0.35f, radius * 1.4f) * 32;
            s.Star(tip.X, tip.Y, 8, 5.5f + 2 * Sin(t * 2 * PI), 2.6f, 90 * t).Burn(spark, 3);
        });
}
