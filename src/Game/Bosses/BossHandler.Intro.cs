namespace Emberway;

/// <summary>The hero stands before him, and the fight is opened.</summary>
public partial class BossHandler
{
    const int QueenId = 10;

    /// <summary>The entrance is over. He does nothing and takes nothing before that.</summary>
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

    /// <summary>The hero has fallen.</summary>
    protected virtual void OnPlayerDeath()
    {
        if (inIntro)
            Game.playerCanUseInput = true;
        EndCurrentState();
        StopRoutines();
    }

    /// <summary>An entrance that his death has cut short is not played again, but it counts.</summary>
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
