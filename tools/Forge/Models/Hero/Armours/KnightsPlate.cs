using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

public sealed class KnightsPlate() : Armour(291)
{
    protected override void Wear(Solids s, Hero hero)
    {
        Trousers(s, hero, DarkSteel, 0.08f);
        Boots(s, hero, Steel, 0.95f, 0.072f);
        Coat(s, hero, Steel, 0.15f, 0.12f);
        Skirt(s, hero, Steel, 0.07f, 0.17f);
        Sleeves(s, hero, DarkSteel, 1, 0.062f);
        Gloves(s, hero, Steel, 0.076f);
        Belt(s, hero, Gold, Red);
        Cape(s, hero, Red, 0.5f, 0.18f);
        Shoulders(s, hero, Steel, 0.105f, 0.035f);
        foreach (var arm in hero.Arms)
            s.Part().Ball(arm.Root + V(0, 0.13f, 0).Turned(hero.Rig.ChestTurn), 0.03f, Gold);
    }
}
