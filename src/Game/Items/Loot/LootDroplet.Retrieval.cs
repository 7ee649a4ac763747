/*
 * Plays the scene in which the hero lifts a find. ShowItemRetrievedCR stops the droplet's own
 * movement, pauses the run for LiftCR, and then calls onFinished and lets the droplet die. LiftCR
 * goes through rising, staying and ending, and HoldCR times each step and ticks the animations by
 * hand. ShowFishCR adds a delay and the popup for the fish.
 */
namespace Emberway;

/// <summary>Finding something rare: the run is paused, and the hero holds the item up.</summary>
public sealed partial class LootDroplet
{
    const float RiseSeconds = 0.5f;
    const float StaySeconds = 0.9f;
    const float SoundDelay = 0.25f;
    const float FishPopupDelay = 1;

    public IEnumerator ShowItemRetrievedCR(Action? onFinished)
    {
        var hero = Game.player;
        // Without a hero the scene ends here, and neither onFinished nor Die is called.
        if (!hero.Exists())
            yield break;
        Hold();
        // The using and the finally bind the pause and the flag to the lift, so both are also
        // undone if the routine is disposed halfway.
        using (Game.Pause("item retrieved"))
        {
            CmpTopInfo.itemRetrieveInProcess = true;
            try
            {
                yield return LiftCR(hero);
            }
            finally
            {
                CmpTopInfo.itemRetrieveInProcess = false;
            }
        }
        // Runs after the pause of this scene has been released, and before the droplet starts to
        // die.
        onFinished?.Invoke();
        Die();
    }

    IEnumerator ShowFishCR(FishInstance fish)
    {
        yield return ShowItemRetrievedCR(null);
        yield return Wait.Seconds(FishPopupDelay);
        UI.ShowCaughtAFishPopup(fish);
    }

    IEnumerator LiftCR(Player hero)
    {
        Icon_T.LocalRotation = 0;
        Icon_SpriteRenderer.SortingLayer = WorldSortingLayers.TilemapOver.ToSortingLayer();
        hero.PlayAnimation("item_cheer_start", true);
        var top = new Vector3(hero.HeadPos.AddY(Icon_SpriteRenderer.Bounds.Size.Y / 2), 0);
        Routines.Start(Utils.TweenRoutines.Move(Transform, Transform.Position, top, RiseSeconds), Object);
        Audio.PlaySound(SoundFXType.BattleSecretFound, delay: SoundDelay);
        // Lasts as long as the move started above, so the burst is created where the icon has come
        // to rest.
        yield return HoldCR(hero, RiseSeconds, default);
        Living<GenEffect> burst = Game.CreateGenEffect(Icon_SpriteRenderer.Bounds.Center.Vec2(), GenEffectType.StarBurst);
        yield return HoldCR(hero, StaySeconds, burst);
        // If no clip comes back the time is 0, and HoldCR ends without waiting a frame.
        yield return HoldCR(hero, hero.PlayAnimation("item_cheer_end", true)?.TotalTime ?? 0, burst);
        GenEffect.IfNotNullKill(ref burst);
        hero.PlayAnimation(Player.ANIM_RUN);
    }

    /// <summary>
    /// Animates the hero and the effect, which nothing else does while the run is paused. The hero stays on the last frame of the clip.
    /// </summary>
    static IEnumerator HoldCR(Player hero, float seconds, Living<GenEffect> burst)
    {
        for (var passed = 0f; passed < seconds; passed += Game.dt)
        {
            // While the run is not paused, time still counts, but ticking here as well would
            // advance the animations twice.
            if (Game.IsPaused())
            {
                if (hero.Body_OrvAnimator is { clip: { } pose } body && body.FrameIndex < pose.FrameLength - 1)
                    body.Tick(Game.dt);
                burst.Value?.Animator.Tick(Game.dt);
                burst.Value?.Tick(Game.dt);
            }
            yield return null;
        }
    }
}
