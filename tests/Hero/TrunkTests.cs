using System.Numerics;

namespace Emberway.Tests.Hero;

public sealed class TrunkTests : RoadTest
{
    const int Unknown = 301;

    [Fact]
    public void A_trunk_takes_gear_and_chests_home_and_leaves_what_the_bags_cant_hold()
    {
        hero.StopWalking(0);
        var run = Game.currentStats!;
        var trunk = Game.CreateTrunk(new TrunkNC(), hero.Position + new Vector2(1, 2));
        run.AddLoot(new CurrencyLoot());
        Wait(trunk, 1);
        Assert.Equal(TrunkState.Idle, trunk.state);

        var gear = new GearInstance { gearDefId = Unknown }.Init();
        var chest = new ChestInst { id = 77 };
        run.AddLoot(gear);
        run.AddLoot(chest);
        CutSceneManager.cutSceneActiveOrSuspended = true;
        Wait(trunk, 1);
        Assert.Equal(TrunkState.Idle, trunk.state);
        CutSceneManager.cutSceneActiveOrSuspended = false;
        Until(() => Updated(trunk).state == TrunkState.CanRecieveItems, 3);
        Until(() => Updated(trunk).state == TrunkState.Closed, 8);
        Assert.Equal((2, 0), (trunk.totalSecured, trunk.totalIncomingGear));
        Assert.NotNull(PlayerManager.GetGearById(Unknown));
        Assert.Same(chest, PlayerManager.GetChestInst(77));
        Assert.Empty(run.collectedLoot);
        Assert.Equal(3, run.numSecuredLoot);
    }

    void Wait(Trunk trunk, float seconds)
    {
        for (var left = seconds; left > 0; left -= Game.dt)
        {
            Step();
            Updated(trunk);
        }
    }

    static Trunk Updated(Trunk trunk)
    {
        Game.UpdateTrunks(Game.dt);
        Game.UpdateLootDroplets(Game.dt);
        return trunk;
    }
}
