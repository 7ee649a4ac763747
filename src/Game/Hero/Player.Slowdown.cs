namespace Emberway;

/// <summary>Monsters close to the hero slow the run, the longer the more.</summary>
public sealed partial class Player
{
    const float EngagementDistance = 3;

    float currentMonsterSlowTick;

    /// <summary>The part of the full speed that monsters take; asked once a step.</summary>
    float GetMonsterModifier(float dt)
    {
        // Monsters stand still there, and the hero may be unable to reach them.
        if (OnSpecialNode)
            return 0;
        currentMonsterSlowTick -= dt;
        var grows = currentMonsterSlowTick <= 0;
        if (grows)
            currentMonsterSlowTick = Game.Def.monsterSlowdownTick;
        var sum = 0f;
        foreach (var monster in ActorFactory.activeMonsterList)
        {
            // Who sleeps beside the road holds nobody up: some can't be reached from it.
            if (monster.IsAlive() && !monster.innocent)
                sum += SlowdownBy(monster, grows);
        }
        return MathF.Min(sum, Game.Def.monsterSlowdownMax);
    }

    float SlowdownBy(Monster monster, bool grows)
    {
        var distance = Vector2.Distance(monster.Position.Vec2(), CenterPos);
        var slow = 0f;
        if (distance < Radius + monster.monsterDef.slowdownRadius)
        {
            if (!monster.applyingPlayerSlow)
                BeginSlowdown(monster);
            if (grows)
                monster.currentNormalSlow = MathF.Min(monster.currentMaxSlow, monster.currentNormalSlow + monster.currentTickSlow);
            slow = monster.currentNormalSlow;
        }
        else if (monster.applyingPlayerSlow)
        {
            monster.applyingPlayerSlow = false;
            monster.currentTickSlow = 0;
            monster.engageMentZoneActive = true;
        }
        return monster.engageMentZoneActive && distance < EngagementDistance ? slow + monster.currentEngagementSlow : slow;
    }

    void BeginSlowdown(Monster monster)
    {
        var gap = monster.level - GetLevel();
        monster.applyingPlayerSlow = true;
        monster.currentNormalSlow = monster.monsterDef.slowdownTickAmount;
        monster.currentTickSlow = monster.monsterDef.slowdownTickAmount * (1 + DefManager.GetMonsterSlowdownTickMultiplier(gap));
        monster.currentMaxSlow = monster.monsterDef.playerSlowdownAmount * (1 + DefManager.GetMonsterSlowdownMultiplier(gap));
    }
}
