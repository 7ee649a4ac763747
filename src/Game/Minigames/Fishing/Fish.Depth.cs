/*
 * Turns changes of depth into alpha fades of the sprite, tracked by one flag for the current depth
 * and one for a running fade. A called fish goes through FallCR, which plays the drop with
 * separate effects while the sprite is transparent; Land then adds the splash and Appear picks the
 * starting depth. Afterwards SurfaceSubmergeTick alternates BeginSubmerge and Surface as the
 * drives fill. For a fleeing fish the dive ends in GoneForever, which takes it out of play.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>The fish's depth. Its shadow is dark near the surface and faint deep down. A fish that has been called falls from the sky.</summary>
public sealed partial class Fish
{
    const float AppearTime = 0.66f;

    bool _submerged;
    bool _falling;

    /// <summary>True while the fish is rising or diving.</summary>
    bool _transitioning;

    void Appear()
    {
        Sprite_OrvAnimator.PlayAnimationName(FishAnimations.ANIM_COAST, true);
        var (submerge, surface) = (Drive(BehaviorDrive.Submerge).maxRange, Drive(BehaviorDrive.Surface).maxRange);
        // The two ranges act as weights. With submerge 3, surface 1 and a roll between 0 and 1,
        // the right side runs from 0 to 4, so about three fish in four start submerged.
        _submerged = submerge >= Rng.Value * (submerge + surface);
        Fade(0, _submerged ? _data.submergeFadeAlpha : 1, AppearTime);
    }

    void Surface()
    {
        _submerged = false;
        Fade(_data.submergeFadeAlpha, 1, _data.submergeFadeTime);
    }

    /// <summary>A fleeing fish dives until it is invisible.</summary>
    void BeginSubmerge()
    {
        var flees = state == FishBehavior.Fleeing;
        _submerged = true;
        // Starts from the present alpha because a fish can flee halfway through another fade.
        // GoneForever waits for the end of the fade, so the fish stays visible while it dashes
        // off.
        Fade(Sprite_SpriteRenderer.Color.A, flees ? 0 : _data.submergeFadeAlpha, _data.submergeFadeTime, flees ? GoneForever : null);
    }

    /// <summary>Lets the fish dive and rise by its own drives.</summary>
    public void SurfaceSubmergeTick(float dt)
    {
        // While a fade runs, the short circuit keeps the drive from ticking, so time spent rising
        // or diving doesn't count towards the next change.
        if (_transitioning || !Drive(_submerged ? BehaviorDrive.Surface : BehaviorDrive.Submerge).Tick(dt))
            return;
        if (_submerged)
            Surface();
        else
            BeginSubmerge();
    }

    void GoneForever()
    {
        FishingManager.FledFish(this);
        ObjectPooling.Despawn(this);
    }

    /// <summary>Fades the sprite. A new fade replaces the running one.</summary>
    void Fade(float from, float to, float time, Action? then = null)
    {
        // Stops all routines on this object, not just an earlier fade, so anything else started on
        // it ends here too.
        Routines.StopAll(Object);
        _transitioning = true;
        Routines.Start(TweenRoutines.Fade(Sprite_SpriteRenderer, from, to, time, finishedAction: Finish), Object);

        void Finish()
        {
            _transitioning = false;
            then?.Invoke();
        }
    }

    sealed record Fall(OrvAnimationClip Clip, OrvAnimationClip Splash, float SplashPitch, float FallPitch, int LastShadow);

    /// <summary>The clips and sounds of a falling fish. Heavy fish have a larger shadow and a deeper splash.</summary>
    Fall FallOf(FishSize size) =>
        size switch
        {
            FishSize.Large => new(_data.fallingFishLarge!, _data.fallingFishSplashLarge!, 0.6f, 0.9f, 2),
            FishSize.Medium => new(_data.fallingFishMedium!, _data.fallingFishSplashMedium!, 0.8f, 1, 1),
            FishSize.Small => new(_data.fallingFishSmall!, _data.fallingFishSplashSmall!, 1, 1.1f, 0),
            _ => new(_data.fallingFishSmall!, _data.fallingFishSplashSmall!, 1.2f, 1.2f, 0),
        };

    IEnumerator FallCR()
    {
        _falling = true;
        Sprite_SpriteRenderer.Color = Color.White.WithAlpha(0);
        // Three waits of 0.33 add up to 0.99 of the fall time: with a fall of 2 seconds they end
        // at 1.98, just before the body's move would finish.
        var (fall, third, place) = (FallOf(_def.apperanceSize), _data.fishFallTime * 0.33f, Place);
        Living<GenEffect> body = FallingBody(fall.Clip, place);
        Living<GenEffect> shadow = Game.CreateGenEffect(place, GenEffectType.Fish_Falling_Shadow);
        // The animator is stopped so that it can't replace the shadow sprites that are set by
        // hand.
        shadow.Value!.Animator.Stop();
        shadow.Value.SpriteRenderer.Sprite = _data.fishFallingShadows[0];
        yield return Wait.Seconds(third);
        Grow(1);
        Audio.PlaySound(SoundFXType.EnemyAttackSling, fall.FallPitch);
        yield return Wait.Seconds(third);
        Grow(2);
        yield return Wait.Seconds(third);
        shadow.Value?.Kill(true);
        body.Value?.Kill(true);
        Land(fall, place);

        void Grow(int step)
        {
            // A large fish takes both steps, a medium one only the first, and a small one keeps
            // sprite 0. The effect may have gone during a wait, hence the check.
            if (fall.LastShadow >= step && shadow.Value is { } shown)
                shown.SpriteRenderer.Sprite = _data.fishFallingShadows[step];
        }
    }

    GenEffect FallingBody(OrvAnimationClip clip, Vector2 place)
    {
        var row = _def.Rarity switch
        {
            Rarity.Rare => 1,
            Rarity.Legendary => 2,
            _ => 0,
        };
        var above = place.AddY(_data.fishFallYOffset);
        var body = Game.CreateGenEffect(above, GenEffectType.Fish_Falling, row);
        body.particlePalOverride = row;
        body.instUseTrailData = row > 0;
        body.Animator.clips[GenEffectDef.ANIM_IDLE] = clip;
        body.PlayAnim(GenEffectDef.ANIM_IDLE, forcePlay: true);
        Routines.Start(TweenRoutines.Move(body.Transform, new Vector3(above, 0), new Vector3(place, 0), _data.fishFallTime), body.Object);
        return body;
    }

    void Land(Fall fall, Vector2 place)
    {
        var splash = Game.CreateGenEffect(place, GenEffectType.Fish_Splash, FishingManager.CurrentNook?.waterPaletteVariation ?? 0);
        splash.Animator.clips[GenEffectDef.ANIM_IDLE] = fall.Splash;
        splash.PlayAnim(GenEffectDef.ANIM_IDLE, forcePlay: true);
        Audio.PlaySound(SoundFXType.FishingBobberHitWater, fall.SplashPitch);
        // Cleared before Appear, since StartleCheck ignores a fish for as long as it is falling.
        _falling = false;
        Appear();
    }
}
