using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>Woodland gear: a green cloak over soft leather.</summary>
public sealed class RangersLeather() : Armour(289)
{
    protected override void Wear(Solids s, Hero hero)
    {
        Trousers(s, hero, Leather);
        Boots(s, hero, DarkLeather, 0.8f);
        Coat(s, hero, Leather);
        Skirt(s, hero, Leather, 0.08f, 0.15f);
        Sleeves(s, hero, Yellow, 0.9f, 0.058f);
        Gloves(s, hero, DarkLeather);
        Belt(s, hero, DarkLeather, Gold);
        Cape(s, hero, Leaf, 0.42f, 0.16f);
        Scarf(s, hero, Leaf, 0);
    }
}
