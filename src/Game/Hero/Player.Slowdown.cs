namespace Emberway;

/// <summary>Nearby monsters slow the hero, and more so the longer they are near.</summary>
public sealed partial class Player
{
    const float EngagementDistance = 3;

    float currentMonsterSlowTick;

    /// <summary>The reduction of the speed by monsters; called once a step.</summary>
    float GetMonsterModifier(float dt)
    {
        // At special nodes monsters stand still, and the hero may be unable to reach them.
        if (OnSpecialNode)
            return 0;
        currentMonsterSlowTick -= dt;
        var grows = currentMonsterSlowTick <= 0;
        if (grows)
            currentMonsterSlowTick = Game.Def.monsterSlowdownTick;
        var sum = 0f;
        foreach (var monster in ActorFactory.activeMonsterList)
        {
            // Sleeping monsters beside the road don't slow the hero: some are out of reach.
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
