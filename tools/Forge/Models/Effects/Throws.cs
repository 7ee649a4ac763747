using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Things that only monsters throw.</summary>
public sealed class Throws : Effect
{
    protected override void Plan()
    {
        Tumbles("thrown_axe", 48, (solids, _) =>
        {
            solids.Cone(V(0, -0.42f, 0), V(0, 0.46f, 0), 0.05f, 0.05f, Wood);
            solids.Part().Blade(V(0.04f, 0.26f, 0), V(0.4f, 0.28f, 0), V(0, 0, 1), 0.16f, 0.5f, Steel, 0.05f);
            solids.Part().Blade(V(-0.04f, 0.26f, 0), V(-0.24f, 0.28f, 0), V(0, 0, 1), 0.14f, 0.3f, Steel, 0.05f);
        });
        Tumbles("ham", 40, (solids, _) =>
        {
            solids.Egg(V(0.06f, 0, 0), V(0.3f, 0.22f, 0.2f), RedSkin).Lit(0.05f);
            solids.Part().Cone(V(-0.2f, 0, 0), V(-0.42f, 0, 0), 0.055f, 0.05f, Bone);
            solids.Ball(V(-0.44f, 0.06f, 0), 0.07f, Bone);
            solids.Ball(V(-0.44f, -0.06f, 0), 0.07f, Bone);
        });
        Tumbles("thrown_goblin", 56, (solids, t) =>
        {
            solids.Ball(V(0, 0.08f, 0), 0.25f, GreenSkin);
            solids.Egg(V(0, -0.24f, 0), V(0.2f, 0.2f, 0.17f), Leather);
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            {
                solids.Part().Cone(V(side * 0.2f, 0.14f, 0), V(side * 0.62f, 0.24f + 0.06f * Sin(t * 4 * PI), 0), 0.09f, 0.015f, GreenSkin);
                solids.Cone(V(side * 0.16f, -0.2f, 0), V(side * 0.44f, -0.12f + 0.1f * Sin(t * 4 * PI + side), 0), 0.06f, 0.05f, GreenSkin);
                solids.Cone(V(side * 0.1f, -0.38f, 0), V(side * 0.2f, -0.6f, 0), 0.07f, 0.06f, GreenSkin);
                solids.Pixels(V(side * 0.09f, 0.12f, 0.24f), Bone[5], 2, 2);
            }
        });
        Tumbles("crystal", 36, (solids, _) =>
        {
            solids.Drum(V(0, -0.05f, 0), V(0, 0.42f, 0), 0.17f, 0.01f, Arcane).Lit(0.1f);
            solids.Drum(V(0, -0.34f, 0), V(0, -0.05f, 0), 0.01f, 0.17f, Arcane);
        });
        Flies("fist", 48, (s, t) =>
        {
            s.Puffs(Stone, t, 3, 5, 4, 20, 6, 0, 0.6f, 200, 340);
            s.Model(
                solids =>
                {
                    solids.Box(V(0, 0, 0), V(0.3f, 0.24f, 0.22f), Stone, 0.08f);
                    for (var i = 0; i < 4; i++)
                        solids.Part().Box(V(-0.24f + i * 0.16f, 0.26f, 0.04f), V(0.07f, 0.1f, 0.2f), Stone, 0.05f).Lit(0.1f);
                    solids.Part().Box(V(0.32f, 0.02f, 0.1f), V(0.08f, 0.17f, 0.12f), Stone, 0.05f);
                },
                10
            );
        });
        Flies("bird_sword", 56, (s, t) =>
        {
            s.Stroke(0, -25, 0, 6, 0.5f, 5, 0.8f).Tear(0.4f, 5, 3, 0, 64 * t).Burn(Ice, 2);
            s.Polygon(Steel[0], (-5, -4), (-4, 14), (0, 24), (4, 14), (5, -4))
                .Polygon(Steel[5], (-4, -3), (-3, 14), (0, 22), (0, -3))
                .Polygon(Steel[3], (0, -3), (0, 22), (3, 14), (4, -3));
            s.Figure(0, -5, "00.00000.00\n04404440440\n.044444440.\n..0044400..", Bone).Figure(0, -11, "040\n040\n040\n040\n000", Leather);
        });
    }

    void Flies(string name, int size, Action<Stage, float> draw) => Endless(name, 6, 3, size, draw);

    /// <summary>A solid object that tumbles in flight.</summary>
    void Tumbles(string name, int size, Action<Solids, float> build) =>
        Endless(name, 8, 3, size, (s, t) => s.Model(solids => build(solids.At(V(0, 0, 0), Turn(0, 0, 360 * t)), t), 0));
}
