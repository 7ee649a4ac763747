using System.Numerics;

namespace Emberway.Tests.Hero;

/// <summary>Every weapon can break whatever stops the hero, because the run would never end otherwise.</summary>
public sealed class ObstructionTests : RoadTest
{
    static readonly GearSubtype[] weapons = [GearSubtype.Sword, GearSubtype.Staff, GearSubtype.Axe, GearSubtype.Dagger, GearSubtype.Spear, GearSubtype.Rod];

    public static TheoryData<ObstacleType> Obstacles => [ObstacleType.RockSmall, ObstacleType.RockMed, ObstacleType.RockLarge, ObstacleType.Stalagmites];

    /// <summary>On a bend the hero runs into the obstacle from the side, so that it is beside the hero.</summary>
    [Theory]
    [MemberData(nameof(Obstacles))]
    public void Every_weapon_can_destroy_every_obstacle_that_stops_the_hero(ObstacleType type)
    {
        var held = new List<string>();
        foreach (var weapon in weapons)
        {
            Wield(weapon);
            foreach (var (side, ahead) in ((float, float)[])[(0, 0.9f), (-0.9f, 0.9f), (0.9f, 0.9f), (-0.9f, -0.9f), (0.9f, -0.9f)])
            {
                var obstacle = Game.CreateObstacle(type, hero.NeckPos);
                var size = obstacle.curDef!.unWalkableSize / 2;
                obstacle.Transform.Position = new Vector3(hero.NeckPos + new Vector2(side, ahead) * size - obstacle.curDef.unWalkableOffset, 0);
                obstacle = Replace(obstacle, type);
                Assert.Equal(1, Game.ObstacleSpeedModifier(hero.NeckPos));
                for (var swings = 0; swings < 20 && obstacle.curHeath > 0; swings++)
                {
                    hero.UseWeapon();
                    for (var steps = 0; steps < 30 && obstacle.curHeath > 0; steps++)
                    {
                        Step();
                        Game.UpdateObstacles(Game.dt);
                    }
                }
                if (obstacle.curHeath > 0)
                    held.Add($"{weapon} at {side} {ahead}");
                Game.ClearObstacles();
            }
        }
        Assert.True(held.Count == 0, $"{type} stops him for ever: {string.Join(", ", held)}");
    }

    static Obstacle Replace(Obstacle old, ObstacleType type)
    {
        var place = old.Position;
        Game.ClearObstacles();
        return Game.CreateObstacle(type, place);
    }

    void Wield(GearSubtype subtype)
    {
        var def = DefManager.GetGearDefsOfType(GearType.Weapon).First(def => def.subtype == subtype && def.enabled);
        var gear = PlayerManager.GetGearById(def.id);
        if (gear is null)
            PlayerManager.AddGearInstance(gear = DefManager.GenerateGearInstance(def, Rarity.Basic, 10));
        PlayerManager.CurrentClassInst!.Equip(gear.GetEquipSlotType(), 0, def.id);
        hero.Init(PlayerManager.CurrentClassInst);
        hero.Reset();
        hero.StopWalking(0);
        hero.attackChainsToPickFrom.Clear();
        Step();
    }
}
