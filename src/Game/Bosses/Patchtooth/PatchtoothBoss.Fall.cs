/*
 * Plays the boss's death through to the end of the fight. OnDeath only switches to the death
 * state; DeathSequence starts the coroutine, in which each yield holds back the next step. Player
 * input is off from the start of the coroutine until just before EndFight.
 */
namespace Emberway;

/// <summary>He staggers to the middle of the picture, swells and bursts.</summary>
public sealed partial class PatchtoothBoss
{
    const float BurstTime = 4;
    const float BurstPause = 0.2f;
    const float BurstRadius = 1.2f;

    protected override void OnDeath(Monster fallen) => EnterDeathState(DEATH_ID);

    public void DeathSequence()
    {
        HoldClicksBack();
        StartCR(DeathSequenceCR());
    }

    IEnumerator DeathSequenceCR()
    {
        // Death can come in the middle of a leap, so size, colours and shadow are put right first.
        StandOnGround();
        Game.playerCanUseInput = false;
        ActorFactory.KillAllActiveMonsters(other => other != monster && other.IsAlive());
        PlayAnimationFromStart(WALK);
        yield return GoToPosCR(CameraController.worldBounds.Center, true);
        Audio.PlaySound(SoundFXType.BossPatchToothDie);
        yield return PlayAnimationCR(JUMP_START);
        PlayAnimationFromStart(JUMP_LOOP);
        yield return Seconds(data.deathCharge);
        Audio.PlaySound(SoundFXType.BossDeath);
        Game.player.PlayAnimForTime(Game.Def.bossKillPlayerCheerTime, Player.ANIM_CHEER, null);
        monster.PlayPaletteAnim(Game.Def.animPaletteDefs.redYellowAnim, -1);
        yield return Seconds(0.2f);
        // Started without yield, so the explosions go on while the fade below runs.
        StartFightCR(Game.SpawnGeneffectsInRadiusCR(GenEffectType.PerkExplosion, monster.BodyPos.Vec2(), BurstRadius, BurstTime, BurstPause, BurstPause, CameraController.MediumScreenShake));
        yield return Seconds(0.4f);
        monster.ShowShadow(false);
        yield return Utils.TweenRoutines.Fade(monster.spriteRenderer, 1, 0, BurstTime);
        monster.orvAnimator.Stop();
        monster.spriteRenderer.Sprite = null;
        Game.playerCanUseInput = true;
        EndFight();
    }
}
