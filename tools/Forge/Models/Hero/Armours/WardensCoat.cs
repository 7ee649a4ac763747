using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A coat with two rows of polished buttons.</summary>
public sealed class WardensCoat() : Armour(298)
{
    protected override void Wear(Solids s, Hero hero)
    {
        Trousers(s, hero, Bone);
        Boots(s, hero, Black, 0.9f, 0.068f);
        Coat(s, hero, Green, 0.14f, 0.122f);
        Skirt(s, hero, Green, 0.19f, 0.185f);
        Sleeves(s, hero, Green, 0.85f, 0.066f);
        Gloves(s, hero, Leather, 0.07f);
        Belt(s, hero, Leather, Gold);
        Shoulders(s, hero, Gold, 0.07f, 0.04f);
        var chest = hero.Chest(s).Part();
        foreach (var y in (ReadOnlySpan<float>)[0.01f, -0.07f])
        {
            foreach (var x in (ReadOnlySpan<float>)[-0.05f, 0.05f])
                chest.Ball(V(x, y, 0.125f), 0.02f, Gold).Lit(0.2f);
        }
        Scarf(s, hero, White, 0);
    }
}
