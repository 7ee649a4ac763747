namespace Emberway;

/// <summary>The boss's death and what follows it.</summary>
public partial class BossHandler
{
    bool ended;
    bool enteredDeath;

    static void KillCompany() => ActorFactory.KillAllActiveMonsters(other => !other.IsBoss);

    void Died()
    {
        Audio.FadeOutMusic();
        EndCurrentState();
        monster.Died();
        monster.DestroyHPBar();
        monster.orvSprite.Highlight(bossDef.onDeathHighlight);
        if (LiveOps.RaidActive)
            SpecialEventCompletion.Instance?.AddDailyActivityProgress(ActivityType.DefeatXRaidBosses, 1);
        Audio.PlaySequence(SoundSequenceType.BattleBossFinalHit);
        ScreenHUD.instance.OrNone()?.ShowBossHPBar(false);
        ScreenHUD.instance.OrNone()?.InsistOnElementBits(ScreenHUD.SHOW_NOTHING);
        ProtectHero();
        KillCompany();
        Hero?.PlayCheerAnimation();
        StopRoutines();
        _invincible = true;
        monster.RemoveAllStatusEffects();
        OnDeath(monster);
        (died, stateChangingActive) = (true, false);
        SettleVictory();
    }

    /// <summary>After the victory the hero can't die any more. Positive effects stay until the hero is back on the road.</summary>
    static void ProtectHero()
    {
        if (Hero is not { } hero)
            return;
        hero.Invincible = true;
        if (Map.OnDetour)
            hero.RemoveAllNegativeStatusEffects();
        else
            hero.RemoveAllStatusEffects();
    }

    /// <summary>Enters the boss's last state. It can't be refused, and is entered only once.</summary>
    protected void EnterDeathState(int id)
    {
        if (enteredDeath)
            return;
        // The boss may have blocked state changes for a moment, for example after a revival.
        enteredDeath = stateChangingActive = true;
        StopRoutines();
        EndCurrentState();
        stateChangingActive = false;
        monster.orvAnimator.onFinished = null;
        if (totalStates.TryGetValue(id, out currentState))
            EnteredState(currentState);
        else
            EndFight();
    }

    /// <summary>Enters the death state, which ends the fight. Without such a state the fight ends at once.</summary>
    protected virtual void OnDeath(Monster fallen) => EnterDeathState(bossDef.DeathStateId);

    protected void EndFight()
    {
        if (ended)
            return;
        ended = true;
        if (Hero is { } hero)
            hero.encounteredAndFacingBoss = false;
        if (Game.currentStats is { } run)
            run.tryShowingRateUs = true;
        StartFightCR(FinalBossEndingCR());
    }
}
