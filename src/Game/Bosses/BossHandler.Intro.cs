namespace Emberway;

/// <summary>The hero's arrival and the start of the fight.</summary>
public partial class BossHandler
{
    const int QueenId = 10;

    /// <summary>True when the intro is over. Before that, the boss neither acts nor takes damage.</summary>
    public bool playedIntro;

    bool inIntro;

    public void PlayIntro()
    {
        if (Hero is { } hero)
            hero.playFootStepSFX = false;
        StartCR(PlayIntroCR());
    }

    IEnumerator PlayIntroCR()
    {
        inIntro = true;
        if (monsterDef.id == QueenId && !PlayerManager.monsterMastery.HasSeenMonster(QueenId))
            MetricManager.Submit(MetricType.ProgressGoblinQueenMeet);
        Game.playerCanUseInput = false;
        ScreenHUD.instance.OrNone()?.ShowBossHPBar(true);
        ScreenHUD.instance.OrNone()?.ShowLargeShoutout(monsterDef.Name, null, null, false);
        Audio.PlaySound(bossDef.call);
        yield return IntroCR();
        FinishIntro();
    }

    protected virtual IEnumerator IntroCR()
    {
        yield return null;
    }

    protected virtual void FinishIntro()
    {
        inIntro = false;
        Game.playerCanUseInput = true;
        if (monsterDef.bossMusic != MusicType.NONE)
            Audio.PlayMusic(monsterDef.bossMusic);
        ScreenHUD.ShowRun(true);
        playedIntro = true;
        _invincible = false;
    }

    /// <summary>Called when the hero has died.</summary>
    protected virtual void OnPlayerDeath()
    {
        if (inIntro)
            Game.playerCanUseInput = true;
        EndCurrentState();
        StopRoutines();
    }

    Routine? returning;

    void PlayerRevived()
    {
        returning?.Stop();
        returning = StartFightCR(ReturnToFightCR());
    }

    /// <summary>
    /// The boss waits until the player has read what is being said. An intro that was interrupted by the hero's death isn't played again, but counts as
    /// finished.
    /// </summary>
    IEnumerator ReturnToFightCR()
    {
        yield return Wait.While(() => PopupDialog.IsOpenOrComing || !IsHeroAlive);
        if (inIntro)
            FinishIntro();
        OnPlayerRevive();
        yield return Seconds(1);
        _invincible &= !playedIntro || died;
    }

    /// <summary>Called when a revived hero can fight again.</summary>
    protected virtual void OnPlayerRevive() { }
}
