using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A robe long enough to hide the feet.</summary>
public sealed class StarweaversRobe() : Armour(292)
{
    protected override void Wear(Solids s, Hero hero)
    {
        Boots(s, hero, Navy, 0.4f);
        var rig = hero.Rig;
        Coat(s, hero, Purple, 0.135f, 0.125f);
        var hem = (rig.RightLeg.End + rig.LeftLeg.End) / 2;
        hem.Y = MathF.Max(0.07f, rig.Hips.Y - 0.25f);
        s.Part().Drum(rig.Hips + V(0, 0.05f, 0).Turned(rig.Body), hem, 0.13f, 0.205f, Purple);
        s.Part().Drum(hem, hem + (rig.Hips - hem) * 0.14f, 0.215f, 0.205f, Gold);
        Sleeves(s, hero, Purple, 0.8f, 0.066f);
        foreach (var arm in hero.Arms)
            s.Part().Cone(arm.Joint, arm.End - (arm.End - arm.Joint) * 0.1f, 0.06f, 0.092f, Purple);
        Belt(s, hero, Gold, Ice);
        Scarf(s, hero, Gold, 0);
    }
}
