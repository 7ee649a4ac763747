namespace Emberway;

/// <summary>
/// After the victory: everything that it brings is saved at once. Then the hero cheers, the victory is announced, and the results or the next floor follow.
/// </summary>
public partial class BossHandler
{
    const int FinalBossId = 119;
    const float StopDistance = 0.5f;

    /// <summary>The results open up to a quarter of a minute later, and the game may be closed before that.</summary>
    void SettleVictory()
    {
        if (!meleeDamageReceived)
            PlayerManager.playerAchievements.ModProgress(Achieve.ItsJustforLooks, 1);
        Hero?.CountVictory();
        if (Game.currentStartGameParams?.type == StartGameType.Raid)
            Game.SyncRaidProgress();
        else if (Game.currentDungeon is { } dungeon)
            PlayerManager.SettleDungeon(dungeon, completed: true);
        else if (Game.InRush)
            Rushes.Settle(completed: true, died: false);
        // After a boss behind a door, the road still has to be finished.
        else if (!Map.OnDetour)
            AreaRewards.Settle(Game.currentStats?.areaStats);
    }

    IEnumerator FinalBossEndingCR()
    {
        var fanfare = Audio.PlaySound(SoundFXType.BattleVictoryFanfare);
        Hero?.PlayForwardCheer(fanfare, null);
        yield return Seconds(fanfare);
        Audio.PlayMusic(monsterDef.id == FinalBossId ? MusicType.FinalBossDefeat : MusicType.VictoryFanfare);
        TellVictory();
        ReleaseClicks();
        // After a boss behind a door, the road still has to be finished.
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
        listeners();
    }

    /// <summary>Offers the prize wheel first; players who keep declining it see an advert instead.</summary>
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
        // The floor's original data isn't changed.
        raid.difficulty = new AreaDifficulty { difficulty = raid.difficulty?.difficulty ?? default, monsterLevel = monster.level };
        Game.InitiateGameLaunchSequence(raid, 1);
    }
}
