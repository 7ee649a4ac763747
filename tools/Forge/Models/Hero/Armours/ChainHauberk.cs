using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

public sealed class ChainHauberk() : Armour(290)
{
    protected override void Wear(Solids s, Hero hero)
    {
        Trousers(s, hero, DarkLeather);
        Boots(s, hero, Leather, 0.7f);
        Coat(s, hero, DarkSteel, 0.14f, 0.125f);
        Sleeves(s, hero, DarkSteel, 0.8f, 0.066f);
        Skirt(s, hero, DarkSteel, 0.13f, 0.165f);
        Gloves(s, hero, Leather);
        Tabard(s, hero, White, Red);
        Belt(s, hero, Leather, Steel);
    }

    static void Tabard(Solids s, Hero hero, Ramp cloth, Ramp sign)
    {
        var (rig, chest) = (hero.Rig, hero.Chest(s));
        chest.Part().Box(V(0, -0.07f, 0), V(0.085f, 0.12f, 0.142f), cloth, 0.05f);
        foreach (var side in (int[])[-1, 1])
        {
            s.Cloth(
                V(0, 0, side).Turned(rig.Body),
                cloth,
                (rig.Hips + V(0, 0.06f, 0.135f * side).Turned(rig.Body), 0.085f),
                (rig.Hips + V(0, -0.14f, 0.17f * side).Turned(rig.Body), 0.09f)
            );
            chest.Box(V(0, -0.07f, 0.125f * side), V(0.022f, 0.075f, 0.03f), sign, 0.01f);
            chest.Box(V(0, -0.05f, 0.125f * side), V(0.06f, 0.02f, 0.03f), sign, 0.01f);
        }
    }
}
