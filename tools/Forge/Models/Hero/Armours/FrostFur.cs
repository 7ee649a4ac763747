using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

public sealed class FrostFur() : Armour(295)
{
    protected override void Wear(Solids s, Hero hero)
    {
        Trousers(s, hero, Navy);
        Boots(s, hero, BrownFur, 0.8f, 0.078f);
        Coat(s, hero, Blue, 0.14f, 0.13f);
        Skirt(s, hero, Blue, 0.13f, 0.175f);
        Sleeves(s, hero, Blue, 0.9f, 0.07f);
        Gloves(s, hero, White, 0.074f);
        Belt(s, hero, Leather, Steel);
        var chest = hero.Chest(s).Part();
        for (var i = 0; i < 9; i++)
            chest.Ball(V(0, 0.045f, 0.135f).Turned(Turn(0, 40 * i)), 0.066f, White).Melt(0.02f);
    }
}
