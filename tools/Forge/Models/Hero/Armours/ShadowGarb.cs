using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Dark clothes on which only the scarf shines.</summary>
public sealed class ShadowGarb() : Armour(293)
{
    protected override void Wear(Solids s, Hero hero)
    {
        Trousers(s, hero, Black);
        Boots(s, hero, Black, 0.9f, 0.062f);
        Coat(s, hero, Black, 0.13f, 0.11f);
        Sleeves(s, hero, Navy, 0.7f, 0.056f);
        Gloves(s, hero, Black, 0.058f);
        Belt(s, hero, Purple, Steel);
        Scarf(s, hero, Red, 0.46f);
        var places = hero.Hang(V(0.06f, 0.05f, -0.12f), 0.36f, 3, stiff: 0.16f);
        for (var i = 1; i < places.Length; i++)
            s.Cone(places[i - 1], places[i], 0.045f, 0.05f, Red);
    }
}
