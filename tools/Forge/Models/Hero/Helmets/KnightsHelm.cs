using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

public sealed class KnightsHelm() : Headgear(301)
{
    protected override void Wear(Solids head, Hero hero, Solids body)
    {
        head.Egg(V(0, 0.02f, 0), V(0.215f, 0.225f, 0.21f), Steel);
        head.Part().Box(V(0, -0.01f, 0.19f), V(0.13f, 0.022f, 0.03f), Black, 0.01f);
        head.Part().Hoop(V(0, -0.1f, 0), 0.18f, 0.035f, Gold);
        head.Part().Cone(V(0, 0.22f, 0.08f), V(0, 0.24f, -0.1f), 0.028f, 0.03f, Gold);
        var plume = hero.Hang(V(0, 0.27f, -0.06f), 0.34f, 4, true, 0.2f);
        head.Part();
        for (var i = 1; i < plume.Length; i++)
            body.Cone(plume[i - 1], plume[i], 0.06f + 0.012f * i, i == plume.Length - 1 ? 0.03f : 0.072f + 0.012f * i, Red);
    }
}
