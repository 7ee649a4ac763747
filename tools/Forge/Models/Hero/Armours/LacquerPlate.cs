using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

public sealed class LacquerPlate() : Armour(294)
{
    protected override void Wear(Solids s, Hero hero)
    {
        Trousers(s, hero, Navy, 0.082f);
        Boots(s, hero, Black, 0.9f, 0.068f);
        Coat(s, hero, Red, 0.145f, 0.12f);
        Sleeves(s, hero, Navy, 0.9f, 0.06f);
        Gloves(s, hero, Red, 0.07f);
        var rig = hero.Rig;
        for (var i = 0; i < 6; i++)
        {
            var turn = Turn(0, 60 * i);
            var out1 = V(0, 0.03f, 0.13f).Turned(turn).Turned(rig.Body);
            s.Part().Cone(rig.Hips + out1, rig.Hips + (V(0, -0.11f, 0.175f).Turned(turn)).Turned(rig.Body), 0.055f, 0.065f, Red);
        }
        Belt(s, hero, Gold, Gold);
        foreach (var (arm, side) in ((Limb, int)[])[(rig.RightArm, -1), (rig.LeftArm, 1)])
        {
            s.Part()
                .Box(
                    arm.Root + V(side * 0.05f, 0.01f, 0).Turned(rig.ChestTurn),
                    V(0.035f, 0.09f, 0.095f),
                    Red,
                    0.02f,
                    System.Numerics.Quaternion.Concatenate(Turn(0, 0, side * 24), rig.ChestTurn)
                );
            s.Part().Box(arm.Root + V(side * 0.085f, -0.075f, 0).Turned(rig.ChestTurn), V(0.035f, 0.018f, 0.1f), Gold, 0.01f, rig.ChestTurn);
        }
    }
}
