using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Mail whose seams still glow from the forge.</summary>
public sealed class Embermail() : Armour(296)
{
    protected override void Wear(Solids s, Hero hero)
    {
        Trousers(s, hero, Black, 0.082f);
        Boots(s, hero, DarkSteel, 0.95f, 0.072f);
        Coat(s, hero, DarkSteel, 0.15f, 0.122f);
        Skirt(s, hero, Black, 0.1f, 0.175f);
        Sleeves(s, hero, Black, 1, 0.064f);
        Gloves(s, hero, DarkSteel, 0.076f);
        Belt(s, hero, Fire, Fire);
        Cape(s, hero, Fire, 0.46f, 0.17f);
        Shoulders(s, hero, DarkSteel, 0.105f, 0.03f);
        var chest = hero.Chest(s).Part();
        chest.Ball(V(0, -0.02f, 0.14f), 0.05f, Fire).Lit(0.25f);
        foreach (var x in (ReadOnlySpan<float>)[-1, 1])
            chest.Cone(V(0.03f * x, -0.01f, 0.145f), V(0.11f * x, 0.05f, 0.11f), 0.02f, 0.014f, Fire).Glow(4);
    }
}
