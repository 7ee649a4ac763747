using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>An old campfire in a ring of stones, with three states: cold with a thread of smoke, catching fire, and burning high.</summary>
public sealed class Emberprint : Prop
{
    protected override void Plan()
    {
        Loop("cold", 6, 9, Cold);
        Once("kindle", 8, 4, (s, t) => Burn(s, t, Ease.Keys(t, (0, 0.15f), (0.3f, 0.35f), (0.7f, 1.25f), (1, 1))));
        Loop("burn", 8, 4, (s, t) => Burn(s, t, 1));
    }

    /// <summary>The stones lie like those of the wayside campfire, which shows the same fire at rest.</summary>
    static void Hearth(Solids s, float light)
    {
        for (var i = 0; i < 7; i++)
            s.Part().Box(V(Cos(i * 0.9f) * 0.28f, 0.05f, Sin(i * 0.9f) * 0.22f), V(0.07f, 0.06f, 0.06f), Stone, 0.03f, Turn(0, i * 50, 0)).Lit(light);
        s.Part().Egg(V(0, 0.03f, 0), V(0.2f, 0.07f, 0.15f), Black);
    }

    static void Cold(Solids s, float t)
    {
        Hearth(s, -0.1f);
        s.Pixels(V(0.03f, 0.1f, 0.03f), Fire[t < 0.5f ? 2 : 1], 2, 1, 0.2f);
        for (var i = 0; i < 3; i++)
        {
            var age = (i + t) / 3;
            s.Part().Ball(V(0.06f * Ease.Wave(age), 0.2f + 0.6f * age, 0), 0.02f + 0.04f * Ease.Hop(age), Stone).Glow(4);
        }
    }

    static void Burn(Solids s, float t, float size)
    {
        Hearth(s, 0.15f * size);
        var fire = s.Part().At(V(0, 0.1f, 0), size: size);
        for (var layer = 0; layer < 3; layer++)
        {
            for (var i = -1; i <= 1; i++)
            {
                var wide = 1 - 0.3f * layer;
                var high = (0.95f - 0.35f * Abs(i) + 0.14f * Ease.Wave(t, i * 0.37f)) * wide;
                var foot = V(i * 0.09f * wide, 0.08f, 0.06f * layer);
                fire.Cone(foot, foot + V(i * 0.1f * wide + 0.06f * Ease.Wave(t, 0.25f + i * 0.3f), high, 0), 0.15f * wide, 0.015f, Fire)
                    .Glow(layer == 2 ? 5 : 2 + layer);
            }
        }
        for (var i = 0; i < 4; i++)
        {
            var age = (t + i / 4f) % 1;
            fire.Ball(V((i % 2 - 0.5f) * (0.4f + 0.3f * age), 0.5f + 0.8f * age, 0), 0.04f - 0.02f * age, Fire).Glow(4);
        }
    }
}
