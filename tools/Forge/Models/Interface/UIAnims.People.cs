/*
 * Animates the townspeople and the airship as loops of six frames. People pairs each clip's name
 * with a method that builds the figure from solids for a time t. Person gives all figures the same
 * stage, position and scale, while Airship is built here and drawn through Thing.
 */
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The people of the town, and the airship that passes over it.</summary>
public sealed partial class UIAnims
{
    void People()
    {
        Person("merchant_0_idle", Townsfolk.Pedlar);
        Person("mixy_merchant", Townsfolk.Mixy);
        Person("moxy_merchant", Townsfolk.Moxy);
        Person("halmon_merchant", Townsfolk.Halmon);
        Person("ruzado_idle", Townsfolk.Ruzado);
        // Sydney takes a third argument, which tells the two clips apart, so she needs a lambda
        // where the others pass their method directly.
        Person("sydney_idle", (s, t) => Townsfolk.Sydney(s, t, false));
        Person("sydney_talk", (s, t) => Townsfolk.Sydney(s, t, true));
        Person("load_character", Townsfolk.Runner);
        Loop("airship", 6, 56, 44, (stage, t) => Thing(stage, s => Airship(s, t)));
    }

    void Person(string name, Action<Solids, float> build) => Loop(name, 6, 48, 52, (stage, t) => stage.Model(s => build(s.At(V(0, -0.72f, 0)), t), 20));

    static void Airship(Solids s, float t)
    {
        s.Egg(V(0, 0.25f, 0), V(0.62f, 0.3f, 0.3f), Red);
        s.Part().Egg(V(0, 0.25f, 0), V(0.2f, 0.32f, 0.33f), Bone);
        s.Part().Blade(V(-0.5f, 0.25f, 0), V(-0.76f, 0.25f, 0), V(0, 0, 1), 0.05f, 0.22f, Gold);
        foreach (var side in (int[])[-1, 1])
            s.Part().Cone(V(side * 0.32f, 0, 0), V(side * 0.22f, -0.3f, 0), 0.018f, 0.018f, Leather);
        s.Part().Box(V(0, -0.36f, 0), V(0.32f, 0.1f, 0.12f), Wood, 0.08f);
        // Three windows, at -0.15, 0 and 0.15, set just in front of the hull's 0.12.
        for (var i = -1; i <= 1; i++)
            s.Pixels(V(i * 0.15f, -0.35f, 0.13f), Gold[5], 2, 2, 0.1f);
        // The propeller is the only part that uses t. Abs keeps its height from dropping below
        // 0.05, whichever sign the wave has.
        s.Part().Egg(V(-0.4f, -0.36f, 0), V(0.035f, 0.05f + 0.15f * MathF.Abs(Wave(t)), 0.03f), Steel);
    }
}
