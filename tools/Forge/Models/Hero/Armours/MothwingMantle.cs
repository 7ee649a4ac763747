using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A mantle of soft moth wings with eye spots.</summary>
public sealed class MothwingMantle() : Armour(297)
{
    protected override void Wear(Solids s, Hero hero)
    {
        Trousers(s, hero, BrownFur);
        Boots(s, hero, DarkLeather, 0.7f);
        Coat(s, hero, Bone);
        Skirt(s, hero, BrownFur, 0.12f, 0.16f);
        Sleeves(s, hero, Bone, 0.8f, 0.062f);
        Gloves(s, hero, BrownFur);
        Belt(s, hero, Purple, Yellow);
        Cape(s, hero, GreyFur, 0.44f, 0.25f);
        foreach (var x in (ReadOnlySpan<float>)[-1, 1])
        {
            var eye = hero.Hang(V(0.075f * x, 0.03f, -0.1f), 0.44f, 4)[2] + hero.Back * 0.1f;
            s.Part().Ball(eye, 0.05f, Yellow);
            s.Part().Ball(eye + hero.Back * 0.035f, 0.026f, Purple);
        }
        var chest = hero.Chest(s).Part();
        for (var i = 0; i < 9; i++)
            chest.Ball(V(0, 0.045f, 0.125f).Turned(Turn(0, 40 * i)), 0.055f, Bone).Melt(0.02f);
        foreach (var x in (ReadOnlySpan<float>)[-1, 1])
        {
            chest.Part().Egg(V(0.19f * x, 0.02f, -0.03f), V(0.1f, 0.075f, 0.07f), GreyFur, Turn(0, 0, -20 * x));
            chest.Part().Ball(V(0.2f * x, 0.03f, 0.03f), 0.03f, Yellow).Lit(0.15f);
        }
    }
}
