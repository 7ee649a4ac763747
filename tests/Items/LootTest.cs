using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.Items;

/// <summary>The hero stands on a road, where loot drops, bounces, flies and is collected.</summary>
public abstract class LootTest : Hero.RoadTest
{
    protected LootTest() => hero.StopWalking(0);

    protected static Item Entry(LootItemTypes type, int weight) => new() { type = type, itemWeight = weight };

    protected static LootTable Table(string name, params Item[] items) =>
        new()
        {
            name = name,
            reqMonsterLevel = false,
            reqRandomTierRoll = false,
            items = [.. items],
        };

    /// <summary>Replaces all loot tables with these.</summary>
    protected static void Use(params LootTable[] tables)
    {
        Game.lootTableData = new LootTableData { tables = [.. tables] };
        Game.lootTableData.Init();
    }

    protected static Vector3 Ahead(float distance) => Game.player.Transform.Position + new Vector3(0, distance, 0);

    protected void Pass(float seconds)
    {
        for (var left = seconds; left > 0; left -= Clock.StepLength)
        {
            Input.BeginStep();
            Step();
            Game.UpdateLootDroplets(Game.dt);
        }
    }

    protected void PassUntil(Func<bool> holds, float seconds = 10)
    {
        for (var left = seconds; !holds(); left -= Clock.StepLength)
        {
            Assert.True(left > 0, $"Nothing came of it in {seconds} s. {string.Join(" | ", complaints)}");
            Pass(Clock.StepLength);
        }
    }
}
