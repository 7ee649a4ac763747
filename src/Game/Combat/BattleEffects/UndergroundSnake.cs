namespace Emberway;

/// <summary>One of the snakes: it shakes the ground, waits under its target and bites.</summary>
public sealed class UndergroundSnake : BattleEffect
{
    const float Arrived = 0.01f;

    static RisingSerpentData Data => Defs.risingSerpentData;

    readonly Living<Monster> victim;
    readonly bool shakes;
    MonsterHold? hold;
    Vector2 place;
    Vector2 lastPuff;
    Vector2 lastRock;
    bool arrived;
    float burstWait = Data.spikeBurstWait;
    float damageWait = Data.spikeDamageWait;

    public UndergroundSnake(Player playerSource, int level, Vector2 start, Monster victim, bool shakes, bool fromWeaponSpecial)
        : base(playerSource, level, fromWeaponSpecial)
    {
        (this.victim, this.shakes) = (victim, shakes);
        place = lastPuff = lastRock = start;
        finalDamageData = GetGrownDamage(Data.spikeDamage);
    }

    Vector2 BurstPlace => place + Data.spikeBurstPos;

    public override void Tick(float dt)
    {
        if (!arrived)
        {
            Crawl(dt);
        }
        else if (burstWait > 0)
        {
            if (Game.DecrementTimer(ref burstWait, dt))
                Game.CreateGenEffect(BurstPlace, GenEffectType.SnakeBurstFG);
        }
        else if (Game.DecrementTimer(ref damageWait, dt))
        {
            hold?.Release();
            Game.DamageMonstersInRadius(BurstPlace, finalDamageData!);
            dead = true;
        }
    }

    /// <summary>The snake stops where its target dies.</summary>
    void Crawl(float dt)
    {
        if (victim.Value is { } target && target.IsAlive())
        {
            var goal = target.Position.Vec2() + Data.gotoOffset;
            place = place.MoveTowards(goal, Data.spikeMoveSpeed * dt);
            var left = Vector2.Distance(place, goal);
            if (left < Data.constrainMonsterDist)
                hold ??= new MonsterHold(target);
            Churn();
            if (left > Arrived)
                return;
        }
        arrived = true;
        Game.CreateGenEffect(BurstPlace, GenEffectType.SnakeBurstBG);
    }

    void Churn()
    {
        if (Vector2.Distance(place, lastRock) > Data.spikeRockDist)
        {
            Game.CreateGenEffect(place.RandomXYOffset(Data.spikeRockSpawnOffset.X, Data.spikeRockSpawnOffset.Y), GenEffectType.UndergroundSnake);
            lastRock = place;
        }
        if (Vector2.Distance(place, lastPuff) <= Data.spikeEffectDist)
            return;
        Game.CreateRandomPebble(new Vector3(place, 0), 1);
        Game.CreateLargeDustParticles(1, place, place.AddY(-1), 0.5f);
        if (shakes)
            CameraController.TinyScreenShake();
        lastPuff = place;
    }

    public override void Cleanup() => hold?.Release();
}
