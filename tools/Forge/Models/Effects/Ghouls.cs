using static System.MathF;
using static Emberway.Forge.EffectRamps;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>An undead servant, seen from the front and, when it walks ahead, from behind.</summary>
public sealed class Ghouls : Effect
{
    protected override void Plan()
    {
        foreach (
            var (flesh, cloth) in (ReadOnlySpan<(Ramp, Ramp)>)
                [
                    (GreenSkin, Purple),
                    (BlueSkin, Red),
                    (PurpleSkin, Green),
                    (RedSkin, Black),
                    (Bone, Navy),
                    (Slime, Orange),
                    (TanSkin, Blue),
                    (GreyFur, Pink),
                    (DarkSkin, Yellow),
                ]
        )
            Variation((GreyFur, flesh), (Leather, cloth));
        Burst("ghoul_appear", 10, 3, 40, 48, 10, (s, t) => Ghoul(s, 0, 0, 0, Ease.Out(t)));
        Burst("ghoul_attack", 10, 3, 40, 48, 10, (s, t) => Ghoul(s, 0, 0, Ease.Hop(t), 1));
        Burst("ghoul_disappear", 10, 3, 40, 48, 10, (s, t) => Ghoul(s, 0, 0, 0, 1 - t));
        Endless("ghoul_idle", 8, 6, 40, 48, 10, (s, t) => Ghoul(s, 0, 0.15f * Ease.Wave(t), 0, 1));
        Endless("ghoul_walk", 8, 4, 40, 48, 10, (s, t) => Ghoul(s, 0, Ease.Wave(t), 0, 1));
        Endless("ghoul_ahead_walk", 8, 4, 40, 48, 10, (s, t) => Ghoul(s, 180, Ease.Wave(t), 0, 1));
        Endless("ghoul_ahead_idle", 8, 6, 40, 48, 10, (s, t) => Ghoul(s, 180, 0.15f * Ease.Wave(t), 0, 1));
        Burst("ghoul_ahead_attack", 10, 3, 40, 48, 10, (s, t) => Ghoul(s, 180, 0, Ease.Hop(t), 1));
    }

    static void Ghoul(Stage s, float facing, float step, float reach, float risen)
    {
        if (risen < 0.1f)
            return;
        var solids = new Solids(facing);
        var body = solids.At(V(0, -0.7f * (1 - risen), 0));
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            body.Part().Cone(V(side * 0.1f, 0.3f, 0), V(side * 0.12f, 0.03f + 0.08f * Max(0, side * step), 0.12f * side * step), 0.07f, 0.06f, GreyFur);
            body.Part()
                .Cone(
                    V(side * 0.2f, 0.55f, 0.05f),
                    V(side * (0.25f - 0.12f * reach), 0.25f + 0.42f * reach, 0.14f + 0.3f * reach - 0.1f * side * step),
                    0.065f,
                    0.05f,
                    GreyFur
                );
        }
        body.Part().Cone(V(0, 0.28f, 0), V(0, 0.58f, 0.06f), 0.19f, 0.2f, Leather);
        body.Part().Ball(V(0, 0.78f, 0.12f), 0.19f, GreyFur);
        body.Part().Egg(V(0, 0.86f, 0.04f), V(0.2f, 0.14f, 0.19f), Leather);
        body.Pixels(V(-0.08f, 0.78f, 0.32f), Venom[5], 2, 1);
        body.Pixels(V(0.05f, 0.78f, 0.32f), Venom[5], 2, 1);
        s.Picture.Stamp(Camera.Draw(solids, 40, 48, 20, 38), 0, 0);
        s.Bury(3);
        if (risen < 1)
            s.Puffs(Dust, Math.Clamp(risen, 0.05f, 0.95f), 4, 5, 4, 13, 5, 3, 0.4f);
    }
}
