namespace Emberway;

/// <summary>A boss's death, and what follows it.</summary>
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
    }

    /// <summary>After the victory the hero can't die any more. Good effects stay until the hero is back on the road.</summary>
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

    /// <summary>The boss's last state. Nothing can refuse it, and it comes once.</summary>
    protected void EnterDeathState(int id)
    {
        if (enteredDeath)
            return;
        // A boss may have held its states back for a moment, such as after a revival.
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

    /// <summary>Into the last show, which ends the fight. Without one the fight is over at once.</summary>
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
