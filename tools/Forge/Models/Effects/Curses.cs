using static System.MathF;
using static Emberway.Forge.EffectRamps;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Curses that only monsters cast. Most of them have eyes that look at the target.</summary>
public sealed class Curses : Effect
{
    protected override void Plan()
    {
        Flies("skull", 48, (s, t) =>
        {
            s.Flame(0, 0, 20, 24, t, 2).Ball(0, 0, 11, 0.7f).Burn(Gloom);
            s.Figure(0, -1 + Sin(t * 2 * PI), "..44444..\n.4555554.\n455555554\n411555114\n401545104\n455515554\n.4555554.\n..45454..\n..41414..", Bone);
            s.Dot(-3, 1 + Sin(t * 2 * PI), Fire[4]).Dot(3, 1 + Sin(t * 2 * PI), Fire[4]);
        });
        Flies("leech", 32, (s, t) => s.Model(
                solids =>
                {
                    for (var i = 0; i < 7; i++)
                        solids
                            .Ball(V(0.1f * Sin((t - i * 0.14f) * 2 * PI) * (i / 4f), 0.28f - i * 0.095f, 0), 0.13f - 0.012f * i, Purple)
                            .Lit(i == 0 ? 0.15f : 0);
                    solids.Pixels(V(0.1f * Sin(t * 2 * PI) * 0, 0.33f, 0.12f), Bone[5], 3, 1, 0.2f);
                },
                10
            ));
    }

    void Flies(string name, int size, Action<Stage, float> draw) => Endless(name, 6, 3, size, draw);
}
