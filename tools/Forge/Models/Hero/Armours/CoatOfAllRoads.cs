using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A coat with a patch from every inn in which its first owner slept.</summary>
public sealed class CoatOfAllRoads() : Armour(299)
{
    protected override void Wear(Solids s, Hero hero)
    {
        Trousers(s, hero, Navy);
        Boots(s, hero, Leather, 0.9f, 0.07f);
        Coat(s, hero, Red, 0.14f, 0.122f);
        Skirt(s, hero, Blue, 0.16f, 0.185f);
        Sleeves(s, hero, Yellow, 0.55f, 0.068f);
        Gloves(s, hero, Green, 0.07f);
        Belt(s, hero, Leather, Gold);
        Cape(s, hero, Purple, 0.48f, 0.18f);
        Shoulders(s, hero, Orange, 0.085f, 0.025f);
        Scarf(s, hero, Ice, 0.4f);
        var chest = hero.Chest(s).Part();
        chest.Box(V(0.05f, -0.04f, 0.12f), V(0.035f, 0.035f, 0.015f), Green, 0.005f);
    }
}
