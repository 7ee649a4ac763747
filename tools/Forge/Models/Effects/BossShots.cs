using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The projectiles of the road's bosses. As with all projectiles, the sprite points upwards, and the game rotates it.</summary>
public sealed class BossShots : Effect
{
    static readonly Ramp Soul = new("soul fire", 0x0c6464, 0x18a880, 0x58e490, 0xb8fcac, 0xfcfff0);

    protected override void Plan()
    {
        Endless("storm_wave", 6, 3, 72, (s, t) => Wave(s, t, 24, 9));
        Endless("storm_wave_great", 6, 3, 112, (s, t) =>
        {
            Wave(s, t, 40, 15);
            Wave(s, t + 0.5f, 27, 7, -14);
        });
        Endless("reaping", 6, 3, 88, (s, t) =>
            s.Sickle(0, -18, 32, 17, 15, 165, 2)
                .Sickle(0, -32, 27, 8, 35, 145, 1.3f)
                .Tear(0.3f, 7, 4, 0, 64 * t)
                .Burn(Soul, 1)
                .Motes(Soul, t, 4, 5, 50, 20, 3, -34)
        );
        Endless("lost_soul", 8, 4, 48, Lost);
    }

    static void Wave(Stage s, float t, float radius, float thick, float lower = 0)
    {
        s.Sickle(0, lower - radius * 0.55f, radius, thick, 18, 162, 1.9f);
        for (var i = -2; i <= 2; i++)
        {
            var trail = radius * (0.5f + 0.3f * Ease.Wave(t, 0.23f * i));
            s.Stroke(
                i * radius * 0.32f,
                lower + radius * (0.2f - 0.06f * i * i),
                i * radius * 0.26f,
                lower + radius * (0.2f - 0.06f * i * i) - trail,
                4,
                0.5f,
                0.9f
            );
        }
        s.Burn(Ice, 1);
    }

    /// <summary>A lost soul that looks at its target.</summary>
    static void Lost(Stage s, float t)
    {
        s.Flame(0, -9, 24, 38, t, 3, 1.4f).Ball(0, -2, 11, 0.9f).Burn(Soul, 1);
        s.Model(
            solids =>
            {
                solids.Ball(V(0, 0.06f * Ease.Wave(t), 0), 0.24f, Bone);
                solids.Part().Egg(V(0, -0.19f + 0.06f * Ease.Wave(t), 0.08f), V(0.14f, 0.09f + 0.04f * Ease.Wave(t * 2), 0.12f), Bone);
                foreach (var side in (ReadOnlySpan<int>)[-1, 1])
                {
                    solids.Pixels(V(side * 0.09f, 0.04f + 0.06f * Ease.Wave(t), 0.24f), Ink.Black, 4, 4, 0.4f);
                    solids.Pixels(V(side * 0.09f, 0.03f + 0.06f * Ease.Wave(t), 0.25f), Soul[5], 2, 2, 0.42f);
                }
            },
            0
        );
    }
}
