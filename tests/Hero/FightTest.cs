using System.Numerics;

namespace Emberway.Tests.Hero;

/// <summary>The hero stands still, and monsters stand where a test places them.</summary>
public abstract class FightTest : RoadTest
{
    protected FightTest() => hero.StopWalking(0);

    protected Monster Put(float x, float y, float health = 1000) => PutMonster(hero, x, y, health);

    public static Monster PutMonster(Player hero, float x, float y, float health = 1000)
    {
        var def = new MonsterDef
        {
            id = 900,
            hp = health,
            aiType = MonsterAIType.None,
            offsets = new MonsterOffsets { colliderRadius = 0.2f },
        };
        return ActorFactory.CreateMonster(def, 10, 1, hero.Transform.Position + new Vector3(x, y, 0), canBeElite: false)!;
    }
}
