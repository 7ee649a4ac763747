/*
 * Turns a pooled effect into a fresh one of the given type. Init wipes the previous use, takes
 * values, looks and clips from the definition, and only then marks the effect initialized, because
 * Tick and Kill do nothing before that. Appear comes last, with the fade-in, the sprite's first
 * position and the death timer. Callbacks, movement and a custom sort order must be set after
 * Init, which clears them.
 */
namespace Emberway;

/// <summary>Sets up an effect from the pool, with nothing left from its previous use.</summary>
public sealed partial class GenEffect
{
    public void Init(
        GenEffectType type,
        int paletteVariationOverride = -1,
        Transform? followTransform = null,
        float speedMultiplier = 1,
        object? source = null,
        bool flipOnX = false,
        bool flipOnY = false
    )
    {
        // A fade left from the previous use would finish by calling die and so mark the new effect
        // dead.
        Routines.StopAll(Object);
        ResetState();
        this.followTransform = followTransform;
        this.speedMultiplier = speedMultiplier;
        (this.flipOnX, this.flipOnY) = (flipOnX, flipOnY);
        (_source, _isPlayerBased) = (source, source is Player);
        currentDef = Game.Def.genericEffectDefs.GetDef(type);
        // Without a definition the effect stays uninitialized but dead, so the next
        // UpdateGenEffects returns it to the pool.
        dead = currentDef is null;
        if (currentDef is null)
            return;
        TakeValues(currentDef);
        ApplyAppearance(currentDef, paletteVariationOverride);
        if (currentDef.startClip is not null)
            PlayAnim(GenEffectDef.ANIM_START, startIdle, speedMultiplier);
        else
            PlayAnim(GenEffectDef.ANIM_IDLE, null, speedMultiplier);
        initialized = true;
        // Puts the effect on its leader now instead of at the next update. A trail without delay
        // already emits its first particle here.
        if (followTransform is not null)
            Tick(0);
        Appear(currentDef);
    }

    void ResetState()
    {
        onKill = OnStartIdle = finishedCallback = onActionOrvAnimationClip = null;
        useCustomSortOrder = dying = initialized = usingVelocity = usingMoveDirection = false;
        particlePalOverride = -1;
        curTrailEmitTime = curDeathTime = 0;
        _statusEffect = null;
        orvSpriteMain.Clear();
        Shadow_SpriteRenderer.Sprite = null;
        Sprite_OrvAnimator.onFinished = null;
        Sprite_OrvAnimator.Stop();
        Sprite_OrvAnimator.ClearClips();
        Sprite_T.Reset();
        (tweenAmount, tweenDir) = (0, 1);
        GenEffect_T.SetParent(null);
        GenEffect_T.LocalRotation = 0;
        GenEffect_T.LocalScale = Vector3.One;
        bezierPathFollow.Reset();
        bezierPathFollow.onBezierPathFinished = null;
    }

    void TakeValues(GenEffectDef def)
    {
        instSortOrderOffset = def.sortOrderOffset;
        if (def.statusEffect != StatusEffectType.None)
            _statusEffect = new StatusEffect(def.statusEffect, _source, (_source as Monster)?.level ?? 1);
        (tweenPosition, tweenPosFrom, tweenPosTo) = (def.tweenPosition, def.tweenPosFrom, def.tweenPosTo);
        autoDisposeWhenFinished = def.autoDisposeWhenFinished;
        currentOffset = def.positionOffset;
        curTrailEmitDelayTime = def.trailData.emitDelay;
        instUseTrailData = def.trailData.useTrail;
        Audio.PlaySound(def.onStartSound, worldSoundSource: GenEffect_T);
    }

    void ApplyAppearance(GenEffectDef def, int paletteVariationOverride)
    {
        // One positive component is enough for the definition's scale to count; otherwise the
        // scale is one.
        GenEffect_T.LocalScale = def.scale.X > 0 || def.scale.Y > 0 ? new Vector3(def.scale, 1) : Vector3.One;
        Sprite_SpriteRenderer.Sprite = null;
        Sprite_SpriteRenderer.Color = Shadow_SpriteRenderer.Color = Color.White;
        Sprite_SpriteRenderer.SortingLayer = def.sortingLayer.ToSortingLayer();
        Sprite_OrvAnimator.AddClipsIfNotNull(def.clipAnimationKeys, def.clipAnimations);
        // Must follow the adding of the named clips, so that the random clip replaces their idle
        // clip.
        if (def.useRandomClips && def.randomClips.randomClips.Count > 0)
            Sprite_OrvAnimator.clips[GenEffectDef.ANIM_IDLE] = def.randomClips.randomClips.RandElement();
        (currentAnimPaletteIndex, currentAnimShowTime) = (def.startAnimVariation, def.animPaletteFrameTime);
        // Row 0 is a valid override; only negative values fall back to the definition. An animated
        // palette ignores both and begins at startAnimVariation.
        var row = paletteVariationOverride >= 0 ? paletteVariationOverride : def.paletteVariation;
        Sprite_PaletteRenderer.SetPalette(def.palette, def.useAnimPaletteShow ? def.startAnimVariation : row);
    }

    void Appear(GenEffectDef def)
    {
        // A tweenPosSpeed of 4 gives 2 to 4 when randomized, so effects of one type don't sway in
        // step.
        tweenSpeed = def.randomizeSpeed ? Rng.Range(def.tweenPosSpeed / 2, def.tweenPosSpeed) : def.tweenPosSpeed;
        if (def.fadesIn && Object.ActiveInTree)
            Fade(0, 1, def.fadeInTime, def.fadesInCurve, null);
        // This also places sprites that don't sway, and overwrites any height set earlier.
        Sprite_T.LocalPosition = new Vector3(tweenPosFrom, 0);
        // Set after the Tick(0) in Init, which still ran with the timer at 0.
        curDeathTime = def.deathTime;
        // Sets the drawing order at once: effects in cut scenes aren't ticked.
        TakeOrder();
    }
}
