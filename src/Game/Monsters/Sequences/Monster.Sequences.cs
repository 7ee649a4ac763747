namespace Emberway;

/// <summary>Long special attacks as routines. They run only while monsters are ticked, and clean up however they end.</summary>
public sealed partial class Monster
{
    const int MostTiersReaped = 5;
    const float NearCompanion = 3;

    IEnumerator? sequence;
    Monster[]? companions;

    void StartSequence(IEnumerator steps)
    {
        BreakOffSequence();
        sequence = steps;
        StepSequence();
    }

    void StepSequence()
    {
        if (sequence is { } playing && !playing.MoveNext() && sequence == playing)
            sequence = null;
    }

    /// <summary>Stops the running sequence and executes its clean-up code.</summary>
    void BreakOffSequence()
    {
        var broken = sequence as IDisposable;
        sequence = null;
        broken?.Dispose();
    }

    void ResetSequences()
    {
        BreakOffSequence();
        inSummonCycle = inSpecial = false;
        companions = null;
    }

    void TryForSpecial()
    {
        switch (monsterDef.id)
        {
            case MonsterDefs.ID_CRUEL_DRAGON or MonsterDefs.ID_RUIN_DRAGON:
                inSpecial = true;
                StartSequence(DragonSpecialCR());
                break;
            case MonsterDefs.ID_REAPER when ChooseVictims() is { Count: > 0 } victims:
                inSpecial = true;
                StartSequence(ReaperSpecialCR(victims));
                break;
        }
        if (inSpecial)
            specialCooldown = monsterDef.specialData.cooldown;
    }

    List<Monster> ChooseVictims()
    {
        var tiers = 0;
        return ActorFactory.currentOnScreenMonsters.FindAll(monster =>
        {
            var tier = monster.monsterDef.tier;
            if (monster.monsterDef.id == MonsterDefs.ID_REAPER || tier > monsterDef.tier || tiers + (int)tier > MostTiersReaped)
                return false;
            tiers += (int)tier;
            return true;
        });
    }

    IEnumerator DragonSpecialCR()
    {
        var (cycling, over) = (false, false);
        try
        {
            PlaySpecial(() => cycling = true);
            while (!cycling)
                yield return null;
            for (var left = monsterDef.specialData.cycleTime; left > 0; left -= _dt)
                yield return null;
            TryPlayAnimation(MonsterAnimations.SPECIAL_END, () => over = true);
            while (!over)
                yield return null;
            TryPlayAnimation(MonsterAnimations.IDLE);
        }
        finally
        {
            inSpecial = false;
            DoneDoingAction();
        }
    }

    /// <summary>Plays the start clip of the special attack and then its looping clip, which lasts until another clip is played.</summary>
    void PlaySpecial(Action cycling) => TryPlayAnimation(MonsterAnimations.SPECIAL_START, () =>
        {
            TryPlayAnimation(MonsterAnimations.SPECIAL_CYCLE);
            cycling();
        });

    IEnumerator ReaperSpecialCR(List<Monster> victims)
    {
        using var reaping = new Reaping(this, victims);
        while (reaping.Step(_dt))
            yield return null;
    }

    void TryForSummoningSequence()
    {
        if (monsterDef.summonCycle != MonsterSummon.ReaperSummon || ActorFactory.currentMonsterSummonSequences.Contains(MonsterSummon.ReaperSummon))
            return;
        companions ??= new Monster[2];
        if (!ActorFactory.TryGetActiveMonsterCollection(companions, MayJoinSummons))
            return;
        ActorFactory.currentMonsterSummonSequences.Add(MonsterSummon.ReaperSummon);
        StartSequence(ReaperSummonSequenceCR());
    }

    bool MayJoinSummons(Monster other) =>
        other != this
        && other.monsterDef.id == monsterDef.id
        && other is { inSummonCycle: false, summonCooldown: <= 0 }
        && !other.IsPrevented
        && Vector3.Distance(other.Transform.Position, Transform.Position) < NearCompanion;

    bool IsPrevented => positionContrained || inSolarFlare || isPlayingInstantKOEffect;

    IEnumerator ReaperSummonSequenceCR()
    {
        using var summons = new ReaperSummons(this, companions!);
        while (summons.Step(_dt))
            yield return null;
    }
}
