namespace Emberway;

/// <summary>The fight is won: a cheer, the news of it, and on to the results or to the next floor.</summary>
public partial class BossHandler
{
    const int FinalBossId = 119;
    const float StopDistance = 0.5f;

    IEnumerator FinalBossEndingCR()
    {
        var fanfare = Audio.PlaySound(SoundFXType.BattleVictoryFanfare);
        Hero?.PlayForwardCheer(fanfare, null);
        yield return Seconds(fanfare);
        Audio.PlayMusic(monsterDef.id == FinalBossId ? MusicType.FinalBossDefeat : MusicType.VictoryFanfare);
        TellVictory();
        ReleaseClicks();
        // Behind a door the road still waits to be finished.
        if (!Map.OnDetour && Game.currentStats is { } run)
            run.showedAreaComplete = true;
        Hero?.specialAttack.ResetSpecial();
        var invites = UI.CanShowGamePromo();
        if (Game.CanShowRaidAdOpportunity())
            yield return OfferRaidAdvertCR(invites);
        if (invites)
            yield return InviteCR();
        GoOn();
    }

    void TellVictory()
    {
        if (OnBossDeath is not { } listeners)
            return;
        Game.currentBoss = null;
        if (!meleeDamageReceived)
            PlayerManager.playerAchievements.ModProgress(Achieve.ItsJustforLooks, 1);
        listeners();
    }

    /// <summary>The wheel first; who keeps passing it by sees an advert after all.</summary>
    static IEnumerator OfferRaidAdvertCR(bool invites)
    {
        if (Game.OffersWheel())
        {
            yield return null;
            yield return Wait.While(UI.IsShowingPopup);
            if (
                invites
                || MapRaids.CurrentCompletion is not { } raid
                || raid.currentAdWatchSkips < PlatformManager.saveData?.playerData.liveOpsInst?.raid?.skippedAdWheelsInterstitial
                || !Game.ForceInterstitial()
            )
                yield break;
            raid.currentAdWatchSkips = 0;
            yield return null;
        }
        else if (!invites && Game.ForceInterstitial())
        {
            Hero?.StopWalking(StopDistance);
            yield return null;
        }
    }

    static IEnumerator InviteCR()
    {
        Hero?.StopWalking(StopDistance);
        yield return UI.TryShowingGamePromoCR();
        Game.canShowGamePromo = false;
    }

    void GoOn()
    {
        if (Game.currentStartGameParams is not { type: StartGameType.Raid } raid)
        {
            if (Game.InDungeon)
            {
                PlayerManager.EndDungeon(Game.currentDungeon!.def.dungeonId, true);
                return;
            }
            if (Game.InRush)
            {
                Rushes.Complete(null);
                return;
            }
            UI.ShowSubScreenGrades(Game.currentStats?.areaStats);
            return;
        }
        // The floor's own record stays as it is.
        raid.difficulty = new AreaDifficulty { difficulty = raid.difficulty?.difficulty ?? default, monsterLevel = monster.level };
        Game.InitiateGameLaunchSequence(raid, 1);
    }
}
