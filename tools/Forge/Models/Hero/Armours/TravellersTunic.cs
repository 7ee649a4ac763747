using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

public sealed class TravellersTunic() : Armour(288)
{
    protected override void Wear(Solids s, Hero hero)
    {
        Trousers(s, hero, Leather);
        Boots(s, hero, DarkLeather);
        Coat(s, hero, Blue);
        Skirt(s, hero, Blue, 0.1f);
        Sleeves(s, hero, Blue, 0.6f);
        Belt(s, hero, DarkLeather, Gold);
        Scarf(s, hero, Red, 0);
        Cape(s, hero, Red, 0.41f, 0.135f);
    }
}
