using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

public sealed class WizardHat() : Headgear(302)
{
    protected override void Wear(Solids head, Hero hero, Solids body)
    {
        head.Egg(V(0, 0, -0.045f), V(0.2f, 0.19f, 0.175f), White);
        head.Part().Drum(V(0, 0.075f, -0.02f), V(0, 0.1f, -0.02f), 0.34f, 0.32f, Purple);
        head.Part().Cone(V(0, 0.12f, -0.02f), V(0, 0.34f, -0.05f), 0.19f, 0.1f, Purple);
        var tip = hero.Hang(V(0, 0.36f, -0.07f), 0.12f, 2, true, 0.2f);
        body.Cone(tip[0], tip[1] + V(0, 0.06f, 0), 0.095f, 0.055f, Purple);
        body.Cone(tip[1] + V(0, 0.06f, 0), tip[2] + V(0, 0.03f, 0), 0.055f, 0.02f, Purple);
        head.Part().Hoop(V(0, 0.14f, -0.02f), 0.18f, 0.028f, Gold);
    }
}
