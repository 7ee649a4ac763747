namespace Emberway;

/// <summary>The hero arrives at the boss, and the fight begins.</summary>
public partial class BossHandler
{
    const int QueenId = 10;

    /// <summary>The entrance is over. Before that the boss neither acts nor takes damage.</summary>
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

    /// <summary>The hero has died.</summary>
    protected virtual void OnPlayerDeath()
    {
        if (inIntro)
            Game.playerCanUseInput = true;
        EndCurrentState();
        StopRoutines();
    }

    /// <summary>An entrance that the hero's death has cut short is not played again, but it counts.</summary>
    protected virtual void OnPlayerRevive()
    {
        StartFightCR(ReturnToFightCR());
    }

    /// <summary>What is still being said is heard to its end first.</summary>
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
