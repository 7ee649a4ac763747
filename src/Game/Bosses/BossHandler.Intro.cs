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

    /// <summary>An intro that was interrupted by the hero's death isn't played again, but counts as finished.</summary>
    protected virtual void OnPlayerRevive()
    {
        StartFightCR(ReturnToFightCR());
    }

    /// <summary>Waits for running dialogues to end.</summary>
    IEnumerator ReturnToFightCR()
    {
        if (DialogueTreeManager.dialogueActive)
            yield return Wait.While(() => DialogueTreeManager.dialogueActive);
        if (inIntro)
            FinishIntro();
        yield return BecomeVulnerableCR();
    }

    IEnumerator BecomeVulnerableCR()
    {
        yield return Seconds(1);
        _invincible &= !playedIntro || died;
    }
}
