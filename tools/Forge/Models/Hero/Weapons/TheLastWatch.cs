using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A sword whose guard is a piece of a stone wall.</summary>
public sealed class TheLastWatch() : Weapon(16, WeaponKind.Sword)
{
    protected override Ramp Edge => Ice;

    protected override void Forge(Solids s)
    {
        s.Blade(V(0, 0.06f, 0), V(0, 0.54f, 0), V(0, 0, 1), 0.08f, 0.075f, DarkSteel);
        s.Blade(V(0, 0.54f, 0), V(0, 0.64f, 0), V(0, 0, 1), 0.075f, 0.02f, DarkSteel);
        s.Part().Blade(V(0, 0.14f, 0.03f), V(0, 0.56f, 0.03f), V(0, 0, 1), 0.018f, 0.014f, Ice).Glow(4);
        s.Part().Box(V(0, 0.06f, 0), V(0.12f, 0.03f, 0.035f), Stone, 0.01f);
        foreach (var x in (ReadOnlySpan<float>)[-0.105f, 0, 0.105f])
            s.Box(V(x, 0.1f, 0.01f), V(0.022f, 0.025f, 0.035f), Stone, 0.005f);
        s.Cone(V(0, -0.13f, 0), V(0, 0.03f, 0), 0.03f, 0.03f, Navy);
        s.Ball(V(0, -0.15f, 0), 0.04f, Stone);
    }
}
