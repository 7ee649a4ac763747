namespace Emberway;

/// <summary>
/// The hero has fallen. What he carries may raise him by itself; else the player is asked; else the run ends. All of it belongs to the
/// run: whatever ends that first ends this too.
/// </summary>
public sealed partial class Game
{
    /// <summary>The next revive comes from above, and not from the ember.</summary>
    public static bool angelicRevive;

    /// <summary>The picture closes over the fallen hero; the HUD waits with its leaving until the results are asked for.</summary>
    public static bool gameOverInTransition;

    public static void StartGameOverTransition() => StartRunCR(GameOverTransitionCR());

    static IEnumerator GameOverTransitionCR()
    {
        angelicRevive = false;
        yield return RunSeconds(1);
        // A road that is only looked at has nobody to ask.
        if (ScreenHUD.instance.OrNone() is not { } hud)
            yield break;
        if (!TryRevivingByItself(hud))
            yield return OfferReviveCR(hud);
        if (hud.revived && hud.reviveHealthAmount > 0)
        {
            yield return GetUpCR(hud);
            yield break;
        }
        yield return LoseLootCR();
        var endsByItself = false;
        EndModeAfterDeath(ref endsByItself);
        if (!endsByItself)
            yield return CloseOverHeroCR(hud);
    }

    /// <summary>Seconds of the run: a pause stops them.</summary>
    static Wait RunSeconds(float seconds) => Wait.SecondsWhile(seconds, NotPaused);

    static IEnumerator OfferReviveCR(ScreenHUD hud)
    {
        if (SpawnLootDroplets() > 0)
            yield return RunSeconds(3);
        yield return hud.ShowReviveUICR();
        while (hud.showingReviveUI)
        {
            if (NotPaused())
                hud.UpdateSkipTimer();
            yield return null;
        }
        var revived = hud.revived && hud.reviveHealthAmount > 0;
        if (!revived)
            yield return hud.KillUnclaimedGearDroplets();
        UI.CloseActiveSubscreenOrPopup();
        yield return hud.HideReviveUICR();
        if (revived)
            yield break;
        hud.hideDamageFlasher = true;
        if (currentStartGameParams?.type != StartGameType.Raid || !RaidHasWheel)
            yield break;
        ShowRewardWheel();
        yield return Wait.While(UI.IsShowingPopup);
    }

    static IEnumerator GetUpCR(ScreenHUD hud)
    {
        Audio.FadeOutMusic(Def.audioData.revivingFadeOutDuration);
        yield return angelicRevive ? player.AngleicReviveCR(hud.reviveHealthAmount) : player.EmberReviveCR(hud.reviveHealthAmount);
        ReturnLootDroplets();
        Audio.CrossFadeBack(Def.audioData.revivedResumeFadeInDuration, false);
        hud.CleanUpUnclaimedGearDroplets();
    }

    /// <summary>What was at stake goes up in dust, piece by piece.</summary>
    static IEnumerator LoseLootCR()
    {
        for (var i = 0; i < lootDroplets.Count; i++)
        {
            var droplet = lootDroplets[i];
            droplet.SetDeathPalette();
            droplet.Die();
            CountLost(droplet.lootDrop);
            Audio.PlaySound(SoundFXType.MinigameChestPoof, Def.dropletDefs.chestDeathPitchOffset * i);
            CreateGenEffect(droplet.Transform.Position.Vec2().AddY(0.1f), GenEffectType.LargeDust);
            yield return RunSeconds(VANISH_LOST_GEAR_TIME);
        }
        if (lootDroplets.Count > 0)
            yield return RunSeconds(0.75f);
    }

    static void CountLost(ILootDrop? drop)
    {
        if (drop is GearInstance)
            currentStats!.sessionStats.gearLost++;
        else if (drop is ChestInst)
            currentStats!.sessionStats.chestsLost++;
    }

    /// <summary>The picture closes around him, he glows once, and is gone.</summary>
    static IEnumerator CloseOverHeroCR(ScreenHUD hud)
    {
        const float glowTime = 0.8f, fadeTime = 0.5f;
        Audio.PlayMusic(MusicType.GameOver);
        SwapInDisplayChar();
        gameOverInTransition = true;
        Audio.PlaySound(SoundFXType.BattleGameOver);
        yield return hud.CloseOnHeroCR();
        Audio.PlaySound(SoundFXType.BattlePlayerEmber);
        if (displayPlayer.Exists())
            yield return displayPlayer.FlashPlayer(Vector4.Zero, Vector4.One, glowTime, Def.curves.playerGameOverGlow);
        yield return hud.FadeToBlackCR(fadeTime);
        player.SetShadowLocalY(Player.SHADOW_DEFAULT_LOCAL_Y);
        hud.CleanUpUnclaimedGearDroplets();
        EndGame(BattleSessionEndType.Death, false, UISubType.None, false);
    }
}
